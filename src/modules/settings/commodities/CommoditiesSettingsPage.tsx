/*
 * Lists the commodities in two sections, those in use by the farm and the standard rest, with one
 * search box that filters both. The search text and the opened dialog are kept here, while each
 * section decides for itself how much of its list to show. Add and edit buttons both lead to the
 * same form, which closes in the same way after saving and after cancelling.
 */
import { partition, sortBy } from "lodash-es";
import { useState } from "react";
import { GET_COMMODITIES } from "@/collection/graphql/commodities";
import { useReading } from "@/collection/graphql/useReading";
import { Spacing } from "@/components/ro-ru/constants";
import { ReadingView } from "@/components/ro-ru/feedback";
import { loadModal } from "@/components/ro-ru/modal";
import { Search } from "@/components/ro-ru/picker";
import { usePermissions } from "@/hooks";
import { CommoditySection } from "./CommoditySection";

const CommodityFormModal = loadModal(
  async () => (await import("@/components/commodity/form/CommodityFormModal")).CommodityFormModal,
);

/** The kinds of crop: those that the farm has made its own, and all others. */
export const CommoditiesSettingsPage = () => {
  const [search, setSearch] = useState("");
  // Undefined keeps the form closed, `{}` opens it for a new commodity, and a `commodityId` opens
  // it for that one.
  const [opened, setOpened] = useState<{ commodityId?: number }>();
  const { canWrite } = usePermissions();
  const close = () => setOpened(undefined);
  return (
    <ReadingView of={useReading(GET_COMMODITIES)} subject="Your commodities">
      {({ commodities }) => {
        // Ignores case: "WHEAT" finds any name with "wheat" in it. An empty search is part of
        // every name and so keeps them all.
        const wanted = commodities.filter(({ name }) =>
          name.toLowerCase().includes(search.toLowerCase()),
        );
        const [own, standard] = partition(sortBy(wanted, "name"), "isUsed");
        // Sections may be cut short just while there is no search, so that no match stays hidden
        // behind a button. The text is trimmed before it is stored, so typing blanks alone does
        // not count as a search.
        const shared = {
          abridge: !search,
          onEdit: ({ id }: { id: number }) => setOpened({ commodityId: id }),
        };
        return (
          <>
            <Search
              autofocus
              onChange={(text) => setSearch(text.trim())}
              placeholder="Type to search …"
              style={{ marginBottom: Spacing.large }}
            />
            <CommoditySection
              {...shared}
              commodities={own}
              description="Create custom commodities or manage a customized commodity's unit or use."
              onAdd={canWrite("commodities") ? () => setOpened({}) : undefined}
              title="Custom Commodities"
            />
            <CommoditySection
              {...shared}
              commodities={standard}
              description="Edit unit or use for any standard commodity. Customized commodities will appear under Custom Commodities."
              title="Standard Commodities"
            />
            {opened && <CommodityFormModal {...opened} onClose={close} onSave={close} />}
          </>
        );
      }}
    </ReadingView>
  );
};
