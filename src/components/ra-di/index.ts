export { BaseElement, type BaseElementProps } from "./BaseElement";
export { ConfigProvider } from "./ConfigProvider";
export { DatePicker } from "./date-picker/DatePicker";
export { fileClient } from "./files/fileClient";
export { openPicker } from "./files/openPicker";
export { useDownload } from "./files/useDownload";
export { MediaAware } from "./MediaAware";
export { theme } from "./theme";
