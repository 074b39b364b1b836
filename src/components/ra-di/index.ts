export { BaseElement, type BaseElementProps } from "./BaseElement";
export { ConfigProvider, type KitConfig, useConfig } from "./ConfigProvider";
export { fileClient } from "./files/fileClient";
export type { ChosenFile, PreviewSize, SelectOptions, StoredFile } from "./files/types";
export { MediaAware } from "./MediaAware";
export { theme } from "./theme";
