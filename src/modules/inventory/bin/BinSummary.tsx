/*
 * Sums up a bin beside its loads: an icon filled by percentage, up to two large figures and a
 * small table. Balance and commodity come from the caller, while capacity and ownership are read
 * from the bin. Figures that would say nothing are left out and not shown as zero.
 */
import type { CommodityFragment } from "@/collection/graphql/generated";
import { BigStats, BinIcon } from "@/components/bin";
import { Button } from "@/components/ro-ru/button";
import { Cluster, Stack } from "@/components/ro-ru/page";
import { usePermissions } from "@/hooks";
import { addressOf } from "@/lib/addressOf";
import { formatWhole } from "@/lib/format";
import type { Bin } from "@/model/bin";
import { FigureTable } from "../FigureTable";

interface BinSummaryProps {
  /** Counts bushels. */
  balance: number;
  bin: Bin;
  /**
   * Undefined when the bin has no known commodity; icon and figure then go without its colour and
   * name.
   */
  commodity?: CommodityFragment;
}

/** The bin as a picture, what fits in, and whose it is. */
export const BinSummary = ({ balance, bin, commodity }: BinSummaryProps) => {
  const { canWrite } = usePermissions();
  // A missing capacity becomes 0, which drops both the remaining space and the "Total capacity"
  // row.
  const capacity = Number(bin.get("capacity") ?? 0);
  // An empty or overdrawn bin shows no balance. The minimum keeps an overdrawn one from offering
  // more than it holds: with a capacity of 1000 and a balance of -50, 1000 remain, not 1050.
  const stats = [
    ...(balance > 0
      ? [{ value: formatWhole(balance), unit: "bu", description: commodity?.name }]
      : []),
    ...(capacity
      ? [
          {
            value: formatWhole(Math.min(capacity, capacity - balance)),
            unit: "bu",
            description: "space remaining",
          },
        ]
      : []),
  ];
  // Spreading the number 0 adds no keys, so without a capacity only the ownership is left.
  const figures = {
    ...(capacity && { "Total capacity": `${capacity} bu` }),
    Ownership: bin.get("rented") ? "Rented" : "Owned",
  };
  return (
    <Stack space="1.5rem">
      <Cluster align="start" style={{ flexWrap: "wrap" }}>
        <BinIcon color={commodity?.color} percent={bin.getUIPercentage(balance)} size="8rem" />
        <BigStats stats={stats} />
      </Cluster>
      <div>
        <Cluster between>
          <h3>Info</h3>
          {canWrite("storage") && (
            <Button color="primary" href={addressOf.binEditor(String(bin.id))} link>
              edit
            </Button>
          )}
        </Cluster>
        <FigureTable figures={figures} />
      </div>
    </Stack>
  );
};
