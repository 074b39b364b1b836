/*
 * Maps the file service's client onto the FileStorage methods. Calls that need the client make one
 * through openClient, while the two address methods build their text at once, without loading
 * anything. The service's field names are turned into ours on the way out, such as key into s3Id.
 */
import type { PickerFileMetadata } from "filestack-js";
import { openPicker } from "./openPicker";
import type { ChosenFile, FileStorage } from "./types";

const toChosenFile = ({ handle, filename, size, url, key }: PickerFileMetadata): ChosenFile => ({
  handle,
  name: filename,
  size,
  url,
  s3Id: key,
});

/** Files on the file service. Its package loads with the first use that needs it. */
export const filestackFiles = (apiKey: string): FileStorage => {
  // The module system keeps the loaded package, so later calls only repeat init.
  const openClient = async () => {
    const { init } = await import("filestack-js");
    return init(apiKey);
  };
  const getUrl = (handle: string) =>
    `https://www.filestackapi.com/api/file/${encodeURIComponent(handle)}`;

  return {
    getUrl,
    getPreviewUrl: (handle) =>
      `https://cdn.filestackcontent.com/preview/${encodeURIComponent(handle)}`,
    getMetadata: async (handle) => {
      const client = await openClient();
      const { filename, mimetype, size } = await client.metadata(handle);
      return { filepickerId: handle, fileName: filename, mimeType: mimetype, size };
    },
    selectFiles: async ({ accept, fromSources, maxFiles, onFailure, onUpload }) => {
      const client = await openClient();
      // The picker reports through callbacks, so they settle this promise: cancelling gives an
      // empty list, and a failure to open rejects through the catch below.
      return new Promise((resolve, reject) => {
        openPicker(client, {
          // The service refuses an empty list, and any option that it doesn't know.
          accept: accept?.length ? accept : undefined,
          fromSources,
          maxFiles,
          onCancel: () => resolve([]),
          onUploadDone: ({ filesFailed, filesUploaded }) => {
            const failure = new Error("The file service could not store each file");
            // Rejects only when no file at all was stored; the return keeps onFailure from being
            // called as well.
            if (filesFailed.length && !filesUploaded.length) return reject(failure);
            if (filesFailed.length) onFailure?.(failure);
            resolve(filesUploaded.map(toChosenFile));
          },
          onUploadStarted: onUpload,
        }).catch(reject);
      });
    },
    uploadFile: async (file) => {
      const client = await openClient();
      const { handle, filename, size, url, key } = await client.upload(file);
      return { handle, name: filename, size, url, s3Id: key };
    },
  };
};
