import { type ComponentType, type LazyExoticComponent, lazy } from "react";

/**
 * A screen that loads when it is shown. One that could not be loaded is fetched anew the next time;
 * React's `lazy` alone would never try again.
 */
export const loadScreen = <Props extends object>(load: () => Promise<ComponentType<Props>>) => {
  let screen: LazyExoticComponent<ComponentType<Props>> | undefined;

  const fetchScreen = async () => {
    try {
      return { default: await load() };
    } catch (error) {
      screen = undefined;
      throw error;
    }
  };

  return () => {
    screen ??= lazy(fetchScreen);
    return screen;
  };
};
