/*
 * Puts the attachments control into the form as `attachments` and rewrites what it reports before
 * the form gets it. A change goes through `toAttachments` together with the value held at that
 * moment, so stored files are matched by their id and new ones are cut down to three properties.
 * The rights on "agreements" decide whether files can be added or deleted.
 */
import type { FileAttachmentInput } from "@/collection/graphql/generated";
import type { AttachedFile } from "@/components/ra-di/attachments";
import { FileAttachmentsAdapter } from "@/components/ro-ru/attachments";
import { ControlledFormGroup } from "@/components/ro-ru/form";
import { usePermissions } from "@/hooks";

/** The files as an agreement keeps them. Those that it had already stay as they are stored. */
const toAttachments = (
  files: readonly AttachedFile[],
  known: readonly FileAttachmentInput[],
): FileAttachmentInput[] =>
  files.flatMap(({ filepickerId, name, url }) => {
    // A file without an id yields an empty list, which `flatMap` drops: three files, one of them
    // without an id, give two attachments.
    if (!filepickerId) return [];
    // The former object goes back whole, with whatever it holds beyond the three properties picked
    // for a new file.
    const former = known.find((file) => file.filepickerId === filepickerId);
    return former ?? { filepickerId, name: name ?? "", url };
  });

/** The signed papers. */
export const AttachmentsFieldset = ({
  onUploading,
}: {
  onUploading: (isUploading: boolean) => void;
}) => {
  const { canDelete, canWrite } = usePermissions();
  return (
    <ControlledFormGroup
      label="Attachments (optional)"
      name="attachments"
      optional={false}
      render={({ field }) => (
        <FileAttachmentsAdapter
          canAdd={canWrite("agreements")}
          canDelete={canDelete("agreements")}
          carousel
          files={field.value}
          onChange={(files) => field.onChange(toAttachments(files, field.value))}
          onUploading={onUploading}
        />
      )}
      stretch
    />
  );
};
