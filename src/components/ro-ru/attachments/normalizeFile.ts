import type { AttachedFile } from "@/components/ra-di/attachments";

/** A file as the different records spell it. */
export interface AttachmentRecord extends AttachedFile {
  filepicker_id?: string | null;
  s3_id?: string | null;
}

export const normalizeFile = (file: AttachmentRecord): AttachedFile => ({
  filepickerId: file.filepicker_id || file.filepickerId,
  name: file.name,
  s3Id: file.s3_id || file.s3Id,
  url: file.url,
});
