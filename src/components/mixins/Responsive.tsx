import { type ComponentType, useSyncExternalStore } from "react";
import "./widthClass.css";

export interface ViewportSize {
  /** The width class of the window: "xs" and "sm" are the narrowest. */
  viewportSize: string;
}

const followWindow = (onResize: () => void) => {
  window.addEventListener("resize", onResize);
  return () => window.removeEventListener("resize", onResize);
};

const readWidthClass = () => getComputedStyle(document.body, "::after").content.replaceAll('"', "");

/** Tells a component which width class the window has. */
export const Responsive = <Props extends object>(
  Component: ComponentType<Props & ViewportSize>,
) => {
  const WithViewportSize = (props: Props) => {
    const viewportSize = useSyncExternalStore(followWindow, readWidthClass);
    return <Component {...props} viewportSize={viewportSize} />;
  };
  WithViewportSize.displayName = `Responsive(${Component.displayName ?? Component.name})`;
  return WithViewportSize;
};
