import type { ReactNode } from "react";
import { LoadingWrapper, RestrictedAccessBlankslate } from "@/components/ro-ru/feedback";
import { useFeatureAndPermissionAccess } from "@/hooks";
import type { RequiredAccess } from "@/hooks/useFeatureAndPermissionAccess";

interface AccessGateProps extends RequiredAccess {
  children: ReactNode;
}

/** Draws its children for those who may see them, else the notice of restricted access. */
export const AccessGate = ({ children, ...required }: AccessGateProps) => {
  const { loadingAccess, showContent, showRestricted } = useFeatureAndPermissionAccess(required);
  if (showRestricted) return <RestrictedAccessBlankslate />;
  if (loadingAccess) return <LoadingWrapper />;
  return showContent && children;
};
