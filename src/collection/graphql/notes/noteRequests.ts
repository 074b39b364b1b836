import type { ApolloClient } from "@apollo/client";
import { omit } from "lodash-es";
import { marketingClient } from "@/collection/graphql/clients";
import type { BasicNoteFragment, UpdateNoteInput } from "@/collection/graphql/generated";
import type { Change, RecordRequests } from "@/lib/saving";
import { appendToCachedList } from "../appendToCachedList";
import { deleteRecords } from "../deleteRecords";
import { describeChange } from "../describeChange";
import { readCurrent } from "../readCurrent";
import { showAtOnce } from "../showAtOnce";
import { createNote } from "./mutations/createNote";
import { deleteNote as deletion } from "./mutations/deleteNote";
import { updateNote } from "./mutations/updateNote";
import { getNoteById } from "./queries/getNoteById";
import { NoteSchema } from "./schemas/NoteSchema";

/** A note as far as it is filled in. */
export type NoteDraft = Partial<BasicNoteFragment>;

type RequestOptions = Pick<ApolloClient.MutateOptions, "context" | "refetchQueries">;

const failureMessage = "An error occurred";
const __typename = "Note";

const update = (input: UpdateNoteInput, options: RequestOptions) => {
  const { id, ...values } = input;
  return showAtOnce({ __typename, id }, values, () =>
    marketingClient.mutate({ mutation: updateNote, ...options, variables: { input } }),
  );
};

/**
 * Stores a note, new or not, and gives the server's answer. A note that may not be stored rejects with
 * all that is wrong with it, and nothing is sent.
 */
const save = async (note: NoteDraft, options: RequestOptions = {}) => {
  const validation = { abortEarly: false, strict: true };
  const { id, ...input } = await NoteSchema.validate(omit(note, "__typename"), validation);
  const request = { context: { failureMessage, topic: "note" }, ...options };
  if (id) return update({ ...input, id }, request);
  return marketingClient.mutate({
    mutation: createNote,
    ...request,
    update: (cache, { data }) => {
      if (data?.note) appendToCachedList(cache, "getAllNotes", data.note);
    },
    variables: { input },
  });
};

const describe = (change: Change) => ({ context: { failureMessage, ...describeChange(change) } });

export const deleteNote = async (id: number): Promise<void> => {
  const { cache } = marketingClient;
  const page = { query: getNoteById, variables: { id } };
  // The note's own page must find that it has gone, and not ask for it again.
  cache.writeQuery({ ...page, data: { note: null } });
  try {
    await deleteRecords({
      __typename,
      failureMessage,
      ids: [id],
      mutation: deletion,
      refetchQueries: ["getAllNotes"],
      toVariables: ([id]) => ({ id }),
    });
  } catch (error) {
    cache.evict({ id: "ROOT_QUERY", fieldName: "getNoteById", args: { id } });
    throw error;
  }
};

/** Serves the form of a note. What may not be stored is never sent. */
export const noteRequests: RecordRequests<NoteDraft, BasicNoteFragment> = {
  type: __typename,
  create: async (note, change) => (await save(note, describe(change))).data?.note,
  read: async (id) => (await readCurrent(getNoteById, { id })).note,
  update: async (id, note, change) => (await save({ ...note, id }, describe(change))).data?.note,
};

const noteMutations = [
  save,
  ({ variables: { id } }: { variables: { id: number } }) => deleteNote(id),
] as const;

/** The same functions by a hook. New code imports them. */
export const useNoteMutations = () => noteMutations;
