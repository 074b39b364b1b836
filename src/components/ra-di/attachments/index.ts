export type { AttachedFile, ShownFile } from "./AttachedFile";
export { FileAttachments, type FileAttachmentsProps } from "./FileAttachments";
