import type { ApolloLink } from "@apollo/client";
import { ServerError } from "@apollo/client/errors";
import { type ArgumentNode, type FieldNode, valueFromASTUntyped } from "graphql";
import { fetchInTime, isDeclined, sendChange, takeAnswer } from "@/lib/ajax";
import { inOrder } from "@/lib/saving";
import { DeclinedMutationError } from "../declinedMutationLink";
import { buildPath } from "./buildPath";
import { type Fragments, shapeAnswer } from "./shapeAnswer";
import { fromWire, toWire } from "./wireNames";

const prefix = "/v2.0";

const readArguments = (
  nodes: readonly ArgumentNode[] = [],
  variables: ApolloLink.Operation["variables"],
) =>
  Object.fromEntries(
    nodes.map(({ name, value }) => [name.value, valueFromASTUntyped(value, variables)]),
  );

/** What `@rest` says of a field. */
const readResource = (field: FieldNode, variables: ApolloLink.Operation["variables"]) => {
  const directive = field.directives?.find(({ name }) => name.value === "rest");
  // Without a method in the directive the field is read by GET.
  const { method = "GET", path, type } = readArguments(directive?.arguments, variables);
  const typename = typeof type === "string" ? type : undefined;
  return { method: String(method), path: String(path), typename };
};

const createRequest = (
  method: string,
  input: unknown,
  { fetchOptions, headers }: ApolloLink.OperationContext,
): RequestInit => {
  const common = { ...fetchOptions, method, credentials: "same-origin" } as const;
  // These two go without a body, so an `input` given to them isn't sent.
  if (method === "GET" || method === "DELETE") return { ...common, headers };
  return {
    ...common,
    headers: { "Content-Type": "application/json", ...headers },
    body: JSON.stringify(toWire(input)),
  };
};

/** Changes of one resource are sent one after the other: the last one made is the one that stays. */
const sendInTurn = (address: string, request: RequestInit) =>
  inOrder(address, () => sendChange(address, request));

/** Asks a REST resource for one field of the operation. */
export const requestField = async (
  field: FieldNode,
  operation: ApolloLink.Operation,
  fragments: Fragments,
): Promise<unknown> => {
  const { variables } = operation;
  const { method, path, typename } = readResource(field, variables);
  const args = readArguments(field.arguments, variables);
  const request = createRequest(method, args.input, operation.getContext());

  // "/fields/{args.id}" with id 7 becomes "/v2.0/fields/7". An argument missing from the path
  // throws here, before anything is sent.
  const address = prefix + buildPath(path, args);
  // Only a GET may use what `takeAnswer` has for the address; a change is sent each time, in its
  // turn.
  const response = await (method === "GET"
    ? (takeAnswer(address) ?? fetchInTime(address, request))
    : sendInTurn(address, request));
  // A body can be read only once, and both the error and the parsing need it.
  const bodyText = await response.text();
  if (!response.ok) {
    // Set before the throw, so that links earlier in the chain find the response in the context.
    operation.setContext({ response });
    const message = `Response not successful: Received status code ${response.status}`;
    throw new ServerError(message, { response, bodyText });
  }
  // An empty body, as with status 204, would make `JSON.parse` throw.
  const answer: unknown = bodyText ? JSON.parse(bodyText) : null;
  if (method !== "GET" && isDeclined(answer)) {
    operation.setContext({ response });
    throw new DeclinedMutationError(operation.operationName);
  }
  // Names are converted first, because the shaping looks fields up by the names in the document.
  // `typename` marks the outermost records; nested ones keep the `__typename` they came with.
  return shapeAnswer(fromWire(answer), field.selectionSet, fragments, typename);
};
