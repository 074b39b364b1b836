export { DarkSkyLogo } from "./DarkSkyLogo";
export { Logo } from "./Logo";
export { PlatformLogo } from "./PlatformLogo";
export { WeatherKitLogo } from "./WeatherKitLogo";
