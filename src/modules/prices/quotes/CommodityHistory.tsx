import { memo } from "react";
import { useContractHistory } from "@/collection/graphql/marketing";
import { ReadingView } from "@/components/ro-ru/feedback";
import { FuturesContractHistoryChart } from "../chart/FuturesContractHistoryChart";

/** What a commodity has cost for a year, each day in its nearest contract. */
export const CommodityHistory = memo(({ commodityId }: { commodityId: number }) => (
  <ReadingView of={useContractHistory({ commodityId })} subject="The price history">
    {({ contract }) =>
      contract && <FuturesContractHistoryChart history={contract.continuousHistory} />
    }
  </ReadingView>
));
