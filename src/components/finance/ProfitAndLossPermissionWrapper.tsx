import type { ReactNode } from "react";
import { AccessGate } from "@/components/access";
import { Button } from "@/components/ro-ru/button";
import { Spacing } from "@/components/ro-ru/constants";
import { Cluster, Container, Header } from "@/components/ro-ru/page";
import { CropYearPicker } from "@/components/ro-ru/picker";
import { useFeatureAndPermissionAccess, usePermissions } from "@/hooks";

interface ProfitAndLossPermissionWrapperProps {
  screenName: string;
  /** Stands in the header before the crop year, for those who may add something. */
  pageButton?: { action: () => void; buttonText: string };
  children: ReactNode;
}

const access = { featureName: "profit_and_loss", permissionName: "profit_and_loss" } as const;

/** The frame of every page about the farm's money, for those who may see it. */
export const ProfitAndLossPermissionWrapper = ({
  children,
  pageButton,
  screenName,
}: ProfitAndLossPermissionWrapperProps) => {
  const { showContent } = useFeatureAndPermissionAccess(access);
  const { canWrite } = usePermissions();
  return (
    <Container>
      <Header title={screenName}>
        {showContent && (
          <Cluster space={Spacing.small}>
            {pageButton && canWrite("profit_and_loss") && (
              <Button color="primary" onClick={pageButton.action}>
                {pageButton.buttonText}
              </Button>
            )}
            <CropYearPicker />
          </Cluster>
        )}
      </Header>
      <AccessGate {...access}>{children}</AccessGate>
    </Container>
  );
};
