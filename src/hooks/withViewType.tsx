import type { ComponentType } from "react";
import { useViewType, type ViewType } from "./useViewType";

/** Gives a component that can't call hooks the view type as `viewType`. */
export const withViewType = <Props extends { viewType?: ViewType }>(
  Component: ComponentType<Props>,
) => {
  const WithViewType = (props: Omit<Props, "viewType">) => {
    const viewType = useViewType();
    return <Component {...(props as Props)} viewType={viewType} />;
  };
  return WithViewType;
};
