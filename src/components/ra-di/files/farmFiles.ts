/*
 * Stores files on the farm server and reads back what is known of them. A selection runs from a
 * hidden input through uploadFile, with all uploads under way at once, to a list of the stored
 * files. Handles enter an address only through getUrl, which escapes them.
 */
import {
  askUntilAnswered,
  createChangeKey,
  nameChange,
  nameSender,
  sendFile,
  tellOfRefusal,
} from "@/lib/ajax";
import { LARGEST_FILE } from "@/lib/largestFile";
import type { ChosenFile, FileStorage, SelectOptions } from "./types";

/** Opens the browser's own file dialog. */
const chooseLocalFiles = ({ accept = [], maxFiles = 1 }: SelectOptions): Promise<File[]> =>
  new Promise((resolve) => {
    const input = document.createElement("input");
    input.type = "file";
    input.accept = accept.join(",");
    input.multiple = maxFiles > 1;
    input.hidden = true;
    // Both outcomes end here, so the input leaves the page after a cancelled dialog too.
    const end = (files: File[]) => {
      input.remove();
      resolve(files);
    };
    input.addEventListener("change", () => end([...(input.files ?? [])].slice(0, maxFiles)));
    input.addEventListener("cancel", () => end([]));
    // What closes at a click beside it stays open.
    input.addEventListener("click", (event) => event.stopPropagation());
    // iPhones may forget an input that isn't in the page, and the chosen files with it.
    document.body.append(input);
    input.click();
  });

interface FarmFile {
  handle: string;
  name: string;
  type: string;
  size: number;
}

const address = "/v2.0/files";

const readAnswer = async (response: Response): Promise<FarmFile> => {
  if (!response.ok) throw new Error(`The file server answered ${response.status}`);
  return response.json();
};

const getUrl = (handle: string) => `${address}/${encodeURIComponent(handle)}`;

const uploadFile = async (file: File): Promise<ChosenFile> => {
  // A megabyte counts as 1,000,000 bytes. A file of exactly the limit passes, and a larger one
  // fails before any request.
  if (file.size > LARGEST_FILE * 1e6) {
    throw new Error(`${file.name} is larger than ${LARGEST_FILE} MB`);
  }
  const headers = {
    ...nameSender(),
    "Content-Type": file.type || "application/octet-stream",
    // The server keeps a file once that is sent again.
    ...nameChange(createChangeKey()),
  };
  const query = new URLSearchParams({ name: file.name });
  // The headers are made once, outside the callback, so a repeated call carries the same change
  // key instead of a new one.
  const response = await askUntilAnswered(() => sendFile(`${address}?${query}`, headers, file));
  tellOfRefusal(response);
  const { handle, name, size } = await readAnswer(response);
  return { handle, name, size, url: getUrl(handle) };
};

/** Files on the farm server, for programs without the file service. */
export const farmFiles: FileStorage = {
  getUrl,
  getPreviewUrl: getUrl,
  getMetadata: async (handle) => {
    const { name, type, size } = await readAnswer(await fetch(`${getUrl(handle)}/metadata`));
    return { filepickerId: handle, fileName: name, mimeType: type, size };
  },
  selectFiles: async (options) => {
    const files = await chooseLocalFiles(options);
    if (files.length) options.onUpload?.();
    // Waits for every upload, where Promise.all would reject at the first failure and lose the
    // handles of files already stored.
    const uploads = await Promise.allSettled(files.map(uploadFile));
    const stored = uploads.flatMap((upload) => (upload.status === "fulfilled" ? upload.value : []));
    const failed = uploads.find((upload) => upload.status === "rejected");
    // With two files and one failure, the stored file is returned and onFailure hears the reason.
    // The failure is thrown only when nothing was stored. Of several, the first in the order of
    // the files is told.
    if (failed && !stored.length) throw failed.reason;
    if (failed) options.onFailure?.(failed.reason);
    return stored;
  },
  uploadFile,
};
