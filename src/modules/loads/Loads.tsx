import { max } from "lodash-es";
import { useMemo, useState } from "react";
import type { Delivery } from "@/collection/describeDelivery";
import { InventoryTransactionsCollection } from "@/collection/inventory_transactions";
import { DateRange, InventoryTransaction } from "@/components/load";
import { Button } from "@/components/ro-ru/button";
import { Content, ContentMain, ContentSidebar, Stack } from "@/components/ro-ru/page";
import { type FilterState, Sidebar } from "@/components/ui/sidebar";
import { useCollectionChanges } from "@/hooks";
import { readCurrentCropYear } from "@/hooks/cropYear";
import { toLocalDay } from "@/lib/toLocalDay";
import type { GetCropByNode, LoadAttributes } from "@/model/inventory_transaction";
import { DeliveryTable } from "./DeliveryTable";
import { NoLoads } from "./NoLoads";

interface Filters {
  commodity_id?: number | null;
  startDate?: string;
  endDate?: string;
}

const collections = [InventoryTransactionsCollection];

const firstRows = 10;

/** All loads, and today, so that the next one to be logged is among them. */
const getWholeRange = () => {
  const { startDate, endDate } = InventoryTransactionsCollection.getDateRange();
  return { startDate, endDate: max([endDate, toLocalDay(new Date())]) };
};

const passes =
  ({ commodity_id, startDate, endDate }: Filters) =>
  (load: Delivery) =>
    (!commodity_id || load.commodity_id === commodity_id) &&
    (!startDate || load.date >= startDate) &&
    (!endDate || load.date <= endDate);

/** The loads of the chosen days and crop, the newest first. */
export const Loads = ({ getCropByInventoryNode }: { getCropByInventoryNode: GetCropByNode }) => {
  const version = useCollectionChanges(collections);
  const [filters, setFilters] = useState<Filters>(getWholeRange);
  const [isWhole, setWhole] = useState(false);
  const [year] = useState(readCurrentCropYear);
  const [openLoad, setOpenLoad] = useState<Partial<LoadAttributes> | null>(null);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the collection has changed
  const deliveries = useMemo(
    () => InventoryTransactionsCollection.getDeliveries(getCropByInventoryNode),
    [getCropByInventoryNode, version],
  );
  const found = useMemo(() => deliveries.filter(passes(filters)), [deliveries, filters]);
  const shown = isWhole ? found : found.slice(0, firstRows);

  const filter = (changes: Filters) => {
    setFilters((current) => ({ ...current, ...changes }));
    setWhole(false);
  };
  const logLoad = () => setOpenLoad({});
  const openStored = (id: number) =>
    setOpenLoad(InventoryTransactionsCollection.get(id)?.attributes ?? null);

  return (
    <>
      <Content>
        <ContentSidebar>
          <Stack space="1.5rem">
            <Button color="primary" display="block" onClick={logLoad}>
              Log Load
            </Button>
            <Sidebar
              filterState={{ commodity_id: filters.commodity_id ?? null }}
              onChange={({ commodity_id }: FilterState) => filter({ commodity_id })}
              year={year}
            />
          </Stack>
        </ContentSidebar>
        <ContentMain>
          <Stack space="1.5rem">
            <DateRange
              endDate={filters.endDate}
              onEndChange={(endDate) => filter({ endDate })}
              onStartChange={(startDate) => filter({ startDate })}
              startDate={filters.startDate}
            />
            {found.length > 0 ? (
              <DeliveryTable loads={shown} onRowClick={openStored} />
            ) : (
              <NoLoads onLog={logLoad} />
            )}
            {shown.length < found.length && (
              <Button color="primary" link onClick={() => setWhole(true)}>
                Show more...
              </Button>
            )}
          </Stack>
        </ContentMain>
      </Content>
      {openLoad && <InventoryTransaction load={openLoad} onClose={() => setOpenLoad(null)} />}
    </>
  );
};
