import { useCallback, useMemo } from "react";
import { marketingClient } from "@/collection/graphql/clients";
import { useBusy } from "@/hooks/useBusy";
import { inOrder } from "@/lib/saving";
import { useReading } from "../../useReading";
import { getFormatedAttachments } from "../lib/getFormatedAttachments";
import { type AttachmentChange, getUpdatedAttachmentsData } from "../lib/getUpdatedAttachmentsData";
import { UPDATE_FIELD_ATTACHMENTS } from "../mutations/updateFieldWithAttachment";
import { getFieldAttachments } from "../queries/getFieldAttachments";

/**
 * The server takes the whole list, so each change starts from the present one: from what the change
 * before has left, and with the files that others have added.
 */
const sendChange = async (fieldId: number, change: AttachmentChange) => {
  const { data } = await marketingClient.query({
    fetchPolicy: "network-only",
    query: getFieldAttachments,
    variables: { fieldId },
  });
  const stored = data?.field?.attachments;
  if (!stored) throw new Error(`No attachments known of field ${fieldId}`);
  const attachments = getUpdatedAttachmentsData(stored, change);
  await marketingClient.mutate({
    mutation: UPDATE_FIELD_ATTACHMENTS,
    variables: { field: { attachments, id: fieldId } },
  });
};

/** The files of a field, ready to be shown, and the way to add, rename and remove them. */
export const useFieldAttachments = (fieldId: number) => {
  const [isUpdating, run] = useBusy();
  const { data, ...state } = useReading(getFieldAttachments, {
    keepsFormer: false,
    variables: { fieldId },
  });
  const stored = data?.field?.attachments;
  const attachments = useMemo(() => getFormatedAttachments(stored ?? []), [stored]);

  const updateAttachments = useCallback(
    (change: AttachmentChange): Promise<void> =>
      run(() => inOrder(`attachments of field ${fieldId}`, () => sendChange(fieldId, change))),
    [fieldId, run],
  );

  return { ...state, attachments, isUpdating, updateAttachments };
};
