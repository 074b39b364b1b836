/** What is known of a stored file. */
export interface StoredFile {
  /** The handle by which records name the file. */
  filepickerId: string;
  fileName: string;
  mimeType: string;
  size: number;
}

export interface ChosenFile {
  handle: string;
  name: string;
  size: number;
  url: string;
  /** The id of the stored object, where the service tells it. */
  s3Id?: string;
}

export interface SelectOptions {
  /** Media types, such as "image/*". */
  accept?: string[];
  /** Where files may come from, by the file service's own names. */
  fromSources?: string[];
  maxFiles?: number;
  /** Hears that files were chosen on this page, and are on their way. */
  onUpload?: () => void;
  /** Hears of a file that could not be stored while others were. */
  onFailure?: (error: unknown) => void;
}

export interface PreviewSize {
  width?: number;
  height?: number;
  /** How finely the picture is stored, from 1 to 100. */
  quality?: number;
}

/** A place that keeps files. */
export interface FileStorage {
  getUrl(handle: string): string;
  getPreviewUrl(handle: string): string;
  getMetadata(handle: string): Promise<StoredFile>;
  /** Lets the user choose files and stores them; an empty list when nothing was chosen. */
  selectFiles(options: SelectOptions): Promise<ChosenFile[]>;
  uploadFile(file: File): Promise<ChosenFile>;
}
