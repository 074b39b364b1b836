/** A photo or another file of a note, by its handle in the file service. */
export interface NoteFile {
  filepickerId: string;
  name?: string;
  s3Id: string;
  /** Counts bytes. */
  size?: number;
}
