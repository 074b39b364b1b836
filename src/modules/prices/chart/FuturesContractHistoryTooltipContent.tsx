/*
 * Fills the tooltip of both price charts with the date and the figures of one day. PriceChart
 * looks up the record and passes it in together with the kind of chart. Either kind shows a price
 * and its change; candles add two rows with open, high, close and low.
 */
import dayjs from "dayjs";
import type { ReactNode } from "react";
import { Cell, CellRow, RedGreenText } from "@/components/marketing";
import { UIColors } from "@/components/ro-ru/colors";
import { Borders, Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { dollarFormat } from "@/lib/format";
import type { PriceRecord } from "./PriceRecord";
import type { ChartView } from "./useChartChoices";

interface FuturesContractHistoryTooltipContentProps {
  /**
   * Decides on the two extra rows and on the label of the first figure.
   */
  contentType: ChartView;
  /** The day under the pointer. */
  record?: PriceRecord;
}

const styles = kitStyleSheet.create({
  tip: {
    backgroundColor: "rgba(255, 255, 255, 0.95)",
    border: Borders.regular,
    borderRadius: 5,
    boxShadow: `0 2px 4px ${UIColors.shadowOne}`,
    minWidth: "11rem",
    padding: Spacing.small,
  },
  title: {
    borderBottom: Borders.regular,
    marginBottom: Spacing.xsmall,
    paddingBottom: Spacing.xsmall,
  },
  row: { alignItems: "start", gap: Spacing.regular },
  label: { color: UIColors.quiet, fontSize: Typography.sizes.sm, lineHeight: 1.4 },
  value: { fontSize: Typography.sizes.lg, fontWeight: Typography.weights.medium, lineHeight: 1.4 },
});

/**
 * Returns a fragment without an element of its own, so the label and the value become direct
 * children of the Cell around them.
 */
const Figure = ({ children, label }: { children: ReactNode; label: string }) => {
  const { css } = kitStyleSheet;
  return (
    <>
      <div className={css(styles.label)}>{label}</div>
      <div className={css(styles.value)}>{children}</div>
    </>
  );
};

/** The figures of the day under the pointer. */
export const FuturesContractHistoryTooltipContent = ({
  contentType,
  record,
}: FuturesContractHistoryTooltipContentProps) => {
  // PriceChart passes no record while the tooltip is inactive or when no day matches its label.
  // Everything below can then rely on a day to put in the title.
  if (!record?.priceTimestamp) return null;
  const { close, high, low, netChange, open, priceTimestamp } = record;
  const { css } = kitStyleSheet;
  // With candles the close appears twice, as "Last price" at the top and as "Close" beside the
  // low. With a line it appears once, as "Close".
  const isCandlestick = contentType === "candlestick";
  const row = css(styles.row);
  // A high or low that is missing or zero is left out with its label. The Cell around it stays, so
  // the row keeps its two halves and the figure on the left its place.
  return (
    <div className={css(styles.tip)}>
      <div className={css(styles.title)}>{dayjs(priceTimestamp).format("MMMM DD, YYYY")}</div>
      <CellRow className={row}>
        <Cell>
          <Figure label={isCandlestick ? "Last price" : "Close"}>{dollarFormat(close)}</Figure>
        </Cell>
        <Cell right>
          <Figure label="Change">
            <RedGreenText value={netChange}>{dollarFormat(netChange)}</RedGreenText>
          </Figure>
        </Cell>
      </CellRow>
      {isCandlestick && (
        <>
          <CellRow className={row}>
            <Cell>
              <Figure label="Open">{dollarFormat(open)}</Figure>
            </Cell>
            <Cell right>{high ? <Figure label="High">{dollarFormat(high)}</Figure> : null}</Cell>
          </CellRow>
          <CellRow className={row}>
            <Cell>
              <Figure label="Close">{dollarFormat(close)}</Figure>
            </Cell>
            <Cell right>{low ? <Figure label="Low">{dollarFormat(low)}</Figure> : null}</Cell>
          </CellRow>
        </>
      )}
    </div>
  );
};
