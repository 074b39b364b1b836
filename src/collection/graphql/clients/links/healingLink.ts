import { ApolloLink } from "@apollo/client";
import { OperationTypeNode } from "graphql";
import { tap } from "rxjs";
import { isUnanswered } from "@/lib/ajax";
import { rereadUnanswered } from "../rereadUnanswered";

/** Has questions that got no answer asked again by and by. */
export const healingLink = new ApolloLink((operation, forward) => {
  const { client, operationType } = operation;
  const heal = (error: unknown) => {
    if (operationType === OperationTypeNode.QUERY && isUnanswered(error)) rereadUnanswered(client);
  };
  return forward(operation).pipe(tap({ error: heal }));
});
