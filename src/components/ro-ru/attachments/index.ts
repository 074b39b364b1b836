export { FileAttachmentsAdapter } from "./FileAttachmentsAdapter";
export { FilePicture } from "./FilePicture";
export { ImageCarousel } from "./ImageCarousel";
export { InlineFilePicker } from "./InlineFilePicker";
