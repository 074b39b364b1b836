import type { ApolloLink } from "@apollo/client";
import { CombinedGraphQLErrors } from "@apollo/client/errors";
import { ErrorLink } from "@apollo/client/link/error";
import { isArray } from "lodash-es";
import { statusOf, tellOfRefusal } from "@/lib/ajax";
import { addBreadcrumb, captureException, setTransactionName } from "@/lib/errors/report";
import { getRefusal } from "../getRefusal";

class GraphQLResponseError extends Error {
  override name = "GraphQLResponseError";

  constructor(message: string) {
    super(`[GraphQL error]: Message: ${message}`);
  }
}

const messagesIn = (error: unknown): string[] => {
  if (CombinedGraphQLErrors.is(error)) return error.errors.map(({ message }) => message);
  const { errors } = Object(getRefusal(error));
  return isArray(errors) ? errors.map((entry) => String(Object(entry).message)) : [];
};

const report = (message: string, operation: ApolloLink.Operation) => {
  const { operationName = "", operationType, variables } = operation;
  setTransactionName(operationName);
  addBreadcrumb({
    category: `graphql.${operationType}`,
    message,
    level: "error",
    type: "error",
    data: { [operationType]: operationName, variables },
  });
  captureException(new GraphQLResponseError(message));
};

/** Reports every GraphQL error, and lets the result or failure pass as it is. */
export const errorLink = new ErrorLink(({ error, operation }) => {
  // The page asks for nothing that its user may not read, unless a right was taken away meanwhile.
  tellOfRefusal({ status: statusOf(error) });
  for (const message of messagesIn(error)) report(message, operation);
});
