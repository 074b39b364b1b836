import type { FieldNode, FragmentDefinitionNode, SelectionSetNode } from "graphql";
import { Kind } from "graphql";
import { isPlainObject } from "lodash-es";

export type Fragments = Map<string, FragmentDefinitionNode>;

const fieldsOf = ({ selections }: SelectionSetNode, fragments: Fragments): FieldNode[] =>
  selections.flatMap((selection) => {
    if (selection.kind === Kind.FIELD) return [selection];
    if (selection.kind === Kind.INLINE_FRAGMENT) return fieldsOf(selection.selectionSet, fragments);
    const fragment = fragments.get(selection.name.value);
    return fragment ? fieldsOf(fragment.selectionSet, fragments) : [];
  });

/**
 * The answer as the document selects it. A field that the server left out is null, as it would be in
 * an answer of a GraphQL endpoint: a gap would keep the record from being read from the cache.
 */
export const shapeAnswer = (
  answer: unknown,
  selectionSet: SelectionSetNode | undefined,
  fragments: Fragments,
  typename?: string,
): unknown => {
  if (Array.isArray(answer)) {
    return answer.map((entry) => shapeAnswer(entry, selectionSet, fragments, typename));
  }
  if (!selectionSet || !isPlainObject(answer)) return answer ?? null;
  const record = { ...Object(answer), ...(typename && { __typename: typename }) };
  const members = fieldsOf(selectionSet, fragments).map((field) => [
    field.alias?.value ?? field.name.value,
    field.name.value === "__typename"
      ? record.__typename
      : shapeAnswer(record[field.name.value], field.selectionSet, fragments),
  ]);
  return Object.fromEntries(members);
};
