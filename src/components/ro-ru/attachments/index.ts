export { FileAttachmentsAdapter } from "./FileAttachmentsAdapter";
export { ImageCarousel } from "./ImageCarousel";
export { InlineFilePicker } from "./InlineFilePicker";
export type { UploadResult } from "./pickerOptions";
