import type { ComponentType } from "react";
import { Redirect } from "@/components/ro-ru/feedback";
import { useMarketingAdvisor, usePermissions } from "@/hooks";

/** Lets only those in who may change the farm's fields; others are shown the list. */
export const withFieldAddProtections = <Props extends object>(Component: ComponentType<Props>) => {
  const WithFieldAddProtections = (props: Props) => {
    const { hasPermission } = usePermissions();
    const { isMarketingAdvisor } = useMarketingAdvisor();
    const isAllowed = hasPermission("fields", ["read", "write"]) && !isMarketingAdvisor;
    return isAllowed ? <Component {...props} /> : <Redirect to="fields" />;
  };
  return WithFieldAddProtections;
};
