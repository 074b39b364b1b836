/*
 * Reads the profit and loss of the selected crop year and hands it to the dashboard, or invites
 * the user to create crops when the answer holds no data. The query sits in an inner component, so
 * it does not run unless the permission wrapper renders its children.
 */
import { useProfitAndLoss } from "@/collection/graphql/profit_and_loss";
import { ProfitAndLossPermissionWrapper, ResponsiveBlankSlate } from "@/components/finance";
import { ReadingView } from "@/components/ro-ru/feedback";
import { useCurrentCropYear } from "@/hooks/cropYear";
import { ZuvuDashboard } from "./ZuvuDashboard";

const ProfitAndLoss = () => {
  const [cropYear] = useCurrentCropYear();
  // Missing data inside a finished answer is an ordinary state here, which is why it gets an
  // invitation.
  return (
    <ReadingView of={useProfitAndLoss(cropYear)} subject="Your profit and loss">
      {({ profitAndLossData: data }) =>
        data ? (
          <ZuvuDashboard data={data} />
        ) : (
          <ResponsiveBlankSlate
            copy="Once you create your crops, you will see a detailed summary of your expenses, revenue, and profit / loss."
            header="Get started by creating crops, logging activities, and logging contracts"
          />
        )
      }
    </ReadingView>
  );
};

/** What each crop of the chosen year has cost and earned. */
export const ProfitAndLossPage = ({ screenName }: { screenName: string }) => (
  <ProfitAndLossPermissionWrapper screenName={screenName}>
    <ProfitAndLoss />
  </ProfitAndLossPermissionWrapper>
);
