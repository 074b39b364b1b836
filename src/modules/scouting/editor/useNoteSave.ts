import { findLast, isEqual, omit } from "lodash-es";
import { marketingClient } from "@/collection/graphql/clients";
import { getAllNotes, type NoteDraft, useNoteMutations } from "@/collection/graphql/notes";
import { useNewRecord } from "@/collection/graphql/useNewRecord";

/** The note that the server has made of a draft, if it has. */
const findStored = async (draft: NoteDraft) => {
  const { data } = await marketingClient.query({ query: getAllNotes, fetchPolicy: "network-only" });
  const sent = Object.entries(omit(draft, "enterpriseId"));
  return findLast(data?.notes, (note) =>
    sent.every(([name, value]) => isEqual(value ?? null, Reflect.get(note, name))),
  );
};

/** Stores a note, a new one once only, however often it takes. It rejects when the note is not stored. */
export const useNoteSave = () => {
  const [save] = useNoteMutations();
  const newNote = useNewRecord({
    create: (draft: NoteDraft) => save(draft),
    find: findStored,
    update: ({ id }, draft) => save({ ...draft, id }),
  });
  return (draft: NoteDraft) => (draft.id ? save(draft) : newNote.save(draft));
};
