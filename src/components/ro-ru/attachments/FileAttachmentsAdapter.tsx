import { useState } from "react";
import { downloadFile, fileClient } from "@/components/ra-di";
import {
  FileAttachments,
  type FileAttachmentsProps,
  type ShownFile,
} from "@/components/ra-di/attachments";
import { ImageCarousel } from "./ImageCarousel";
import { type AttachmentRecord, normalizeFile } from "./normalizeFile";

interface FileAttachmentsAdapterProps
  extends Omit<FileAttachmentsProps, "files" | "onCarouselInit"> {
  files?: readonly AttachmentRecord[] | null;
  /** Shows a picture over the page when it is opened. */
  carousel?: boolean;
}

const download = ({ filepickerId, fileName, previewUrl }: ShownFile) =>
  downloadFile(filepickerId ? fileClient.getUrl(filepickerId) : previewUrl, fileName);

/** The attachments of a form. */
export const FileAttachmentsAdapter = ({
  files,
  carousel = false,
  ...props
}: FileAttachmentsAdapterProps) => {
  const [opened, setOpened] = useState<{ index: number; files: ShownFile[] }>();
  return (
    <>
      <FileAttachments
        {...props}
        files={(files ?? []).map(normalizeFile)}
        onCarouselInit={carousel ? setOpened : undefined}
      />
      {opened && (
        <ImageCarousel
          idx={opened.index}
          images={opened.files}
          onDownload={download}
          onHide={() => setOpened(undefined)}
        />
      )}
    </>
  );
};
