import { ApolloLink } from "@apollo/client";
import { CombinedGraphQLErrors } from "@apollo/client/errors";
import { OperationTypeNode } from "graphql";
import { isEmpty, isPlainObject, some } from "lodash-es";
import { map } from "rxjs";

export class DeclinedMutationError extends Error {
  override name = "DeclinedMutationError";

  constructor(operationName = "the change") {
    super(`The server declined ${operationName}`);
  }
}

/** The record that was to be stored is missing from the answer. */
const lacksRecord = (field: string, { __typename, ...answer }: Record<string, unknown>) =>
  /^(create|edit|update)/.test(field) &&
  !isEmpty(answer) &&
  Object.values(answer).every((value) => value === null);

const isDeclined = (answer: unknown, field: string): boolean => {
  const { ok, success } = Object(answer);
  return (
    ok === false ||
    success === false ||
    (isPlainObject(answer) && lacksRecord(field, Object(answer)))
  );
};

/**
 * Fails a mutation that was not made although the answer came, so that nobody takes it for done. Some
 * servers tell of errors with status 200, and with the part that they could do.
 */
export const declinedMutationLink = new ApolloLink((operation, forward) => {
  if (operation.operationType !== OperationTypeNode.MUTATION) return forward(operation);
  return forward(operation).pipe(
    map((result) => {
      if (result.errors?.length) throw new CombinedGraphQLErrors(result, result.errors);
      if (!some(result.data, isDeclined)) return result;
      throw new DeclinedMutationError(operation.operationName);
    }),
  );
});
