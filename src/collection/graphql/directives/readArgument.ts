import { type DirectiveNode, Kind, type ValueNode } from "graphql";

const readLiteral = (value: ValueNode): unknown => {
  if (value.kind === Kind.STRING) return value.value;
  if (value.kind === Kind.LIST) return value.values.map(readLiteral);
  return undefined;
};

/** The literal text, or list of texts, that a directive was given; a variable counts as missing. */
export const readArgument = (directive: DirectiveNode, name: string): unknown => {
  const argument = directive.arguments?.find((candidate) => candidate.name.value === name);
  return argument && readLiteral(argument.value);
};
