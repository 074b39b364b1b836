import { ServerError } from "@apollo/client/errors";
import { type ArgumentNode, type FieldNode, valueFromASTUntyped } from "graphql";
import { buildPath } from "./buildPath";
import { type Fragments, shapeAnswer } from "./shapeAnswer";
import { fromWire, toWire } from "./wireNames";

const prefix = "/v2.0";

type Variables = Record<string, unknown>;

const readArguments = (nodes: readonly ArgumentNode[] = [], variables: Variables) =>
  Object.fromEntries(
    nodes.map(({ name, value }) => [name.value, valueFromASTUntyped(value, variables)]),
  );

interface RestOptions {
  method: string;
  path: string;
  typename?: string;
}

const readOptions = (field: FieldNode, variables: Variables): RestOptions => {
  const directive = field.directives?.find(({ name }) => name.value === "rest");
  const { method = "GET", path, type } = readArguments(directive?.arguments, variables);
  return {
    method: String(method),
    path: String(path),
    typename: type === undefined ? undefined : String(type),
  };
};

const send = async (path: string, init: RequestInit): Promise<unknown> => {
  const response = await fetch(prefix + path, { credentials: "same-origin", ...init });
  const bodyText = await response.text();
  if (!response.ok) {
    const message = `Response not successful: Received status code ${response.status}`;
    throw new ServerError(message, { response, bodyText });
  }
  return bodyText ? JSON.parse(bodyText) : null;
};

interface FieldRequest {
  field: FieldNode;
  fragments: Fragments;
  headers?: Record<string, string>;
  variables: Variables;
}

/** Asks a REST resource for one field of a document. */
export const requestField = async ({ field, fragments, headers, variables }: FieldRequest) => {
  const { method, path, typename } = readOptions(field, variables);
  const args = readArguments(field.arguments, variables);
  const hasBody = method !== "GET" && method !== "DELETE";
  const answer = await send(buildPath(path, args), {
    method,
    headers: { Accept: "application/json", ...(hasBody && jsonBody), ...headers },
    body: hasBody ? JSON.stringify(toWire(args.input)) : undefined,
  });
  return shapeAnswer(fromWire(answer), field.selectionSet, fragments, typename);
};

const jsonBody = { "Content-Type": "application/json" };
