import type { TypedDocumentNode } from "@apollo/client";
import type { RecordRequests } from "@/lib/saving";
import { deleteRecords } from "./deleteRecords";
import { prepareMutation } from "./prepareMutation";
import { readCurrent } from "./readCurrent";

interface Answer<Stored> {
  record?: Stored | null;
}

/** Each document names the record `record`, in its variables and in its answer. */
interface RecordDocuments<Values, Stored> {
  /** The records' type. */
  type: string;
  create: TypedDocumentNode<{ createRecord: Answer<Stored> | null }, { record: Values }>;
  read: TypedDocumentNode<Answer<Stored>, { id: number }>;
  update: TypedDocumentNode<
    { updateRecord: Answer<Stored> | null },
    { record: Values & { id: number } }
  >;
  deletion: TypedDocumentNode<unknown, { id: number }>;
  /** Queries that are asked again, where a screen shows them, once a record has come. */
  lists: string[];
}

/** Makes of a record's documents what its form needs, and its deletion. */
export const prepareRequests = <Values, Stored extends { id: number }>({
  deletion,
  lists,
  type,
  ...documents
}: RecordDocuments<Values, Stored>): RecordRequests<Values, Stored> & {
  remove: (id: number) => Promise<void>;
} => {
  const create = prepareMutation(documents.create, lists);
  const update = prepareMutation(documents.update);
  return {
    type,
    create: async (record, change) => (await create({ record }, change)).data?.createRecord?.record,
    read: async (id) => (await readCurrent(documents.read, { id })).record,
    remove: (id) =>
      deleteRecords({
        __typename: type,
        ids: [id],
        mutation: deletion,
        toVariables: () => ({ id }),
      }),
    update: async (id, record, change) =>
      (await update({ record: { ...record, id } }, change)).data?.updateRecord?.record,
  };
};
