/*
 * Reads the files of one field, shapes them for display and stores changes to them. A change is
 * first merged into the complete list of files, because the update sends the whole list and not
 * the difference. That list goes through `openSaving`, which works with the read and update
 * requests defined here.
 */
import { useCallback, useMemo } from "react";
import type {
  FieldWithAttachmentsFragment,
  UpdateFieldInput,
} from "@/collection/graphql/generated";
import { useBusy } from "@/hooks/useBusy";
import { useWarning } from "@/hooks/useWarning";
import { type ChangeRequests, openSaving } from "@/lib/saving";
import { prepareMutation } from "../../prepareMutation";
import { readCurrent } from "../../readCurrent";
import { useReading } from "../../useReading";
import { getFormatedAttachments } from "../lib/getFormatedAttachments";
import { type AttachmentChange, getUpdatedAttachmentsData } from "../lib/getUpdatedAttachmentsData";
import { UPDATE_FIELD_ATTACHMENTS } from "../mutations/updateFieldWithAttachment";
import { getFieldAttachments } from "../queries/getFieldAttachments";

const update = prepareMutation(UPDATE_FIELD_ATTACHMENTS);

const requests: ChangeRequests<Omit<UpdateFieldInput, "id">, FieldWithAttachmentsFragment> = {
  type: "Field",
  // Unwraps the field, so that saving gets the record itself and not the query's answer.
  read: async (id) => (await readCurrent(getFieldAttachments, { fieldId: id })).field,
  // The `id` comes after the spread so that it wins over one in the values.
  update: async (id, field, change) =>
    (await update({ field: { ...field, id } }, change)).data?.updateField?.field,
};

type StoredFiles = Pick<FieldWithAttachmentsFragment, "attachments" | "id">;

/**
 * With files 1 and 2 stored, the change `2` gives a list with file 1 alone; without a change, both
 * stay.
 */
const toValues = (field?: StoredFiles, change?: AttachmentChange) => ({
  attachments: getUpdatedAttachmentsData(field?.attachments ?? [], change),
});

/** The file that a change is about: a second try may give it another name. New files have no id yet. */
const nameFile = (change: AttachmentChange) =>
  JSON.stringify(typeof change === "object" && "id" in change ? change.id : change);

/** The files of a field, ready to be shown, and the way to add, rename and remove them. */
export const useFieldAttachments = (fieldId: number) => {
  const [isUpdating, run] = useBusy();
  const { takeBack, warn } = useWarning();
  const { data, ...state } = useReading(getFieldAttachments, {
    keepsFormer: false,
    variables: { fieldId },
  });
  // Turns a null field into undefined, which the optional parameters and the fallbacks below
  // expect.
  const field = data?.field ?? undefined;
  const attachments = useMemo(() => getFormatedAttachments(field?.attachments ?? []), [field]);

  const updateAttachments = useCallback(
    async (change: AttachmentChange, signal?: AbortSignal): Promise<void> => {
      // An earlier warning goes before the new try begins.
      takeBack();
      // Files can also be added before the others are known.
      const record: StoredFiles = field ?? { attachments: [], id: fieldId };
      const saving = openSaving({
        record,
        requests,
        // Passes on the record alone, so these values describe the stored list without the change.
        toValues: (one) => toValues(one),
        topic: `file ${nameFile(change)} of field ${fieldId}`,
      });
      signal?.addEventListener("abort", saving.giveUp);
      try {
        // The list sent is built from `record`, the field as this render knew it; `run` covers the
        // whole saving.
        await run(() => saving.save(toValues(record, change), (input) => input));
      } catch (error) {
        // `Object()` turns a thrown null or undefined into an empty object, so taking `notice`
        // from it can't throw.
        const { notice } = Object(error);
        if (notice) warn(notice);
        // Thrown again so that the caller learns of the failure too, with or without a notice.
        throw error;
      }
    },
    [field, fieldId, run, takeBack, warn],
  );

  return { ...state, attachments, isUpdating, updateAttachments };
};
