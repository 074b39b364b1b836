import type { PickerFileMetadata } from "filestack-js";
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
    selectFiles: async (options) => {
      const client = await openClient();
      return new Promise((resolve, reject) => {
        client
          .picker({
            ...options,
            onUploadDone: ({ filesUploaded }) => resolve(filesUploaded.map(toChosenFile)),
            onCancel: () => resolve([]),
          })
          .open()
          .catch(reject);
      });
    },
    uploadFile: async (file) => {
      const client = await openClient();
      const { handle, filename, size, url, key } = await client.upload(file);
      return { handle, name: filename, size, url, s3Id: key };
    },
  };
};
