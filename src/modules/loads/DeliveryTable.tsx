import type { Delivery } from "@/collection/describeDelivery";
import { useCommodities } from "@/collection/graphql/commodities";
import { LongList } from "@/components/ro-ru/long-list";
import { DeliveryRow } from "./DeliveryRow";

interface DeliveryTableProps {
  loads: readonly Delivery[];
  onRowClick: (loadId: number) => void;
}

export const DeliveryTable = ({ loads, onRowClick }: DeliveryTableProps) => {
  const { getCommodityById } = useCommodities();
  return (
    <LongList estimatedHeight={66} getKey={({ id }) => id} items={loads}>
      {(load) => (
        <DeliveryRow
          commodityName={getCommodityById(load.commodity_id)?.name}
          load={load}
          onClick={() => onRowClick(load.id)}
        />
      )}
    </LongList>
  );
};
