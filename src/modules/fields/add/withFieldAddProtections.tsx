import { type ComponentType, useEffect } from "react";
import { useMarketingAdvisor, usePermissions } from "@/hooks";
import { History } from "@/lib/history";

/** Lets only those in who may change the farm's fields; others are shown the list. */
export const withFieldAddProtections = <Props extends object>(Component: ComponentType<Props>) => {
  const WithFieldAddProtections = (props: Props) => {
    const { hasPermission } = usePermissions();
    const { isMarketingAdvisor } = useMarketingAdvisor();
    const isAllowed = hasPermission("fields", ["read", "write"]) && !isMarketingAdvisor;

    useEffect(() => {
      if (!isAllowed) History.navigate("fields", { replace: true, trigger: true });
    }, [isAllowed]);

    return isAllowed && <Component {...props} />;
  };
  return WithFieldAddProtections;
};
