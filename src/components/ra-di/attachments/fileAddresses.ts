/*
 * Derives a file's identity and addresses, preferring the file service's handle and falling back
 * to the plain url, then to an empty string.
 */
import { fileClient } from "../files/fileClient";
import type { AttachedFile, ShownFile } from "./AttachedFile";

/** Some pictures have an address and no handle. */
export const getFileId = ({ filepickerId, url }: AttachedFile): string => filepickerId || url || "";

/**
 * The 80 pixels are twice the 2.5rem thumbnail at a 16px root, which keeps it sharp on dense
 * screens.
 */
export const getThumbnailUrl = ({ filepickerId, url }: AttachedFile): string =>
  filepickerId
    ? fileClient.getImagePreviewUrl(filepickerId, { height: 80, quality: 75, width: 80 })
    : url || "";

export const getPageUrl = ({ filepickerId, url }: AttachedFile): string =>
  filepickerId ? fileClient.getPreviewUrl(filepickerId) : url || "";

export const toShownFile = ({ filepickerId, name, url }: AttachedFile): ShownFile => ({
  filepickerId: filepickerId ?? undefined,
  fileName: name ?? "",
  previewUrl: filepickerId ? fileClient.getUrl(filepickerId) : url || "",
});
