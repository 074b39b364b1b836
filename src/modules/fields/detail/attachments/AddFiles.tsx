/*
 * Lends the file chooser to whatever button its children draw, and passes the chosen files on to
 * the field's update function.
 */
import type { ReactNode } from "react";
import { FileAttachmentsAdapter } from "@/components/ro-ru/attachments";
import { useAsyncFn } from "@/hooks";
import type { UpdateFiles } from "./FieldFile";

interface AddFilesProps {
  updateAttachments: UpdateFiles;
  /** Draws what opens the choice of files. */
  children: (trigger: { onClick: () => void }) => ReactNode;
}

/** Adds files to a field. */
export const AddFiles = ({ updateAttachments, children }: AddFilesProps) => {
  const [, add] = useAsyncFn(updateAttachments, [updateAttachments]);
  // Files without a filepickerId are dropped, as nothing could be fetched for them later, and a
  // file without a name goes by its id.
  return (
    <FileAttachmentsAdapter
      onChange={(files) =>
        add(
          files.flatMap(({ filepickerId, name, size }) =>
            filepickerId ? { filepickerId, name: name ?? filepickerId, size } : [],
          ),
        )
      }
    >
      {children}
    </FileAttachmentsAdapter>
  );
};
