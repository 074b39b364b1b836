import { omit } from "lodash-es";
import { useState } from "react";
import { ValidationError } from "yup";
import { type NoteDraft, useNoteMutations } from "@/collection/graphql/notes";
import { loadModal } from "@/components/ro-ru/modal";
import { useBusy } from "@/hooks/useBusy";
import { History } from "@/lib/history";
import { confirm } from "@/ui/dialogs";
import { NoteDetails } from "./NoteDetails";
import { useNoteSave } from "./useNoteSave";

// The map comes with it.
const NoteMap = loadModal(async () => (await import("./map/NoteMap")).NoteMap);

/** What is wrong with each value, by its name. */
export type NoteErrors = Partial<Record<string, string>>;

const leave = () => History.navigate("scouting", { trigger: true });

/** On a slow line the user may have gone elsewhere meanwhile, and stays there. */
const leaveAfter = async (work: Promise<unknown>) => {
  const { fragment } = History;
  await work;
  if (History.fragment === fragment) leave();
};

const getErrors = ({ inner }: ValidationError): NoteErrors =>
  Object.fromEntries(inner.map(({ message, path = "" }) => [path, message]));

/** Keeps what is typed until it is stored, and shows the form and over it the map of its place. */
export const NoteEditor = ({ note }: { note: NoteDraft }) => {
  const [data, setData] = useState(note);
  const [errors, setErrors] = useState<NoteErrors>({});
  const [isLocationMode, setLocationMode] = useState(false);
  const [isSaving, run] = useBusy();
  const [, destroy] = useNoteMutations();
  const store = useNoteSave();

  const change = (changes: NoteDraft) => {
    setData((current) => ({ ...current, ...changes }));
    // A place or a picture can stand for the text.
    const hasContent = "geometry" in changes || "images" in changes;
    setErrors((current) => omit(current, Object.keys(changes), hasContent ? "notes" : []));
  };

  const save = async () => {
    setErrors({});
    try {
      await leaveAfter(run(() => store(data)));
    } catch (error) {
      // The data client has told of all other failures.
      if (ValidationError.isError(error)) setErrors(getErrors(error));
    }
  };

  const remove = (id: number) =>
    leaveAfter(
      confirm({
        message: "This will delete this note and all of its associated data.",
        confirm: "DELETE",
        action: () => destroy({ variables: { id } }),
      }),
    ).catch(() => {});

  const { id } = data;
  return (
    <>
      <NoteDetails
        data={data}
        errors={errors}
        isSaving={isSaving}
        onCancel={leave}
        onChange={change}
        onDelete={id ? () => remove(id) : undefined}
        onEditLocation={() => setLocationMode(true)}
        onSave={save}
      />
      {isLocationMode && (
        <NoteMap
          note={data}
          onClose={() => setLocationMode(false)}
          onChange={(place) => {
            change(place);
            setLocationMode(false);
          }}
        />
      )}
    </>
  );
};
