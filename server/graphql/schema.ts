/*
 * Reads the GraphQL files from disk and builds two things from them: the executable schema of an
 * endpoint, with the domain of each root field, and the list of enumerations with their display
 * texts. Both go through `parseFile`, so a broken file is reported by its path. A schema is built
 * anew on each call, while the enumerations are read once and kept.
 */
import { readdirSync, readFileSync } from "node:fs";
import { basename, dirname, join } from "node:path";
import { fileURLToPath } from "node:url";
import { mergeTypeDefs } from "@graphql-tools/merge";
import { buildASTSchema, type DocumentNode, type GraphQLSchema, Kind, parse, visit } from "graphql";
import type { Endpoint } from "../domain.ts";
import { checkScalars } from "./scalars.ts";

/**
 * Found from this module's own place, so the working directory doesn't matter.
 */
const folder = join(dirname(fileURLToPath(import.meta.url)), "../../schema");

const parseFile = (path: string) => {
  try {
    return parse(readFileSync(join(folder, path), "utf8"));
  } catch (error) {
    // The parser sees only text and can't tell which file it came from, so the path is added here.
    throw new Error(`schema/${path}: ${error instanceof Error ? error.message : error}`);
  }
};

const rootTypes = ["Query", "Mutation"];

const rootFieldsOf = (document: DocumentNode) =>
  document.definitions.flatMap((definition) =>
    definition.kind === Kind.OBJECT_TYPE_DEFINITION && rootTypes.includes(definition.name.value)
      ? (definition.fields ?? []).map(({ name }) => name.value)
      : [],
  );

/** The common schema names both roots; an endpoint without mutations has only one. */
const withoutMissingRoots = (document: DocumentNode): DocumentNode => {
  // In a visitor, returning null removes the node and undefined leaves it alone.
  const isDefined = (name: string) =>
    document.definitions.some((d) => "name" in d && d.name?.value === name);
  return visit(document, {
    OperationTypeDefinition: ({ type }) => (isDefined(type.name.value) ? undefined : null),
  });
};

export interface EndpointSchema {
  schema: GraphQLSchema;
  /** By root field, the name of the file that declares it, which is its domain's name too. */
  domains: Map<string, string>;
}

/** Nothing for an endpoint that has no schema yet. */
export const readSchema = (endpoint: Endpoint): EndpointSchema | undefined => {
  const files = readdirSync(join(folder, endpoint)).filter((name) => name.endsWith(".graphql"));
  // The endpoint's folder must exist even so; `readdirSync` throws if it doesn't.
  if (!files.length) return undefined;
  // Each file is parsed on its own because the merged document no longer tells where a field came
  // from: the root fields in `units.graphql` get the domain `units`.
  const documents = files.map((name) => ({
    domain: basename(name, ".graphql"),
    document: parseFile(`${endpoint}/${name}`),
  }));
  const merged = mergeTypeDefs(
    [parseFile("common.graphql"), ...documents.map(({ document }) => document)],
    { useSchemaDefinition: true },
  );
  // The missing roots must go first, as a schema definition can't name a type that isn't defined.
  const schema = buildASTSchema(withoutMissingRoots(merged));
  checkScalars(schema);
  return {
    schema,
    domains: new Map(
      documents.flatMap(({ domain, document }) =>
        rootFieldsOf(document).map((field): [string, string] => [field, domain]),
      ),
    ),
  };
};

interface Enumeration {
  name: string;
  values: { data: string; display: string }[];
}

/**
 * Kept for the life of the process, so later changes to the files aren't seen.
 */
let enumerations: Enumeration[] | undefined;

const shared = "enumerations.graphql";

/** The shared ones first, then those that stand beside their records. */
const listMainFiles = () => {
  const files = readdirSync(join(folder, "main")).filter((name) => name.endsWith(".graphql"));
  // The shared file is taken out of the folder's list so that its enumerations don't appear twice.
  return [shared, ...files.filter((name) => name !== shared)];
};

/** The descriptions in the schema are the texts that users see. */
export const readEnumerations = () => {
  enumerations ??= listMainFiles()
    .flatMap((name) => parseFile(`main/${name}`).definitions)
    .flatMap((definition) => {
      if (definition.kind !== Kind.ENUM_TYPE_DEFINITION) return [];
      // A value without a description shows its own name.
      const values = (definition.values ?? []).map(({ name, description }) => ({
        data: name.value,
        display: description?.value ?? name.value,
      }));
      return [{ name: definition.name.value, values }];
    });
  return enumerations;
};
