import type { ReactNode } from "react";
import {
  LoadingWrapper,
  RestrictedAccessBlankslate,
  RestrictedAccessWithHeader,
} from "@/components/ro-ru/feedback";
import { Container } from "@/components/ro-ru/page";
import { useFeatureAndPermissionAccess } from "@/hooks";
import type { RequiredAccess } from "@/hooks/useFeatureAndPermissionAccess";

interface AccessGateProps extends RequiredAccess {
  children: ReactNode;
  /** Where the children are a whole page: its title, which stands above the notice too. */
  title?: string;
}

/** Draws its children for those who may see them, else the notice of restricted access. */
export const AccessGate = ({ children, title, ...required }: AccessGateProps) => {
  const { loadingAccess, showContent, showRestricted } = useFeatureAndPermissionAccess(required);
  if (showRestricted) {
    return title ? <RestrictedAccessWithHeader title={title} /> : <RestrictedAccessBlankslate />;
  }
  if (!loadingAccess) return showContent && children;
  if (!title) return <LoadingWrapper />;
  return (
    <Container>
      <LoadingWrapper />
    </Container>
  );
};
