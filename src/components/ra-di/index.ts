export { BaseElement, type BaseElementProps } from "./BaseElement";
export { ConfigProvider } from "./ConfigProvider";
export { DatePicker } from "./date-picker/DatePicker";
export { downloadFile } from "./files/downloadFile";
export { fileClient } from "./files/fileClient";
export { MediaAware } from "./MediaAware";
export { theme } from "./theme";
