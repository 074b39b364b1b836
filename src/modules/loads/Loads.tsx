/*
 * Keeps the filters of the load list and the form for a single load, and works out which rows to
 * show. The collection's models pass through the filters into `found`, and `shown` describes the
 * first of them for the table until the user asks for the rest. While the form is open, a load
 * that is added or gets another date loosens the filters and is remembered, so that its row is
 * listed and then scrolled to once the form closes. Choosing a crop or days by hand forgets that
 * load and shortens the list again.
 */
import { max, min } from "lodash-es";
import { useEffect, useMemo, useState } from "react";
import { InventoryTransactionsCollection } from "@/collection/inventory_transactions";
import { DateRange, InventoryTransaction } from "@/components/load";
import { Button } from "@/components/ro-ru/button";
import { Content, ContentMain, ContentSidebar, Stack } from "@/components/ro-ru/page";
import { type FilterState, Sidebar } from "@/components/ui/sidebar";
import { useCollectionChanges, usePermissions } from "@/hooks";
import { readCurrentCropYear } from "@/hooks/cropYear";
import { toLocalDay } from "@/lib/toLocalDay";
import type {
  GetCropByNode,
  InventoryTransactionModel,
  LoadAttributes,
} from "@/model/inventory_transaction";
import { DeliveryTable } from "./DeliveryTable";
import { NoLoads } from "./NoLoads";

/** An empty field limits nothing. */
interface Days {
  startDate?: string;
  endDate?: string;
}

interface Filters extends Days {
  commodity_id: number | null;
}

const collections = [InventoryTransactionsCollection];

const firstRows = 10;

/** All loads, and today, so that the next one to be logged is among them. */
const getWholeRange = (): Days => {
  const { startDate, endDate } = InventoryTransactionsCollection.getDateRange();
  // lodash skips undefined, so an empty collection still gives a range that ends today. A load
  // dated ahead of today keeps its later day as the end.
  return { startDate, endDate: max([endDate, toLocalDay(new Date())]) };
};

const passes =
  ({ commodity_id, startDate, endDate }: Filters) =>
  (load: InventoryTransactionModel) => {
    // Days are compared as text. A load without a date counts as empty text, which sorts before
    // any day: it fails every start date and passes every end date.
    const date = load.get("date") ?? "";
    return (
      (!commodity_id || Number(load.get("commodity_id")) === commodity_id) &&
      (!startDate || date >= startDate) &&
      (!endDate || date <= endDate)
    );
  };

/** The days until they hold another one as well. */
const widen = ({ startDate, endDate }: Days, day: string): Days => ({
  startDate: startDate && min([startDate, day]),
  endDate: endDate && max([endDate, day]),
});

/** The loads of the chosen days and crop, the newest first. */
export const Loads = ({ getCropByInventoryNode }: { getCropByInventoryNode: GetCropByNode }) => {
  const version = useCollectionChanges(collections);
  const [commodityId, setCommodityId] = useState<number | null>(null);
  /** Until the user chooses some, all days are shown. */
  const [chosenDays, setChosenDays] = useState<Days>();
  // Worked out on each render and not stored, so the range follows the collection until the user
  // chooses days.
  const { startDate, endDate } = chosenDays ?? getWholeRange();
  const [isWhole, setWhole] = useState(false);
  // The function is passed and not called, so React reads the year once and keeps it while the
  // page is open.
  const [year] = useState(readCurrentCropYear);
  // Null keeps the form closed, an empty object opens it for a new load, and stored attributes
  // open it for that load.
  const [openLoad, setOpenLoad] = useState<Partial<LoadAttributes> | null>(null);
  const [logged, setLogged] = useState<InventoryTransactionModel>();

  // biome-ignore lint/correctness/useExhaustiveDependencies: the collection has changed
  const found = useMemo(() => {
    const isFound = passes({ commodity_id: commodityId, endDate, startDate });
    return InventoryTransactionsCollection.models.filter(isFound);
  }, [commodityId, endDate, startDate, version]);
  // Years of loads would take a while to describe.
  const shown = useMemo(() => {
    // The list reaches at least as far as the logged load: at index 24 of `found`, 25 rows are
    // shown instead of 10. If the filters leave it out, `indexOf` gives -1, which becomes 0, and
    // ten rows remain.
    const rows = Math.max(firstRows, logged ? found.indexOf(logged) + 1 : 0);
    const loads = isWhole ? found : found.slice(0, rows);
    return InventoryTransactionsCollection.getDeliveries(getCropByInventoryNode, loads);
  }, [found, getCropByInventoryNode, isWhole, logged]);

  const startAgain = () => {
    setWhole(false);
    setLogged(undefined);
  };
  const chooseDays = (changes: Days) => {
    // Both ends are stored together, so the first change to one of them also fixes the other at
    // the day now shown.
    setChosenDays({ startDate, endDate, ...changes });
    startAgain();
  };
  const isLogging = openLoad !== null;
  // Who doesn't find the load that he has just logged would log it again.
  useEffect(() => {
    // Loads that come in while no form is open leave the user's filters alone.
    if (!isLogging) return;
    const show = (load: InventoryTransactionModel) => {
      const day = load.get("date");
      // Days that were never chosen stay undefined, since the whole range takes in the new load
      // anyway. Chosen days from 2001-05-01 to 2001-06-01 and a load of 2001-04-09 become
      // 2001-04-09 to 2001-06-01, and an emptied field stays empty.
      if (day) setChosenDays((days) => days && widen(days, day));
      const crop = Number(load.get("commodity_id"));
      // Another crop gives way to all crops, not to the crop of the load, so the rows that were
      // listed before stay in view.
      setCommodityId((chosen) => (chosen === crop ? chosen : null));
      setLogged(load);
    };
    InventoryTransactionsCollection.on("add change:date", show);
    return () => {
      // `off` needs the very function that `on` was given, or each opening of the form would leave
      // a listener behind.
      InventoryTransactionsCollection.off("add change:date", show);
    };
  }, [isLogging]);

  const mayLog = usePermissions().canWrite("scale_tickets");
  const logLoad = () => setOpenLoad({});
  // An id that the collection doesn't hold gives null, so the form stays closed.
  const openStored = (id: number) =>
    setOpenLoad(InventoryTransactionsCollection.get(id)?.attributes ?? null);

  return (
    <>
      <Content>
        <ContentSidebar>
          <Stack space="1.5rem">
            {mayLog && (
              <Button color="primary" display="block" onClick={logLoad}>
                Log Load
              </Button>
            )}
            <Sidebar
              filterState={{ commodity_id: commodityId }}
              onChange={({ commodity_id }: FilterState) => {
                setCommodityId(commodity_id ?? null);
                startAgain();
              }}
              year={year}
            />
          </Stack>
        </ContentSidebar>
        <ContentMain>
          <Stack space="1.5rem">
            <DateRange
              endDate={endDate}
              onEndChange={(day) => chooseDays({ endDate: day })}
              onStartChange={(day) => chooseDays({ startDate: day })}
              startDate={startDate}
            />
            {found.length > 0 ? (
              <DeliveryTable
                loads={shown}
                onRowClick={openStored}
                pointedId={isLogging ? undefined : logged?.get("id")}
              />
            ) : (
              <NoLoads onLog={mayLog ? logLoad : undefined} />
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
