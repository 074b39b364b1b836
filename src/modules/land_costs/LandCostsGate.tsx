/*
 * Puts a permission check in front of its children: someone without access gets the restricted
 * page, and others see a loading state until access is settled. The children mount after that, so
 * requests made by their hooks don't start earlier.
 */
import type { ReactNode } from "react";
import { LoadingWrapper, RestrictedAccessWithHeader } from "@/components/ro-ru/feedback";
import { useFeatureAndPermissionAccess } from "@/hooks";

/** Shows the agreements to those who may read them. */
export const LandCostsGate = ({ children }: { children: ReactNode }) => {
  const { loadingAccess, showRestricted } = useFeatureAndPermissionAccess({
    permissionName: "agreements",
  });
  if (showRestricted) return <RestrictedAccessWithHeader title="Land Costs" />;
  return loadingAccess ? <LoadingWrapper /> : children;
};
