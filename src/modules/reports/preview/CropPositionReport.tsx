/*
 * Shows the position of one crop in one year: a heading with its badge, a row of key figures, and
 * two tables for production and contracts. The figures and cells are texts ready to show, so
 * nothing is computed here. The tables are drawn by `TabularReport`, which puts a general notice
 * in place of a table without rows; contracts get a note of their own instead.
 */
import { UIColors } from "@/components/ro-ru/colors";
import { Borders, Spacing, Typography } from "@/components/ro-ru/constants";
import { CropBadge } from "@/components/ro-ru/crop-badge";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import type { CropPositionData } from "./ReportAnswer";
import { TabularReport } from "./TabularReport";

const styles = kitStyleSheet.create({
  header: {
    alignItems: "baseline",
    borderBottom: Borders.regular,
    display: "flex",
    gap: Spacing.small,
    paddingBottom: Spacing.small,
  },
  items: {
    borderBottom: Borders.light,
    display: "flex",
    flexWrap: "wrap",
    gap: Spacing.regular,
    justifyContent: "space-between",
    marginBottom: Spacing.large,
    padding: `${Spacing.regular} 0`,
  },
  itemTitle: {
    color: UIColors.quiet,
    fontSize: Typography.sizes.rg,
    textTransform: "uppercase",
  },
  itemValue: { fontSize: Typography.sizes.xl, fontWeight: Typography.weights.medium },
});

const { css } = kitStyleSheet;

/**
 * Takes one entry of `headers`, spread as its props. The title is also the React key, so no two
 * entries may share one.
 */
const SummaryItem = ({ title, value }: { title: string; value: string }) => (
  <div>
    <div className={css(styles.itemTitle)}>{title}</div>
    <div className={css(styles.itemValue)}>{value}</div>
  </div>
);

/** How much of a crop is sold, with its contracts. */
export const CropPositionReport = ({ data }: { data: CropPositionData }) => {
  const { commodity, contracts, headers, production_summary: production, year } = data;
  const title = `${year} ${commodity.name}`;
  // The table titles stand after the spread, so they replace any that the server sends.
  return (
    <>
      <div className={css(styles.header)}>
        <CropBadge abbr={commodity.abbr} color={commodity.color} />
        <h2>{title}</h2>
      </div>
      <div className={css(styles.items)}>
        {headers.map((item) => (
          <SummaryItem key={item.title} {...item} />
        ))}
      </div>
      <TabularReport {...production} title="Production & Revenue Summary" />
      {contracts.rows.length ? (
        <TabularReport {...contracts} title="Contracts" />
      ) : (
        <p>There is no contract data for {title}.</p>
      )}
    </>
  );
};
