export { ColorSpinner, InputLoader, Loader } from "@/components/ro-ru/loading";
export { DarkSkyLogo, Logo, PlatformLogo, WeatherKitLogo } from "@/components/ro-ru/logo";
export { CloseX, type CloseXProps } from "./CloseX";
export { Icon, type IconProps } from "./Icon";
export { IconContainer, type IconContainerProps } from "./IconContainer";
export { IconManifest, type IconName } from "./IconManifest";
