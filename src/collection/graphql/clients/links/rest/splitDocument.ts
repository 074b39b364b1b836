import { getMainDefinition } from "@apollo/client/utilities";
import {
  type DocumentNode,
  type FieldNode,
  Kind,
  type OperationDefinitionNode,
  type SelectionNode,
  separateOperations,
  visit,
} from "graphql";

const isRestField = (selection: SelectionNode): selection is FieldNode =>
  selection.kind === Kind.FIELD &&
  Boolean(selection.directives?.some(({ name }) => name.value === "rest"));

const variablesIn = (document: DocumentNode): Set<string> => {
  const names = new Set<string>();
  visit(document, {
    // A declaration holds a `Variable` node too, so entering it would make every declared name
    // count as used.
    VariableDefinition: () => false,
    Variable: ({ name }) => {
      names.add(name.value);
    },
  });
  return names;
};

/** The operation with these selections only, without the fragments and variables they don't need. */
const keepSelections = (
  document: DocumentNode,
  operation: OperationDefinitionNode,
  selections: SelectionNode[],
): DocumentNode => {
  const smaller = { ...operation, selectionSet: { ...operation.selectionSet, selections } };
  const definitions = document.definitions.map((part) => (part === operation ? smaller : part));
  // Cutting the selections first lets `separateOperations` drop the fragments that only REST
  // fields spread.
  const [separate = document] = Object.values(separateOperations({ ...document, definitions }));
  const used = variablesIn(separate);
  return visit(separate, {
    // For `visit`, `undefined` keeps a node and `null` removes it.
    VariableDefinition: ({ variable }) => (used.has(variable.name.value) ? undefined : null),
  });
};

export interface SplitDocument {
  restFields: FieldNode[];
  /** What is left for a GraphQL endpoint, if anything is. */
  graphQLDocument?: DocumentNode;
}

/** Divides an operation into its REST resources and the rest. */
export const splitDocument = (document: DocumentNode): SplitDocument => {
  const operation = getMainDefinition(document);
  // A document of fragments alone has no operation to divide, so neither part is given.
  if (operation.kind !== Kind.OPERATION_DEFINITION) return { restFields: [] };
  const { selections } = operation.selectionSet;
  const restFields = selections.filter(isRestField);
  if (!restFields.length) return { restFields, graphQLDocument: document };
  const others = selections.filter((selection) => !isRestField(selection));
  if (!others.length) return { restFields };
  return { restFields, graphQLDocument: keepSelections(document, operation, others) };
};
