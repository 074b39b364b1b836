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
/** Under so many names one answer may tell the same value of a record: each is worked out anew. */
const mostNames = 10;
/** The same for a whole question. What a year has cost takes half a second each time. */
const mostRepetitions = 4;
/** Values in one answer. A year's work on 1,200 fields has half a million. */
const mostValues = 2_000_000;
/** Holds for lists and texts: a year's work on 1,200 fields has half as many ids. */
const longestArgument = 20_000;
/** Counts milliseconds. The program's own longest question takes half a second on the same farm. */
const mostTime = 5000;

export const parseOptions = { maxTokens: mostTokens };

const tooMuch = (what: string) => new Refusal(400, `too much is asked: ${what}`);

type FindFragment = (name: string) => FragmentDefinitionNode | undefined;

/** The fields that are asked for. A fragment adds nothing where it is spread a second time. */
const collectFields = (
  selections: readonly (SelectionSetNode | undefined)[],
  findFragment: FindFragment,
  known = new Set<FragmentDefinitionNode>(),
): FieldNode[] =>
  selections
    .flatMap((selection) => selection?.selections ?? [])
    .flatMap((part) => {
      if (part.kind === Kind.FIELD) return part;
      if (part.kind === Kind.INLINE_FRAGMENT) {
        return collectFields([part.selectionSet], findFragment, known);
      }
      const fragment = findFragment(part.name.value);
      if (!fragment || known.has(fragment)) return [];
      known.add(fragment);
      return collectFields([fragment.selectionSet], findFragment, known);
    });

const demandLength = (name: string, value: unknown, longest: number) => {
  const isLong = typeof value === "string" || Array.isArray(value);
  if (isLong && value.length > longest) throw tooMuch(`"${name}" is too long`);
};

/** What belongs to one record, as the payments of a lease: each reading goes through all of them. */
const mostParts = 1000;

const isListOfParts = (value: unknown) =>
  Array.isArray(value) && typeof value[0] === "object" && !Array.isArray(value[0]);

/** Refuses lists and texts that would take long to go through. */
export const checkArguments = (args: object) => {
  for (const [name, value] of Object.entries(args)) {
    demandLength(name, value, longestArgument);
    if (typeof value !== "object" || Array.isArray(value)) continue;
    for (const [part, values] of Object.entries(value ?? {})) {
      if (isListOfParts(values)) demandLength(part, values, mostParts);
    }
  }
};

/** How many values the fields ask of each record. */
const countNames = (fields: readonly FieldNode[], most = mostNames) => {
  const names = new Map(fields.map(({ alias, name }) => [(alias ?? name).value, name.value]));
  const counts = new Map<string, number>();
  for (const field of names.values()) {
    const count = (counts.get(field) ?? 0) + 1;
    if (count > most) throw tooMuch(`names of "${field}"`);
    counts.set(field, count);
  }
  return names.size;
};

/** Refuses a valid document that no screen would send. */
export const checkDocument = ({ definitions }: DocumentNode) => {
  const fragments = new Map(
    definitions
      .filter((one): one is FragmentDefinitionNode => one.kind === Kind.FRAGMENT_DEFINITION)
      .map((fragment) => [fragment.name.value, fragment]),
  );
  const findFragment: FindFragment = (name) => fragments.get(name);
  const known = new Map<SelectionSetNode, number>();
  const depthOf = (selection?: SelectionSetNode): number => {
    if (!selection) return 0;
    const depth =
      known.get(selection) ??
      Math.max(
        ...selection.selections.map((part) => {
          if (part.kind === Kind.FIELD) return 1 + depthOf(part.selectionSet);
          if (part.kind === Kind.INLINE_FRAGMENT) return depthOf(part.selectionSet);
          return depthOf(findFragment(part.name.value)?.selectionSet);
        }),
      );
    known.set(selection, depth);
    return depth;
  };
  for (const definition of definitions) {
    if (definition.kind !== Kind.OPERATION_DEFINITION) continue;
    const { operation, selectionSet } = definition;
    if (operation === "subscription") throw new Refusal(400, "nothing can be subscribed to");
    if (depthOf(selectionSet) > deepest) throw tooMuch("depth");
    const questions = collectFields([selectionSet], findFragment);
    if (countNames(questions, mostRepetitions) > mostRootFields) throw tooMuch("fields");
  }
};

const measureWidth = ({ fieldNodes, fragments }: GraphQLResolveInfo) => {
  const selections = fieldNodes.map(({ selectionSet }) => selectionSet);
  return 1 + countNames(collectFields(selections, (name) => fragments[name]));
};

/** GraphQL hands the same nodes to every record of a list. */
const widths = new WeakMap<readonly FieldNode[], number>();

const widthOf = (info: GraphQLResolveInfo) => {
  const known = widths.get(info.fieldNodes);
  if (known) return known;
  const width = measureWidth(info);
  widths.set(info.fieldNodes, width);
  return width;
};

interface Spent {
  start: number;
  /** Says how often a resolver was called. */
  calls: number;
  values: number;
}

const spentOn = new WeakMap<Visit, Spent>();

const findSpent = (visit: Visit) => {
  const known = spentOn.get(visit);
  if (known) return known;
  const spent: Spent = { start: performance.now(), calls: 0, values: 0 };
  spentOn.set(visit, spent);
  return spent;
};

/** Looking at the clock each time would take longer than most answers do. */
const callsBetweenLooks = 50;

/** Ends the question when its answer outgrows what any screen could show, or takes too long. */
export const countValues =
  (resolve: Resolver): Resolver =>
  (record, args, visit, info) => {
    const width = widthOf(info);
    const spent = findSpent(visit);
    const answer = resolve(record, args, visit, info);
    const isList = Array.isArray(answer);
    spent.calls++;
    spent.values += (isList ? answer.length : 1) * width;
    if (spent.values > mostValues) throw tooMuch("records");
    // A change is made by now, and must not be told as a failure.
    const isQuestion = info.operation.operation === "query";
    const isDue = isQuestion && (isList || spent.calls % callsBetweenLooks === 0);
    if (isDue && performance.now() - spent.start > mostTime) throw tooMuch("time");
    // What follows from a division by nothing is unknown, and must not take the rest of the answer along.
    return typeof answer === "number" && !Number.isFinite(answer) ? null : answer;
  };
