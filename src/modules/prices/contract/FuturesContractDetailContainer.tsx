/*
 * Reads one futures contract by its symbol and draws its page once the record is there. The
 * container leaves loading, failure and the missing record to RecordView, so the detail below it
 * can count on a contract. That one reading feeds the summary, the history chart and the stats,
 * whereas the select reads the quotes for itself.
 */
import { useFuturesContract } from "@/collection/graphql/marketing";
import { Spacing } from "@/components/ro-ru/constants";
import { CropBadge } from "@/components/ro-ru/crop-badge";
import { RecordView } from "@/components/ro-ru/feedback";
import { Stack } from "@/components/ro-ru/page";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { FuturesContractHistoryChart } from "../chart/FuturesContractHistoryChart";
import { CommodityContractSummary } from "./CommodityContractSummary";
import { ContractSelect } from "./ContractSelect";
import { ContractStats, type FuturesContract } from "./ContractStats";

/**
 * The title takes the free width and so pushes the select to the far end; in a narrow header the
 * parts wrap.
 */
const styles = kitStyleSheet.create({
  header: { alignItems: "center", display: "flex", flexWrap: "wrap", gap: Spacing.regular },
  title: { flex: 1, margin: 0 },
});

/**
 * The select draws nothing for a symbol that is missing from the quotes, so the header must also
 * work with just the badge and the title.
 */
const ContractDetail = ({ contract }: { contract: FuturesContract }) => {
  const { commodity, history, priceSnapshot, shortName, symbol } = contract;
  const { css } = kitStyleSheet;
  return (
    <Stack space={Spacing.large}>
      <div className={css(styles.header)}>
        <CropBadge abbr={commodity.abbr} color={commodity.color} />
        <h2 className={css(styles.title)}>{commodity.name} Futures</h2>
        <ContractSelect symbol={symbol} />
      </div>
      <CommodityContractSummary commodityName={shortName} priceSnapshot={priceSnapshot} />
      <FuturesContractHistoryChart history={history} />
      <ContractStats contract={contract} />
    </Stack>
  );
};

/** The page of one futures contract: its price now and in the past. */
export const FuturesContractDetailContainer = ({ symbol }: { symbol: string }) => (
  <RecordView
    list="prices"
    notice="The requested contract was not found."
    of={useFuturesContract({ symbol })}
    subject="The contract"
  >
    {({ contract }) => <ContractDetail contract={contract} />}
  </RecordView>
);
