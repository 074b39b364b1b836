/*
 * Draws the page of one bin: a summary beside its figures, a date range and the loads within it.
 * Balance and commodity are worked out here once from the loads collection and handed to both
 * summaries, while useBinLoads keeps the range and picks the rows. Clicking a row or a log button
 * puts a load into the openLoad state, which opens the load dialog; closing the dialog sets it
 * back to null.
 */
import { useState } from "react";
import type { CommodityFragment } from "@/collection/graphql/generated";
import { InventoryTransactionsCollection as Loads } from "@/collection/inventory_transactions";
import { storageCollections } from "@/collection/primeStorage";
import { DateRange, InventoryTransaction } from "@/components/load";
import { Button } from "@/components/ro-ru/button";
import { BlankSlate } from "@/components/ro-ru/display";
import { Header } from "@/components/ro-ru/header";
import { LongList } from "@/components/ro-ru/long-list";
import { Content, ContentMain, ContentSidebar, Stack } from "@/components/ro-ru/page";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { useCollectionChanges, usePermissions } from "@/hooks";
import { BIN_DETAIL_MODAL_OPEN_LOAD_EDIT } from "@/lib/metrics/events";
import type { Bin } from "@/model/bin";
import type { GetCropByNode, LoadAttributes } from "@/model/inventory_transaction";
import { BinFigures } from "./BinFigures";
import { BinLoadRow } from "./BinLoadRow";
import { BinSummary } from "./BinSummary";
import { useBinLoads } from "./useBinLoads";

export interface BinDetailViewProps {
  bin: Bin;
  /**
   * Takes a missing id, as a load or an empty bin may have no commodity. When it returns
   * undefined, the name, the colour and the bushel size are simply left out.
   */
  getCommodityById: (id?: number | null) => CommodityFragment | undefined;
  getCropByInventoryNode: GetCropByNode;
}

const styles = kitStyleSheet.create({
  heading: {
    alignItems: "center",
    display: "flex",
    flexWrap: "wrap",
    gap: "0.5rem 1rem",
    justifyContent: "space-between",
  },
});

/** What a bin holds, and the loads that came and went. */
export const BinDetailView = ({
  bin,
  getCommodityById,
  getCropByInventoryNode,
}: BinDetailViewProps) => {
  // Bin and loads are read from collections while drawing and aren't React state, so without this
  // a changed load would not by itself redraw the balance.
  useCollectionChanges(storageCollections);
  // Governs both log buttons, the one in the header and the one in the empty list.
  const mayLog = usePermissions().canWrite("scale_tickets");
  // Holds either the attributes of an existing load or the few values a new one starts with; null
  // keeps the dialog closed.
  const [openLoad, setOpenLoad] = useState<Partial<LoadAttributes> | null>(null);
  // A bin without a node gets 0, so the lookups below are still called with a number.
  const node = bin.get("inventory_node_id") ?? 0;
  const { hasMore, loads, range, setEnd, setStart, showMore } = useBinLoads(node);
  const getBushelSize = (id: number) => getCommodityById(id)?.bushelSize;
  // Spread into both BinSummary and BinFigures, so the two can't show different balances.
  const content = {
    balance: Loads.getNodeBalance(node, "bu", false, getBushelSize),
    bin,
    commodity: getCommodityById(Loads.getNodeCommodityId(node, getBushelSize)),
  };
  const { css } = kitStyleSheet;

  // New and existing loads both pass through here, so the event is tracked for either.
  const open = (load: Partial<LoadAttributes>) => {
    BIN_DETAIL_MODAL_OPEN_LOAD_EDIT.track();
    setOpenLoad(load);
  };
  const logLoad = () => {
    // The first load in the list is the newest one, so a new load starts with the crop that moved
    // last. In a bin without loads this is undefined.
    const commodity_id = Loads.getNodeTransactions(node)[0]?.get("commodity_id");
    // Both ends start as this bin, and there is no id, unlike when a row is opened.
    open({ commodity_id, destination_id: node, source_id: node });
  };

  // The list can be empty merely because the range leaves out every load. Then hasMore is true and
  // "Show more..." stays below the message: with 0 of 12 loads in range, it sets the range to the
  // dates of the newest five.
  return (
    <>
      <Header title={bin.get("name")} description={bin.get("group") || undefined}>
        {mayLog && (
          <Button color="primary" onClick={logLoad}>
            Log Load
          </Button>
        )}
      </Header>
      <Content>
        <ContentSidebar>
          <BinSummary {...content} />
        </ContentSidebar>
        <ContentMain>
          <Stack space="1.5rem">
            <BinFigures {...content} />
            <div className={css(styles.heading)}>
              <h2>Transactions</h2>
              <DateRange {...range} isBound onEndChange={setEnd} onStartChange={setStart} />
            </div>
            {loads.length > 0 ? (
              <LongList estimatedHeight={65} getKey={({ cid }) => cid} items={loads}>
                {(load) => (
                  <BinLoadRow
                    commodityName={getCommodityById(load.get("commodity_id"))?.name}
                    getCropByInventoryNode={getCropByInventoryNode}
                    load={load}
                    node={node}
                    onClick={() => open(load.attributes)}
                  />
                )}
              </LongList>
            ) : (
              <BlankSlate>
                <p>You don't have any transactions</p>
                {mayLog && (
                  <Button color="primary" onClick={logLoad}>
                    Log load
                  </Button>
                )}
              </BlankSlate>
            )}
            {hasMore && (
              <Button color="primary" link onClick={showMore}>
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
