/*
 * Turns a balance in bushels and the bin's capacity into three figures.
 */
import { PageSummary, ResponsiveFigure } from "@/components/ro-ru/display";
import { formatWhole } from "@/lib/format";
import type { Bin } from "@/model/bin";

/** How full the bin is, in three figures. */
export const BinFigures = ({ balance, bin }: { balance: number; bin: Bin }) => {
  // A bin without a capacity counts as 0 and so has no space available.
  const capacity = Number(bin.get("capacity") ?? 0);
  // Never below zero: 1200 bu in a bin for 1000 leaves 0, not -200.
  const available = Math.max(0, capacity - balance);
  return (
    <PageSummary>
      <ResponsiveFigure value={`${formatWhole(balance)} bu`} label="current balance" />
      <ResponsiveFigure value={`${formatWhole(available)} bu`} label="space available" />
      <ResponsiveFigure value={`${capacity} bu`} label="total capacity" />
    </PageSummary>
  );
};
