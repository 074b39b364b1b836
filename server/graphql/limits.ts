import {
  type DocumentNode,
  type FieldNode,
  type FragmentDefinitionNode,
  type GraphQLResolveInfo,
  Kind,
  type SelectionSetNode,
} from "graphql";
import type { Resolver } from "../domain.ts";
import { Refusal } from "../refusal.ts";
import type { Visit } from "../visit.ts";

/**
 * All farms share one process, which does one thing after the other: a question that goes round in
 * circles would hold up everybody. The program's own largest ones stay far below these limits.
 */
const mostTokens = 4000;
const mostRootFields = 20;
const deepest = 8;
/** Values in one answer. A year's work on 1,200 fields has half a million. */
const mostValues = 2_000_000;

export const parseOptions = { maxTokens: mostTokens };

const tooMuch = (what: string) => new Refusal(400, `too much is asked: ${what}`);

/** Refuses a valid document that no screen would send. */
export const checkDocument = ({ definitions }: DocumentNode) => {
  const fragments = new Map(
    definitions
      .filter((one): one is FragmentDefinitionNode => one.kind === Kind.FRAGMENT_DEFINITION)
      .map((fragment) => [fragment.name.value, fragment]),
  );
  const known = new Map<SelectionSetNode, number>();
  const depthOf = (selection?: SelectionSetNode): number => {
    if (!selection) return 0;
    const depth =
      known.get(selection) ??
      Math.max(
        ...selection.selections.map((part) => {
          if (part.kind === Kind.FIELD) return 1 + depthOf(part.selectionSet);
          if (part.kind === Kind.INLINE_FRAGMENT) return depthOf(part.selectionSet);
          return depthOf(fragments.get(part.name.value)?.selectionSet);
        }),
      );
    known.set(selection, depth);
    return depth;
  };
  for (const definition of definitions) {
    if (definition.kind !== Kind.OPERATION_DEFINITION) continue;
    if (depthOf(definition.selectionSet) > deepest) throw tooMuch("depth");
    if (definition.selectionSet.selections.length > mostRootFields) throw tooMuch("fields");
  }
};

const countFields = (selection: SelectionSetNode | undefined, info: GraphQLResolveInfo): number =>
  (selection?.selections ?? []).reduce((count, part) => {
    if (part.kind === Kind.FIELD) return count + 1;
    const inner = part.kind === Kind.INLINE_FRAGMENT ? part : info.fragments[part.name.value];
    return count + countFields(inner?.selectionSet, info);
  }, 0);

/** GraphQL hands the same nodes to every record of a list. */
const widths = new WeakMap<readonly FieldNode[], number>();

const widthOf = (info: GraphQLResolveInfo) => {
  const { fieldNodes } = info;
  const width =
    widths.get(fieldNodes) ??
    fieldNodes.reduce((sum, node) => sum + countFields(node.selectionSet, info), 1);
  widths.set(fieldNodes, width);
  return width;
};

const spent = new WeakMap<Visit, number>();

/** Ends the question when its answer outgrows what any screen could show. */
export const countValues =
  (resolve: Resolver): Resolver =>
  (record, args, visit, info) => {
    const answer = resolve(record, args, visit, info);
    const records = Array.isArray(answer) ? answer.length : 1;
    const values = (spent.get(visit) ?? 0) + records * widthOf(info);
    if (values > mostValues) throw tooMuch("records");
    spent.set(visit, values);
    return answer;
  };
