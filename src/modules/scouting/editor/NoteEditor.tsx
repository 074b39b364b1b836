import { omit } from "lodash-es";
import { useState } from "react";
import { marketingClient } from "@/collection/graphql/clients";
import { GET_FIELD_CROPS } from "@/collection/graphql/fieldCrops";
import type { BasicNoteFragment } from "@/collection/graphql/generated";
import { deleteNote, type NoteDraft, NoteSchema, noteRequests } from "@/collection/graphql/notes";
import { loadModal } from "@/components/ro-ru/modal";
import { usePermissions } from "@/hooks";
import { getCurrentCropYear } from "@/hooks/cropYear";
import { useBusy } from "@/hooks/useBusy";
import { useSaving } from "@/hooks/useSaving";
import { notify } from "@/lib/channel";
import { History } from "@/lib/history";
import { NotSavedError } from "@/lib/saving";
import { validateSchema } from "@/lib/validation";
import { confirm } from "@/ui/dialogs";
import { NoteDetails } from "./NoteDetails";
import type { NoteErrors } from "./NotePrimaryAttributes";

// The map comes with it.
const NoteMap = loadModal(async () => (await import("./map/NoteMap")).NoteMap);

const leave = () => History.navigate("scouting", { trigger: true });

/** On a slow line the user may have gone elsewhere meanwhile, and stays there. */
const leaveAfter = async (work: Promise<unknown>) => {
  const { fragment } = History;
  await work;
  if (History.fragment === fragment) leave();
};

/** The list shows a note in the year of its crop, which the form has read with its choices. */
const readYear = async ({ cropId, date, fieldId }: NoteDraft) => {
  if (!cropId) return Number(date?.slice(0, 4));
  const { data } = await marketingClient.query({
    context: { isTold: () => true },
    query: GET_FIELD_CROPS,
    variables: { fields: fieldId ? [fieldId] : [] },
  });
  return data?.fieldCrops.find(({ id }) => id === cropId)?.cropYear;
};

/** Who doesn't find the note in the list that he is led to would write it again. */
const tellYear = async (note: NoteDraft) => {
  // The note is stored, whether its year can be told or not.
  const year = await readYear(note).catch(() => undefined);
  if (year && year !== getCurrentCropYear()) notify(`You find this note under ${year}.`);
};

const isStored = (note: NoteDraft): note is BasicNoteFragment => note.id !== undefined;

/** Keeps what is typed until it is stored, and shows the form and over it the map of its place. */
export const NoteEditor = ({ note }: { note: NoteDraft }) => {
  const [data, setData] = useState(note);
  const [errors, setErrors] = useState<NoteErrors>({});
  const [isLocationMode, setLocationMode] = useState(false);
  const [isSaving, run] = useBusy();
  const { canDelete } = usePermissions();
  const saving = useSaving({
    record: isStored(note) ? note : undefined,
    requests: noteRequests,
    toValues: (stored?: BasicNoteFragment): NoteDraft => stored ?? {},
  });

  const change = (changes: NoteDraft) => {
    setData((current) => ({ ...current, ...changes }));
    // A place or a picture can stand for the text.
    const hasContent = "geometry" in changes || "images" in changes;
    setErrors((current) => omit(current, Object.keys(changes), hasContent ? "notes" : []));
  };

  const save = async () => {
    const { errors: mistakes, isValid } = validateSchema(NoteSchema, data);
    setErrors(mistakes);
    if (!isValid) return;
    try {
      await leaveAfter(run(() => saving.save(data, (draft) => draft)));
      await tellYear(data);
    } catch (error) {
      // The note stays for another try.
      if (!(error instanceof NotSavedError)) throw error;
    }
  };

  const cancel = () => {
    saving.giveUp();
    leave();
  };

  const remove = (id: number) =>
    leaveAfter(
      confirm({
        message: "This will delete this note and all of its associated data.",
        confirm: "DELETE",
        action: () => deleteNote(id),
      }),
    ).catch(() => {});

  const { id } = data;
  return (
    <>
      <NoteDetails
        data={data}
        errors={errors}
        isSaving={isSaving}
        onCancel={cancel}
        onChange={change}
        onDelete={id && canDelete("activities") ? () => remove(id) : undefined}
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
