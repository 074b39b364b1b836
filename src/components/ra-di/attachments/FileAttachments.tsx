import { type ReactNode, useState } from "react";
import { Button } from "@/components/ro-ru/button";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import type { AttachedFile, ShownFile } from "./AttachedFile";
import { Attachment } from "./Attachment";
import { attachmentStyles } from "./attachmentStyles";
import { getFileId, toShownFile } from "./fileAddresses";
import { useFileUpload } from "./useFileUpload";

export interface FileAttachmentsProps {
  files: readonly AttachedFile[];
  /** Hears the whole new list after every change. */
  onChange?: (files: AttachedFile[]) => void;
  /** Shows the pictures, of which the one at `index` was opened. */
  onCarouselInit?: (opened: { index: number; files: ShownFile[] }) => void;
  maxFiles?: number;
  /** Media types, such as "image/*". */
  accept?: string | readonly string[];
  /** Where files may come from, by the file service's own names. */
  fromSources?: string[];
  /** Hears when files are on their way, and when they have arrived or failed. */
  onUploading?: (isUploading: boolean) => void;
  canAdd?: boolean;
  canDelete?: boolean;
  /** Draws a trigger of the caller's own for adding files. */
  children?: (trigger: { onClick: () => void }) => ReactNode;
}

/** The files of a record: a list to open, add to and remove from. */
export const FileAttachments = ({
  files,
  onChange = () => {},
  onCarouselInit,
  maxFiles = 10,
  accept = [],
  fromSources,
  onUploading,
  canAdd = true,
  canDelete = true,
  children,
}: FileAttachmentsProps) => {
  const { isUploading, upload } = useFileUpload(files, onChange);
  const [noPictures, setNoPictures] = useState<readonly string[]>([]);
  const isPicture = (file: AttachedFile) => !noPictures.includes(getFileId(file));

  const open = (file: AttachedFile) => {
    const pictures = files.filter(isPicture);
    onCarouselInit?.({ index: pictures.indexOf(file), files: pictures.map(toShownFile) });
  };
  const add = async () => {
    await upload({
      accept: [accept].flat(),
      fromSources,
      maxFiles: maxFiles - files.length,
      onUpload: () => onUploading?.(true),
    });
    onUploading?.(false);
  };

  return (
    <div>
      <ul className={kitStyleSheet.css(attachmentStyles.list)}>
        {files.map((file, position) => (
          <Attachment
            key={getFileId(file) || position}
            file={file}
            isPicture={isPicture(file)}
            onNoPicture={() => setNoPictures((known) => [...known, getFileId(file)])}
            onOpen={onCarouselInit && isPicture(file) ? () => open(file) : undefined}
            onRemove={canDelete ? () => onChange(files.filter((one) => one !== file)) : undefined}
          />
        ))}
      </ul>
      {children?.({ onClick: add })}
      {!children && canAdd && files.length < maxFiles && (
        <Button icon="add" loading={isUploading} disabled={isUploading} onClick={add}>
          {maxFiles === 1 ? "Add file" : "Add files"}
        </Button>
      )}
    </div>
  );
};
