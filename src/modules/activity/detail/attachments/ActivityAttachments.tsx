import { useState } from "react";
import { Stack } from "@/components/ro-ru/page";
import { type AttachedActivity, type Attachment, getAttachments } from "./getAttachments";
import { ImageThumbnails } from "./ImageThumbnails";
import { PreviewImage } from "./PreviewImage";

interface ActivityAttachmentsProps {
  activity: AttachedActivity;
  /** The sides of the square pictures, in pixels. */
  previewSize?: number;
  thumbnailSize?: number;
}

/** The photos, files and recordings of an activity, of which one is shown large. */
export const ActivityAttachments = ({
  activity,
  previewSize = 336,
  thumbnailSize = 77,
}: ActivityAttachmentsProps) => {
  const [selectedId, select] = useState<Attachment["id"]>();
  const attachments = getAttachments(activity, { previewSize, thumbnailSize });
  // The selected one may have been removed since.
  const selected = attachments.find(({ id }) => id === selectedId) ?? attachments[0];
  return (
    <Stack>
      <PreviewImage key={selected?.id} image={selected} previewSize={previewSize} />
      <ImageThumbnails
        images={attachments}
        onImageSelect={select}
        selectedId={selected?.id}
        thumbnailSize={thumbnailSize}
      />
    </Stack>
  );
};
