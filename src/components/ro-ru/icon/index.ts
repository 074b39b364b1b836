export { ColorSpinner, InputLoader, Loader } from "../loading";
export { DarkSkyLogo, Logo, PlatformLogo, WeatherKitLogo } from "../logo";
export { CloseX, type CloseXProps } from "./CloseX";
export { Icon, type IconProps } from "./Icon";
export { IconContainer, type IconContainerProps } from "./IconContainer";
export { IconManifest, type IconName } from "./IconManifest";
