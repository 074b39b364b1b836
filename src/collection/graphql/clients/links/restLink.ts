/*
 * Answers one operation from two sources and merges them into a single result. `splitDocument`
 * parts the query; the GraphQL part goes to the next link first, and once it has brought data, the
 * REST fields are requested together and added to it. An operation without REST fields passes
 * through untouched.
 */
import { ApolloLink } from "@apollo/client";
import { type DocumentNode, type FieldNode, Kind, valueFromASTUntyped } from "graphql";
import { mergeMap, type Observable, of } from "rxjs";
import { requestField } from "./rest/requestField";
import { splitDocument } from "./rest/splitDocument";

const fragmentsIn = ({ definitions }: DocumentNode) =>
  new Map(
    definitions.flatMap((part) =>
      part.kind === Kind.FRAGMENT_DEFINITION ? [[part.name.value, part] as const] : [],
    ),
  );

const isWanted = (field: FieldNode, variables: Record<string, unknown>) =>
  field.directives?.every(({ name, arguments: [condition] = [] }) => {
    if (name.value !== "skip" && name.value !== "include") return true;
    const isMet = condition && valueFromASTUntyped(condition.value, variables);
    return Boolean(isMet) === (name.value === "include");
  });

/** Serves the fields marked `@rest` from REST resources; what else is asked for goes further on. */
export const restLink = new ApolloLink((operation, forward) => {
  const { restFields, graphQLDocument } = splitDocument(operation.query);
  if (!restFields.length) return forward(operation);

  // Taken from the whole query, because the GraphQL part has lost the fragments that only REST
  // fields use.
  const fragments = fragmentsIn(operation.query);
  const requestRestFields = async () => {
    const members = restFields
      .filter((field) => isWanted(field, operation.variables))
      .map(async (field) => [
        field.alias?.value ?? field.name.value,
        await requestField(field, operation, fragments),
      ]);
    // One failed request rejects them all, and so fails the whole operation.
    return Object.fromEntries(await Promise.all(members));
  };

  // The operation itself stays whole: it may be sent again.
  const graphQLResult: Observable<ApolloLink.Result> = graphQLDocument
    ? forward(Object.create(operation, { query: { value: graphQLDocument } }))
    : of({ data: {} });
  return graphQLResult.pipe(
    mergeMap(async (result) => {
      // Without data, as after a GraphQL failure, no REST resource is asked or changed.
      if (!("data" in result) || !result.data) return result;
      return { ...result, data: { ...result.data, ...(await requestRestFields()) } };
    }),
  );
});
