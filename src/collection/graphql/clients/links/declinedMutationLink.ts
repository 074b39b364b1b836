import { ApolloLink } from "@apollo/client";
import { OperationTypeNode } from "graphql";
import { map } from "rxjs";

export class DeclinedMutationError extends Error {
  override name = "DeclinedMutationError";

  constructor(operationName = "the change") {
    super(`The server declined ${operationName}`);
  }
}

const isDeclined = (answer: unknown): boolean => Object(answer).ok === false;

/** Fails a mutation that was answered with `ok: false`, so that nobody takes it for done. */
export const declinedMutationLink = new ApolloLink((operation, forward) => {
  if (operation.operationType !== OperationTypeNode.MUTATION) return forward(operation);
  return forward(operation).pipe(
    map((result) => {
      if (!Object.values(result.data ?? {}).some(isDeclined)) return result;
      throw new DeclinedMutationError(operation.operationName);
    }),
  );
});
