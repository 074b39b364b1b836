/*
 * Lists rain or heat in a sortable table, by weeks at first or by days when the user switches.
 * Weekly sums come from getWeeklySums and daily rows from listDays, and both are brought into the
 * same shape of amount, date and total, so one set of columns serves both. Titles and number
 * formats come from aspectTexts for the given type.
 */
import { useMemo, useState } from "react";
import type { DailyRow, WeatherAspect } from "@/components/field/weather";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { SegmentedControl } from "@/components/ro-ru/picker";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { phone } from "@/components/ro-ru/styles/mediaQueries";
import { DataTable as SortableTable } from "@/components/ro-ru/table";
import { formatDay } from "@/lib/format";
import { aspectTexts } from "./aspectTexts";
import { getWeeklySums } from "./getWeeklySums";

interface DataTableProps {
  daily: readonly DailyRow[];
  type: WeatherAspect;
}

const periods = [
  { label: "Weekly", optionValue: "weekly" },
  { label: "Daily", optionValue: "daily" },
] as const;

const styles = kitStyleSheet.create({
  head: {
    alignItems: "center",
    display: "flex",
    justifyContent: "space-between",
    margin: `${Spacing.xxlarge} 0 ${Spacing.regular}`,
    [phone]: { alignItems: "flex-start", flexDirection: "column", gap: Spacing.small },
  },
  title: { fontSize: Typography.sizes.xl, margin: 0 },
  // Three columns fit on a phone when their titles may wrap.
  column: { whiteSpace: "normal" },
});

/** The days on which anything fell or grew, the newest first. */
const listDays = (daily: readonly DailyRow[]) =>
  daily
    .filter(({ amount }) => amount > 0)
    .map(({ amount, date, total }) => ({ amount, date, total }))
    .reverse();

/** Rain or heat by weeks or days, with the total of the year so far. */
export const DataTable = ({ daily, type }: DataTableProps) => {
  const [period, setPeriod] = useState<"daily" | "weekly">("weekly");
  // Computed in the daily view too, because the check below relies on it. As a hook, it must also
  // stand before that return.
  const weeks = useMemo(() => getWeeklySums(daily), [daily]);
  // Without weeks the heading and the switch are left out as well, not just the rows.
  if (!weeks.length) return null;

  const { formatAmount, tableTitle } = aspectTexts[type];
  // The weekly fields are renamed to match the daily ones. In the daily view, amounts of 5, 0 and
  // 2 on three days give two rows, 2 and then 5. The dry day is dropped, yet each total is kept as
  // it came, so it is still the running sum. The filter makes a new list, so reversing it leaves
  // the caller's readings in their order.
  const rows =
    period === "weekly"
      ? weeks.map(({ date, weekly, ytd }) => ({ amount: weekly, date, total: ytd }))
      : listDays(daily);
  const { css } = kitStyleSheet;
  return (
    <>
      <div className={css(styles.head)}>
        <h2 className={css(styles.title)}>{tableTitle}</h2>
        <SegmentedControl onChange={setPeriod} options={periods} value={period} />
      </div>
      <SortableTable
        columns={[
          {
            heading: period === "weekly" ? "Week of" : "Date",
            // Formatted only for display. The row keeps the plain date, which is also its key and
            // so must occur once in the list.
            draw: ({ date }) => formatDay(date),
          },
          {
            heading: tableTitle,
            draw: ({ amount }) => formatAmount(amount),
            style: styles.column,
            type: "number",
          },
          {
            heading: "Year-to-date",
            draw: ({ total }) => formatAmount(total),
            style: styles.column,
            type: "number",
          },
        ]}
        getKey={({ date }) => date}
        values={rows}
      />
    </>
  );
};
