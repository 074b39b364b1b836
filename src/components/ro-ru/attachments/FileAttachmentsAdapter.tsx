/*
 * Brings file records with either spelling of their ids to the one shape that the attachments list
 * takes, and adds a lightbox to that list. With carousel set, the list hands over the opened index
 * and its files; that state mounts the lightbox, and hiding it clears the state.
 */
import { useState } from "react";
import { fileClient, useDownload } from "@/components/ra-di";
import {
  type AttachedFile,
  FileAttachments,
  type FileAttachmentsProps,
  type ShownFile,
} from "@/components/ra-di/attachments";
import { ImageCarousel } from "./ImageCarousel";

/** A file as the different records spell it. */
interface AttachmentRecord extends AttachedFile {
  filepicker_id?: string | null;
  s3_id?: string | null;
}

/**
 * An empty string gives way as null does: filepicker_id "" beside filepickerId "b2" gives "b2".
 * Further fields of a record, such as a size, are dropped here.
 */
const normalizeFile = (file: AttachmentRecord): AttachedFile => ({
  filepickerId: file.filepicker_id || file.filepickerId,
  name: file.name,
  s3Id: file.s3_id || file.s3Id,
  url: file.url,
});

interface FileAttachmentsAdapterProps
  extends Omit<FileAttachmentsProps, "files" | "onCarouselInit"> {
  files?: readonly AttachmentRecord[] | null;
  /** Shows a picture over the page when it is opened. */
  carousel?: boolean;
}

/**
 * A file without an id is downloaded from its preview address.
 */
const getUrl = ({ filepickerId, previewUrl }: ShownFile) =>
  filepickerId ? fileClient.getUrl(filepickerId) : previewUrl;

/** The attachments of a form. */
export const FileAttachmentsAdapter = ({
  files,
  carousel = false,
  ...props
}: FileAttachmentsAdapterProps) => {
  const download = useDownload();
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
          onDownload={(file) => download(getUrl(file), file.fileName)}
          onHide={() => setOpened(undefined)}
        />
      )}
    </>
  );
};
