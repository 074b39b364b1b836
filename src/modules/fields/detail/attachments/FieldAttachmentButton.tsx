/*
 * Hands the field's update function to AddFiles, which gives back a click handler for the button;
 * the button shows its loading state while the hook reports an update.
 */
import { useFieldAttachments } from "@/collection/graphql/fields";
import { Button } from "@/components/ro-ru/button";
import { AddFiles } from "./AddFiles";

/** Adds files from the head of the page that lists them. */
export const FieldAttachmentButton = ({ fieldId }: { fieldId: number }) => {
  const { isUpdating, updateAttachments } = useFieldAttachments(fieldId);
  return (
    <AddFiles updateAttachments={updateAttachments}>
      {({ onClick }) => (
        <Button color="primary" hollow loading={isUpdating} onClick={onClick}>
          Upload Attachments
        </Button>
      )}
    </AddFiles>
  );
};
