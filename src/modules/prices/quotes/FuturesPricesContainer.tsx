/*
 * Holds the id of the chosen commodity and hands it to the strip, the summary, the history and the
 * table. The strip changes it, and the rest follows in the next render. The strip makes its own
 * request without contracts, so it need not wait for the full one made here.
 */
import dayjs from "dayjs";
import { useEffect, useState } from "react";
import { useCommodityQuotes } from "@/collection/graphql/prices";
import { UIColors } from "@/components/ro-ru/colors";
import { Spacing } from "@/components/ro-ru/constants";
import { LoadingFailure } from "@/components/ro-ru/feedback";
import { Stack } from "@/components/ro-ru/page";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { CORN } from "@/lib/constants";
import { MARKETING_COMMODITY_PRICES_VIEW } from "@/lib/metrics";
import { CommodityContractSummary } from "../contract/CommodityContractSummary";
import { CommodityHistory } from "./CommodityHistory";
import { CommodityStrip } from "./CommodityStrip";
import { ContractsByCommodity } from "./ContractsByCommodity";

const { age } = kitStyleSheet.create({
  age: { color: UIColors.quiet, marginTop: Spacing.xxsmall, minHeight: "1.5em" },
});

/** What the exchanges pay: all crops in short, and one of them in full. */
export const FuturesPricesContainer = () => {
  // Also the key of the history below, so a new choice mounts a fresh one and does not update the
  // old.
  const [commodityId, setCommodityId] = useState(CORN);
  const { data, hasFailed, lastUpdated, readAgain } = useCommodityQuotes();
  // Runs on mount and not on a change of commodity. It stands above the early return because hooks
  // must run in the same order in every render.
  useEffect(() => {
    MARKETING_COMMODITY_PRICES_VIEW.track();
  }, []);

  if (hasFailed) {
    return <LoadingFailure onRetry={readAgain} title="The prices could not be loaded" />;
  }
  // Undefined until the data is there, or if no quote has this id. Summary and table are then left
  // out, while strip and history still show.
  const quote = data?.commodityQuotes.find(({ commodity }) => commodity.id === commodityId);
  return (
    <Stack space={Spacing.large}>
      <CommodityStrip
        onCommodityChange={({ id }) => setCommodityId(id)}
        selectedCommodityId={commodityId}
      />
      {quote && (
        <div>
          <CommodityContractSummary
            commodityName={quote.commodity.name}
            priceSnapshot={quote.priceSnapshot}
          />
          <div className={kitStyleSheet.css(age)}>
            {lastUpdated && `Last updated at ${dayjs(lastUpdated).format("h:mma")}`}
          </div>
        </div>
      )}
      <CommodityHistory key={commodityId} commodityId={commodityId} />
      {quote?.contracts && (
        <ContractsByCommodity commodity={quote.commodity} contracts={quote.contracts} />
      )}
    </Stack>
  );
};
