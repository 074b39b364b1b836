/*
 * Lays out five prices of a contract in two description lists under the date of its price
 * snapshot. The open, high and low come from the snapshot, while the 30-day figures stand on the
 * contract itself. Both lists go through one drawing function, so they share their format and
 * unit. On a phone the two columns become one.
 */
import dayjs from "dayjs";
import type { GetFuturesContractQuery } from "@/collection/graphql/generated";
import { Borders, Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { phone } from "@/components/ro-ru/styles/mediaQueries";
import { CommodityYieldUnit } from "@/components/units";
import { dollarFormat } from "@/lib/format";

/**
 * The query may answer with no contract. This type rules that out, so whoever passes a contract on
 * has to settle that case first.
 */
export type FuturesContract = NonNullable<GetFuturesContractQuery["contract"]>;

const styles = kitStyleSheet.create({
  columns: {
    alignItems: "start",
    columnGap: Spacing.xxxlarge,
    display: "grid",
    gridTemplateColumns: "repeat(2, minmax(0, 1fr))",
    [phone]: { gridTemplateColumns: "minmax(0, 1fr)" },
  },
  column: { margin: 0 },
  figure: {
    borderBottom: Borders.regular,
    display: "flex",
    justifyContent: "space-between",
    padding: `${Spacing.small} 0`,
  },
  title: { fontWeight: Typography.weights.medium },
  value: { fontWeight: Typography.weights.bold, margin: 0 },
});

/** The figures of a futures contract's latest trading day, and of the last month. */
export const ContractStats = ({ contract }: { contract: FuturesContract }) => {
  const { commodity, high30Day, low30Day, priceSnapshot } = contract;
  const { high, low, open, priceTimestamp } = priceSnapshot;
  const { css } = kitStyleSheet;

  // The keys serve as titles and as React keys, so a title can stand once in a column. The figures
  // appear in the order they are written, as none of the titles is a plain whole number, which an
  // object would move to the front.
  const drawColumn = (figures: Record<string, number>) => (
    <dl className={css(styles.column)}>
      {Object.entries(figures).map(([title, amount]) => (
        <div key={title} className={css(styles.figure)}>
          <dt className={css(styles.title)}>{title}</dt>
          <dd className={css(styles.value)}>
            <CommodityYieldUnit amount={dollarFormat(amount)} commodity={commodity} per="unit" />
          </dd>
        </div>
      ))}
    </dl>
  );
  return (
    <section>
      <h3>Stats for {dayjs(priceTimestamp).format("MMM DD, YYYY")}</h3>
      <div className={css(styles.columns)}>
        {drawColumn({ Open: open, High: high, Low: low })}
        {drawColumn({ "30-day high": high30Day, "30-day low": low30Day })}
      </div>
    </section>
  );
};
