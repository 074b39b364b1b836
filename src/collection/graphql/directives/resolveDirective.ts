import {
  type DirectiveNode,
  type DocumentNode,
  type FieldNode,
  type FragmentSpreadNode,
  type InlineFragmentNode,
  Kind,
  visit,
} from "graphql";

type Selection = FieldNode | FragmentSpreadNode | InlineFragmentNode;

const skip: DirectiveNode = {
  kind: Kind.DIRECTIVE,
  name: { kind: Kind.NAME, value: "skip" },
  arguments: [
    {
      kind: Kind.ARGUMENT,
      name: { kind: Kind.NAME, value: "if" },
      value: { kind: Kind.BOOLEAN, value: true },
    },
  ],
};

/**
 * Takes a directive of our own out of the document. Where it does not hold, its place is taken by
 * `@skip(if: true)`, of which a selection may carry only one.
 */
export const resolveDirective = (
  document: DocumentNode,
  name: string,
  holds: (directive: DirectiveNode) => boolean,
): DocumentNode => {
  const resolve = (selection: Selection) => {
    const own = selection.directives?.find((directive) => directive.name.value === name);
    if (!own) return undefined;
    const isKept = holds(own);
    const directives = selection.directives?.flatMap((directive) => {
      if (directive === own) return isKept ? [] : [skip];
      return !isKept && directive.name.value === "skip" ? [] : [directive];
    });
    return { ...selection, directives };
  };
  return visit(document, {
    Field: resolve,
    FragmentSpread: resolve,
    InlineFragment: resolve,
  });
};
