import { ApolloLink } from "@apollo/client";
import { OperationTypeNode } from "graphql";
import { tap } from "rxjs";
import { mayPass, rereadFailed } from "../rereadFailed";

/** Has questions that failed for the moment asked again by and by. */
export const healingLink = new ApolloLink((operation, forward) => {
  const { client, operationType } = operation;
  const heal = (error: unknown) => {
    if (operationType === OperationTypeNode.QUERY && mayPass(error)) rereadFailed(client);
  };
  return forward(operation).pipe(tap({ error: heal }));
});
