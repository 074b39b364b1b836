export { Logo } from "@/components/ro-ru/logo";
export { CloseX } from "./CloseX";
export { Icon } from "./Icon";
export { IconContainer } from "./IconContainer";
export { IconManifest, type IconName } from "./IconManifest";
