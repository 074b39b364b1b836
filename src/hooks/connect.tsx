import type { ComponentType } from "react";

/**
 * Makes a wrapper out of a hook, for components that can't call hooks themselves. The wrapped component
 * gets its own properties and what the hook returns; the hook may read the component's properties.
 */
export const connect =
  <Read extends object, Given extends object>(useGiven: (props: Read) => Given) =>
  <Props extends Read>(Component: ComponentType<Props & Given>) => {
    const Connected = (props: Props) => <Component {...props} {...useGiven(props)} />;
    return Connected;
  };
