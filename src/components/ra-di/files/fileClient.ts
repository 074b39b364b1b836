import { farmFiles } from "./farmFiles";
import { filestackFiles } from "./filestackFiles";
import type { FileStorage, PreviewSize, SelectOptions, StoredFile } from "./types";

let storage: FileStorage = farmFiles;

const getImagePreviewUrl = (handle: string, { width, height, quality }: PreviewSize = {}) => {
  const sizes = Object.entries({ w: width, h: height, quality });
  const given = sizes.flatMap(([name, value]) => (value ? [[name, String(value)]] : []));
  return `${storage.getUrl(handle)}/convert?${new URLSearchParams(given)}`;
};

const describe = async (handle: string): Promise<StoredFile & { previewUrl: string }> => ({
  ...(await storage.getMetadata(handle)),
  previewUrl: storage.getUrl(handle),
});

/** The files that records name by a handle: pictures, documents, uploads. */
export const fileClient = {
  /** Turns to the file service; without its key the farm server keeps the files. */
  init: (key: string | undefined) => {
    storage = key ? filestackFiles(key) : farmFiles;
  },
  /** The file's own address. */
  getUrl: (handle: string) => storage.getUrl(handle),
  /** A page that shows the file, whatever its kind. */
  getPreviewUrl: (handle: string) => storage.getPreviewUrl(handle),
  /** A picture of this size: the file's own address, "/convert" and the sizes. */
  getImagePreviewUrl,
  getMetadata: (handle: string) => storage.getMetadata(handle),
  getPreviewableFiles: (handles: string[]) => Promise.all(handles.map(describe)),
  selectFiles: (options: SelectOptions = {}) => storage.selectFiles(options),
  uploadFile: (file: File) => storage.uploadFile(file),
};
