import { ApolloLink } from "@apollo/client";
import { OperationTypeNode } from "graphql";
import { from, lastValueFrom } from "rxjs";
import { inOrder } from "@/lib/saving";

/** The id of the record that a change is about: among the variables, or in the record that they hold. */
const findId = (variables: Record<string, unknown>): unknown =>
  variables.id ??
  variables.ids ??
  Object.values(variables)
    .map((value) => Object(value).id)
    .find((id) => id != null);

/**
 * Sends changes of one record one after the other. Else a switch that was pressed twice on a bad line
 * could end where the first press has put it.
 */
export const inOrderLink = new ApolloLink((operation, forward) => {
  const { operationName, operationType, variables } = operation;
  const id = operationType === OperationTypeNode.MUTATION ? findId(variables) : undefined;
  if (id == null) return forward(operation);
  return from(inOrder(`${operationName} ${id}`, () => lastValueFrom(forward(operation))));
});
