/**
 * Checks every GraphQL document of the client against the schema and writes the types of the valid
 * ones. A document that fails is named, and its types are left out, so that one mistake does not
 * take everybody else's types away. `--check` only reports.
 */
import { existsSync, readFileSync, renameSync, writeFileSync } from "node:fs";
import { codegen } from "@graphql-codegen/core";
import * as typescriptPlugin from "@graphql-codegen/typescript";
import * as operationsPlugin from "@graphql-codegen/typescript-operations";
import { mergeTypeDefs } from "@graphql-tools/merge";
import {
  buildASTSchema,
  type DocumentNode,
  type FragmentDefinitionNode,
  type GraphQLSchema,
  Kind,
  type OperationDefinitionNode,
  parse,
  specifiedRules,
  validate,
  visit,
} from "graphql";
import { filesBelow } from "./files.ts";

/**
 * It lies below the folder that is searched for documents, so readDocuments has to skip it.
 */
const target = "src/collection/graphql/generated.ts";

/**
 * Merges the schema folder with the client's own .graphql files, so the definition of one type may
 * be spread over several files.
 */
const readSchema = (): DocumentNode =>
  mergeTypeDefs(
    [...filesBelow("schema", [".graphql"]), ...filesBelow("src", [".graphql"])].map((file) =>
      readFileSync(file, "utf8"),
    ),
    // "Subscription" is an ordinary record here, so the roots are named.
    { useSchemaDefinition: true },
  );

interface ClientDocument {
  file: string;
  document: DocumentNode;
}

/**
 * A document that fails adds its message here instead of throwing, so the others are still
 * handled. The list is printed at the end and decides the exit code.
 */
const problems: string[] = [];

const readDocuments = (): ClientDocument[] =>
  filesBelow("src", [".ts", ".tsx"])
    .filter((file) => !file.includes(".test.") && file !== target)
    .flatMap((file) => {
      const texts = readFileSync(file, "utf8").matchAll(/\bgql\s*`([^`]*)`/g);
      return [...texts].flatMap(([, text]) => {
        try {
          // Interpolated fragments are cut out, as the parser knows only GraphQL. The spreads by
          // name remain, and withFragments finds their definitions through these.
          return [{ file, document: parse(text.replace(/\$\{[^}]*\}/g, "")) }];
        } catch (error) {
          problems.push(`${file}: ${error instanceof Error ? error.message : error}`);
          return [];
        }
      });
    });

const fragmentsOf = (document: DocumentNode) =>
  document.definitions.filter(
    (definition): definition is FragmentDefinitionNode =>
      definition.kind === Kind.FRAGMENT_DEFINITION,
  );

/** The document with all fragments that it spreads, wherever they are defined. */
const withFragments = (document: DocumentNode, all: Map<string, FragmentDefinitionNode>) => {
  // Starting with the document's own fragments lets them win over others of the same name.
  const found = new Map(fragmentsOf(document).map((fragment) => [fragment.name.value, fragment]));
  const collect = (node: DocumentNode | FragmentDefinitionNode) =>
    visit(node, {
      FragmentSpread: ({ name }) => {
        const fragment = all.get(name.value);
        // Stopping at a name that is already found also ends the recursion where fragments spread
        // each other in a circle. An unknown name is left for the validation to report.
        if (!fragment || found.has(name.value)) return;
        found.set(name.value, fragment);
        collect(fragment);
      },
    });
  collect(document);
  // The document's own fragments are in the found ones already, so they are dropped here lest they
  // appear twice.
  const operations = document.definitions.filter(({ kind }) => kind !== Kind.FRAGMENT_DEFINITION);
  return { ...document, definitions: [...operations, ...found.values()] };
};

/**
 * A document may define fragments only for others to spread, which this rule would refuse.
 */
const rules = specifiedRules.filter(({ name }) => name !== "NoUnusedFragmentsRule");

const validDocuments = (schema: GraphQLSchema, documents: ClientDocument[]) => {
  const fragments = new Map<string, FragmentDefinitionNode>();
  for (const { file, document } of documents) {
    for (const fragment of fragmentsOf(document)) {
      const name = fragment.name.value;
      // A repeated name is reported, and the later definition then serves every document that
      // doesn't define the fragment itself.
      if (fragments.has(name)) problems.push(`${file}: fragment ${name} is defined twice`);
      fragments.set(name, fragment);
    }
  }
  // The borrowed fragments serve the validation only: the documents are passed on as they were
  // read. A mistake in a fragment also fails each document that spreads it.
  return documents.filter(({ file, document }) => {
    const errors = validate(schema, withFragments(document, fragments), rules);
    for (const { message } of errors) problems.push(`${file}: ${message}`);
    return errors.length === 0;
  });
};

const operationsOf = ({ document }: ClientDocument) =>
  document.definitions.filter(
    (definition): definition is OperationDefinitionNode =>
      definition.kind === Kind.OPERATION_DEFINITION,
  );

/** Where several operations share a name, their types are named after the field that each asks for. */
const withOwnNames = (documents: ClientDocument[]): ClientDocument[] => {
  // All operations are listed before any is renamed, so the outcome doesn't depend on the order of
  // files. Those without a name count as sharing one if there are several.
  const names = documents.flatMap(operationsOf).map(({ name }) => name?.value);
  const isShared = (name?: string) => names.indexOf(name) !== names.lastIndexOf(name);
  return documents.map(({ file, document }) => ({
    file,
    document: visit(document, {
      OperationDefinition: (operation) => {
        const [field] = operation.selectionSet.selections;
        // Returning undefined leaves the operation as it is. Two operations named "Load" that ask
        // first for "fields" and "crops" become "fields" and "crops".
        if (field?.kind !== Kind.FIELD || !isShared(operation.name?.value)) return undefined;
        return { ...operation, name: field.name };
      },
    }),
  }));
};

const upperFirst = (name: string) => name.charAt(0).toUpperCase() + name.slice(1);

/** Two operations may differ by the case of their first letter only: then each type keeps its own. */
const typeNames = (documents: ClientDocument[]) => {
  const names = documents.flatMap(({ document }) =>
    document.definitions.flatMap((definition) =>
      "name" in definition && definition.name ? [definition.name.value] : [],
    ),
  );
  const written = new Set(names);
  return (name: string) => {
    // The set holds names as the documents write them, so an ending is cut off for the lookup:
    // "getFieldQueryVariables" is looked up as "getField".
    const base = name.replace(/(Query|Mutation|Fragment)(Variables)?$/, "");
    // If both "getField" and "GetField" are written, "getFieldQuery" keeps its small letter beside
    // "GetFieldQuery". If only "getField" is, its type becomes "GetFieldQuery".
    const isTwice = base !== upperFirst(base) && written.has(base) && written.has(upperFirst(base));
    return isTwice ? name : upperFirst(name);
  };
};

const write = async (schemaText: DocumentNode, documents: ClientDocument[]) => {
  const naming = typeNames(documents);
  const config = {
    enumsAsTypes: true,
    skipTypename: false,
    useTypeImports: true,
    avoidOptionals: { field: true },
    dedupeFragments: true,
    namingConvention: naming,
    scalars: {
      ChooserFieldCrops: "readonly ChooserFieldCropFragment[]",
      ChooserFields: "readonly ChooserFieldFragment[]",
      Date: "string",
      DateTime: { input: "Date | string", output: "string" },
      Decimal: { input: "number | string", output: "number" },
      Dollars: { input: "number | string", output: "string" },
      FieldLayerDetails: "./fieldLayers/details#FieldLayerDetails",
      GeoJSON: "GeoJSON.Geometry",
      GeoJSONFeature: "GeoJSON.Feature",
      GeoJSONFeatureCollection: "GeoJSON.FeatureCollection",
      LatestPictures: "readonly LatestPictureFragment[]",
      ListedActivities: "./activities/ListedActivities#ListedActivities",
      JSONObject: "Record<string, unknown>",
      NoteFile: "./notes/NoteFile#NoteFile",
      ProductUses: 'DetailedProductPurchaseSummaryFragment["activityInputs"]',
      ProfitAndLossFigures: "ProfitAndLossYearFragment",
      ReportDefinition: "./reports/ReportDefinition#ReportDefinition",
      UnderlyingSymbol: "string",
      UserPermissionsPolicy: "./users/userFeatures#UserPermissionsPolicy",
    },
  };
  // It skips its own validation, since validDocuments has already dropped what doesn't fit the
  // schema.
  const content = await codegen({
    filename: target,
    schema: schemaText,
    documents: documents.map(({ file, document }) => ({ location: file, document })),
    plugins: [{ typescript: {} }, { operations: {} }],
    pluginMap: { typescript: typescriptPlugin, operations: operationsPlugin },
    config,
    skipDocumentsValidation: true,
  });
  const text = `// Written by "npm run types".\n${content}`;
  // An unchanged file isn't touched, so that nothing that watches it is woken.
  if (existsSync(target) && readFileSync(target, "utf8") === text) return;
  // The draft lies beside the target and is renamed over it, so a reader doesn't meet a
  // half-written file. The process id keeps runs at the same time from sharing a draft.
  const draft = `${target}.${process.pid}`;
  writeFileSync(draft, text);
  renameSync(draft, target);
};

const schemaText = readSchema();
/**
 * Invalid documents are dropped before the names are compared, so they can't cause a valid
 * operation to be renamed.
 */
const documents = withOwnNames(validDocuments(buildASTSchema(schemaText), readDocuments()));
// Reading and validating are done by now, so a check finds the same problems as a full run.
if (!process.argv.includes("--check")) await write(schemaText, documents);
for (const problem of problems) console.error(problem);
// A lenient run still prints the problems but doesn't fail for them. The types of the valid
// documents have been written by then in either case, unless only a check was asked for.
if (problems.length && !process.argv.includes("--lenient")) process.exitCode = 1;
