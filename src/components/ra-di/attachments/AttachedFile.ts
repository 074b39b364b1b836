/** A file as the records keep it: its handle and a few facts. */
export interface AttachedFile {
  filepickerId?: string | null;
  name?: string | null;
  s3Id?: string | null;
  url?: string | null;
  size?: number | null;
}

/** A picture offered to a lightbox. */
export interface ShownFile {
  filepickerId?: string;
  fileName: string;
  previewUrl: string;
}
