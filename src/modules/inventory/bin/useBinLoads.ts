import { max, min } from "lodash-es";
import { useEffect, useRef, useState } from "react";
import { InventoryTransactionsCollection as Loads } from "@/collection/inventory_transactions";
import { BIN_DETAIL_VIEW_FILTER_CHANGE } from "@/lib/metrics/events";
import type { InventoryTransactionModel } from "@/model/inventory_transaction";

interface DateRange {
  startDate: string;
  endDate: string;
}

const moreRows = 5;

/** The bin's loads within a range of days, which starts as all of them and can be changed. */
export const useBinLoads = (node: number) => {
  const [range, setRange] = useState<DateRange>(() => Loads.getDateRange(node));
  /** Ahead of the drawing: many loads may come at once. */
  const latest = useRef(range);
  const all = Loads.getNodeTransactions(node);
  const loads = all.filter((load) => {
    const date = load.get("date") ?? "";
    return date >= range.startDate && date <= range.endDate;
  });

  const changeRange = ({ startDate, endDate }: DateRange) => {
    latest.current = { startDate, endDate };
    setRange(latest.current);
    const dates = { begin_date: startDate, end_date: endDate };
    BIN_DETAIL_VIEW_FILTER_CHANGE.track(dates, { deltas: true });
  };

  /** An emptied field stands for the bin's first or last load. */
  const setStart = (date?: string) =>
    changeRange({
      ...range,
      startDate: date ?? min([Loads.getDateRange(node).startDate, range.endDate]) ?? "",
    });
  const setEnd = (date?: string) =>
    changeRange({
      ...range,
      endDate: date ?? max([Loads.getDateRange(node).endDate, range.startDate]) ?? "",
    });

  const showMore = () => {
    const newest = all.slice(0, loads.length + moreRows).map((load) => load.get("date") ?? "");
    changeRange({ startDate: newest.at(-1) ?? "", endDate: newest[0] ?? "" });
  };

  // A load that was just logged is always in sight.
  useEffect(() => {
    const widen = (load: InventoryTransactionModel) => {
      const { date, destination_id, source_id } = load.attributes;
      if (!date || (source_id !== node && destination_id !== node)) return;
      const { startDate, endDate } = latest.current;
      if (date >= startDate && date <= endDate) return;
      changeRange({
        startDate: min([date, startDate]) ?? date,
        endDate: max([date, endDate]) ?? date,
      });
    };
    Loads.on("add change", widen);
    return () => {
      Loads.off("add change", widen);
    };
  });

  return { hasMore: loads.length < all.length, loads, range, setEnd, setStart, showMore };
};
