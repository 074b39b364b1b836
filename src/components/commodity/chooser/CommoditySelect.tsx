/*
 * Draws a chooser over the commodities it is given and reports the pick through `onChange`. The
 * chosen id stays with the caller, so the control shows a new pick only once that id comes back as
 * `commodityId`. Picking a listed commodity and saving a new one in the form both end in the same
 * callback.
 */
import type { CommodityFragment } from "@/collection/graphql/generated";
import { Chooser } from "@/components/ro-ru/picker";
import { useBoolean, usePermissions } from "@/hooks";
import { CommodityFormModal } from "../form/CommodityFormModal";
import type { CommodityList } from "./CommodityChooserProvider";
import { CommodityOption } from "./CommodityOption";
import { addEntry, type Entry, isAddEntry, type ListedCommodity, matchesText } from "./entries";
import { optionStyles } from "./optionStyles";

export interface CommodityChooserProps {
  commodityId?: number | null;
  /** Unless given, the row of the form says so. */
  hasError?: boolean;
  onChange: (commodity: ListedCommodity) => void;
  placeholder?: string;
  /** Changes what is listed: marks entries `isDisabled`, or adds to them. */
  sanitizer?: (commodity: CommodityFragment) => ListedCommodity;
  /** The ids of commodities that make no sense here. */
  without?: readonly number[];
}

/** Chooses one of the given commodities, or adds one for those who may. */
export const CommoditySelect = ({
  commodities,
  commodityId,
  hasError,
  loading = false,
  onChange,
  placeholder = "Choose a commodity",
  sanitizer = (commodity) => commodity,
  without = [],
}: CommodityChooserProps & CommodityList) => {
  const { canWrite } = usePermissions();
  const [isAdding, { on: openForm, off: closeForm }] = useBoolean();
  // Ids are dropped before the sanitizer runs: of 1, 2 and 3 with `without` [2], it gets only 1
  // and 3.
  const listed: Entry[] = commodities.filter(({ id }) => !without.includes(id)).map(sanitizer);
  const entries = canWrite("commodities") ? [...listed, addEntry] : listed;

  const choose = (entry: Entry | null) => {
    // The add entry is caught here, so it never reaches the caller as if it were a commodity. A
    // null entry changes nothing.
    if (entry && isAddEntry(entry)) openForm();
    else if (entry) onChange(entry);
  };
  const chooseAdded = (commodity: CommodityFragment) => {
    onChange(commodity);
    closeForm();
  };

  // A `commodityId` that isn't among the entries, say one left out by `without`, gives a null
  // value, and the placeholder shows.
  return (
    <>
      <Chooser
        components={{ Option: CommodityOption }}
        filterOption={matchesText}
        getOptionLabel={({ name }) => name}
        getOptionValue={({ id }) => String(id)}
        hasError={hasError}
        isDisabled={loading}
        isLoading={loading}
        onChange={choose}
        options={entries}
        placeholder={placeholder}
        styles={optionStyles}
        value={entries.find(({ id }) => id === commodityId) ?? null}
      />
      {isAdding && <CommodityFormModal onClose={closeForm} onSave={chooseAdded} />}
    </>
  );
};
