export { BaseElement, type BaseElementProps } from "./BaseElement";
export { ConfigProvider, type KitConfig, useConfig } from "./ConfigProvider";
export { MediaAware } from "./MediaAware";
export { theme } from "./theme";
