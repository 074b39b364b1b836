/*
 * Joins the sidebar's figures and filter with the list of bin groups, and shows NoStorage for a
 * farm without bins. Bins are read from the collections, grouped, and then filtered inside each
 * group. The sidebar gets the unfiltered bins, so its figures don't depend on which cards are
 * visible.
 */
import { useMemo, useState } from "react";
import { storageCollections } from "@/collection/primeStorage";
import { BinEditor } from "@/components/bin";
import { Button } from "@/components/ro-ru/button";
import { Content, ContentMain, ContentSidebar, Stack } from "@/components/ro-ru/page";
import { useBoolean, useCollectionChanges, usePermissions } from "@/hooks";
import { BinGroupSection } from "./BinGroupSection";
import { type GetCommodity, groupBins, listFilledBins } from "./describeStorage";
import { NoStorage } from "./NoStorage";
import { StorageFigures } from "./StorageFigures";

/** The page opens with the crop that was chosen last. */
let lastCommodity: number | null = null;

/** What the farm's bins hold, group by group. */
export const StorageIndexView = ({ getCommodityById }: { getCommodityById: GetCommodity }) => {
  // The bins are read straight from the collections, which React doesn't watch. This value is what
  // makes the memo below read them again.
  const version = useCollectionChanges(storageCollections);
  const { canWrite } = usePermissions();
  const [commodityId, setCommodityId] = useState(lastCommodity);
  const [isAdding, { on: addStorage, off: endAdding }] = useBoolean();

  // biome-ignore lint/correctness/useExhaustiveDependencies: the collections have changed
  const bins = useMemo(() => listFilledBins(getCommodityById), [getCommodityById, version]);
  // Grouped before filtering, so headings don't vanish when a filter leaves just one group
  // visible.
  const groups = groupBins(bins);
  // A chosen crop also hides empty bins, as they have no commodity to match.
  const isShown = ({ commodity }: { commodity?: { id: number } }) =>
    !commodityId || commodity?.id === commodityId;

  // The state redraws the page now. The module variable outlives the component and gives the next
  // mount its starting value.
  const filter = (id: number | null) => {
    lastCommodity = id;
    setCommodityId(id);
  };

  if (!bins.length) return <NoStorage />;
  return (
    <Content>
      <ContentSidebar>
        <Stack space="1.5rem">
          {canWrite("storage") && (
            <Button color="primary" display="block" onClick={addStorage}>
              Add storage
            </Button>
          )}
          <StorageFigures bins={bins} commodityId={commodityId} onFilter={filter} />
        </Stack>
      </ContentSidebar>
      <ContentMain>
        <Stack space="2rem">
          {groups.map(({ name, bins: all }) => {
            const shown = all.filter(isShown);
            if (!shown.length) return null;
            // The name is the key, so a group under a new name is a new section and starts
            // unfolded.
            return (
              <BinGroupSection key={name} bins={shown} hasHeading={groups.length > 1} name={name} />
            );
          })}
        </Stack>
      </ContentMain>
      {isAdding && <BinEditor onClose={endAdding} />}
    </Content>
  );
};
