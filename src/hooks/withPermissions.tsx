import type { ComponentType } from "react";
import { type PermissionUtil, usePermissions } from "./usePermissions";

/** Gives a component that can't call hooks the functions of `usePermissions`. */
export const withPermissions = <Props extends object>(
  Component: ComponentType<Props & PermissionUtil>,
) => {
  const WithPermissions = (props: Props) => <Component {...props} {...usePermissions()} />;
  return WithPermissions;
};
