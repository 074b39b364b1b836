/*
 * Builds the menu of one file: preview if the caller gives a handler, download or share depending
 * on the platform, rename and delete. Both changes go through updateAttachments, which gets the
 * bare id for a deletion and the whole file with its new name for a renaming.
 */
import { fileClient, useDownload } from "@/components/ra-di";
import { type OptionShape, PopoverButton } from "@/components/ro-ru/button";
import { useBoolean } from "@/hooks";
import { isNative, share } from "@/mobile";
import { confirm } from "@/ui/dialogs";
import type { FieldFile, UpdateFiles } from "./FieldFile";
import { RenameFileModal } from "./RenameFileModal";

interface FilePopoverContainerProps {
  file: FieldFile;
  /** Is missing for a file that can't be shown. */
  onPreview?: () => void;
  updateAttachments: UpdateFiles;
}

const useSharing = ({ filepickerId, name }: FieldFile): OptionShape => {
  const download = useDownload();
  const url = fileClient.getUrl(filepickerId);
  // The download hook is called before this return, so that the hooks run in the same order on
  // every platform, though only the browser uses it.
  if (!isNative()) return { label: "Download", onSelect: () => download(url, name) };
  return {
    label: "Share",
    onSelect: () => share({ dialogTitle: `Share ${name}`, text: name, title: name, url }),
  };
};

/** The menu of one file. */
export const FilePopoverContainer = ({
  file,
  onPreview,
  updateAttachments,
}: FilePopoverContainerProps) => {
  const [isRenaming, { on: openRename, off: closeRename }] = useBoolean();

  const sharing = useSharing(file);

  const deleteFile = () => {
    const question = {
      title: "Are you sure you want to delete this attachment?",
      message: "Deleting of attachments cannot be undone.",
      confirm: "Delete Attachment",
      action: () => updateAttachments(file.id),
    };
    confirm(question).catch(() => {
      // The user keeps the file.
    });
  };

  // The preview is spread in from a list of one or none, so that a file without it leaves no empty
  // entry in the menu.
  const options: OptionShape[] = [
    ...(onPreview ? [{ label: "Preview", icon: "newWindow", onSelect: onPreview } as const] : []),
    sharing,
    { label: "Rename", onSelect: openRename },
    { label: "Delete", color: "danger", onSelect: deleteFile },
  ];
  return (
    <>
      <PopoverButton options={options} />
      {isRenaming && (
        <RenameFileModal
          name={file.name}
          onClose={closeRename}
          onSave={(name, signal) => updateAttachments({ ...file, name }, signal)}
        />
      )}
    </>
  );
};
