import type { ReactNode } from "react";
import { FullPageOverlay } from "@/components/copy";
import { Spacing } from "@/components/ro-ru/constants";
import { RestrictedAccessBlankslate } from "@/components/ro-ru/feedback";
import { Stack } from "@/components/ro-ru/page";
import { usePermissions } from "@/hooks";

interface EnrollmentPageProps {
  children: ReactNode;
  onCancel: () => void;
}

/**
 * The whole window, as a partner's programme fills it. Who joins one speaks for the farm, and corrects
 * its record on the way.
 */
export const EnrollmentPage = ({ children, onCancel }: EnrollmentPageProps) => {
  const { canWrite } = usePermissions();
  return (
    <FullPageOverlay m="0 auto" maxWidth={900} onCancel={onCancel}>
      {canWrite("zuvu_info") ? (
        <Stack space={Spacing.xxlarge}>{children}</Stack>
      ) : (
        <RestrictedAccessBlankslate />
      )}
    </FullPageOverlay>
  );
};
