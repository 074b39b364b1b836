import type { ReactNode } from "react";
import {
  LoadingWrapper,
  RestrictedAccessBlankslate,
  RestrictedAccessWithHeader,
} from "@/components/ro-ru/feedback";
import { Container, Header } from "@/components/ro-ru/page";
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
  if (showContent) return children;
  const placeholder = loadingAccess && <LoadingWrapper />;
  if (!title) return placeholder;
  return (
    <Container>
      {/* The header also holds the way out of a page that the farm doesn't have. */}
      {!loadingAccess && <Header title={title} />}
      {placeholder}
    </Container>
  );
};
