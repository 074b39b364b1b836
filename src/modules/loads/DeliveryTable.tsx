/*
 * Draws the given loads as rows of a long list and scrolls to the one that is pointed at. A click
 * on a row hands the load's id to the caller, who decides what opens.
 */
import { useEffect, useRef } from "react";
import type { Delivery } from "@/collection/describeDelivery";
import { useCommodities } from "@/collection/graphql/commodities";
import { LongList } from "@/components/ro-ru/long-list";
import { useViewType } from "@/hooks";
import { DeliveryRow } from "./DeliveryRow";

interface DeliveryTableProps {
  loads: readonly Delivery[];
  onRowClick: (loadId: number) => void;
  /** A load that the page scrolls to. */
  pointedId?: number;
}

export const DeliveryTable = ({ loads, onRowClick, pointedId }: DeliveryTableProps) => {
  const { getCommodityById } = useCommodities();
  const isPhone = useViewType() === "mobile";
  const pointed = useRef<HTMLDivElement>(null);
  useEffect(() => {
    // Runs when the id changes and not when the rows do, so the page stays put while someone reads
    // on. An id of 0 counts as none, and nothing scrolls if the row isn't rendered at that moment.
    if (pointedId) pointed.current?.scrollIntoView?.({ block: "nearest" });
  }, [pointedId]);

  return (
    <LongList
      estimatedHeight={isPhone ? 128 : 66}
      getKey={({ id }) => id}
      items={loads}
      kept={pointedId ? [pointedId] : undefined}
    >
      {(load) => (
        // Room for the tabs of phones.
        <div
          ref={load.id === pointedId ? pointed : undefined}
          style={{ scrollMarginBlock: "6rem" }}
        >
          <DeliveryRow
            commodityName={getCommodityById(load.commodity_id)?.name}
            load={load}
            onClick={() => onRowClick(load.id)}
          />
        </div>
      )}
    </LongList>
  );
};
