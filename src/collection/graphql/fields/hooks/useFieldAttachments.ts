import { useQuery } from "@apollo/client/react";
import { useCallback, useMemo } from "react";
import { marketingClient } from "@/collection/graphql/clients";
import { useBusy } from "@/hooks/useBusy";
import { getFormatedAttachments } from "../lib/getFormatedAttachments";
import { type AttachmentChange, getUpdatedAttachmentsData } from "../lib/getUpdatedAttachmentsData";
import { inTurn } from "../lib/inTurn";
import { UPDATE_FIELD_ATTACHMENTS } from "../mutations/updateFieldWithAttachment";
import { getFieldAttachments } from "../queries/getFieldAttachments";

/** The server takes the whole list, so each change starts from what the one before has left. */
const sendChange = async (fieldId: number, change: AttachmentChange) => {
  const { data } = await marketingClient.query({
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
  const { data, loading } = useQuery(getFieldAttachments, {
    client: marketingClient,
    variables: { fieldId },
  });
  const stored = data?.field?.attachments;
  const attachments = useMemo(() => getFormatedAttachments(stored ?? []), [stored]);

  const updateAttachments = useCallback(
    (change: AttachmentChange): Promise<void> =>
      run(() => inTurn(fieldId, () => sendChange(fieldId, change))),
    [fieldId, run],
  );

  return { attachments, isUpdating, loading, updateAttachments };
};
