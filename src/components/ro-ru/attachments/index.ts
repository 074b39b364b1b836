export { FileAttachmentsAdapter } from "./FileAttachmentsAdapter";
export { ImageCarousel } from "./ImageCarousel";
export { InlineFilePicker } from "./InlineFilePicker";
