/*
 * Says how many buyers and counties the shown bids cover, and lets the user change the crop or the
 * area. The filters come from above and changes go back up through two functions, one for each
 * kind. What the bar holds itself is whether the modal is open. The crop changes right from the
 * select, while the area is edited in the modal and saved there.
 */
import type { ReactNode } from "react";
import type { CommodityFragment } from "@/collection/graphql/generated";
import { Button } from "@/components/ro-ru/button";
import { Select } from "@/components/ro-ru/choice";
import { Spacing } from "@/components/ro-ru/constants";
import { FormGroup } from "@/components/ro-ru/form";
import { IconContainer } from "@/components/ro-ru/icon";
import { loadModal } from "@/components/ro-ru/modal";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { useBoolean } from "@/hooks";
import type { Change } from "@/lib/saving";
import type { AreaFilters, LocalPricesFilters } from "./useLocalPricesFilters";

/**
 * Loaded when it is first needed, so the form and its schema don't weigh on the page.
 */
const ConfigSelectionModal = loadModal(
  async () => (await import("./ConfigSelectionModal")).ConfigSelectionModal,
);

interface LocalPricesFilterBarProps {
  filters: LocalPricesFilters;
  /** Unknown until the bids have been read. */
  totalBuyers?: number;
  /**
   * Must reject when saving fails, as the modal closes on a fulfilled promise.
   */
  saveArea: (area: AreaFilters, change: Change) => Promise<unknown>;
  updateCommodity: (commodity: CommodityFragment) => void;
}

const styles = kitStyleSheet.create({
  bar: {
    alignItems: "center",
    display: "flex",
    flexWrap: "wrap",
    gap: Spacing.regular,
    justifyContent: "space-between",
  },
  area: { alignItems: "center", display: "flex", gap: Spacing.xsmall },
  edit: { whiteSpace: "nowrap" },
  row: { marginBottom: 0 },
});

const Count = ({ children }: { children: ReactNode }) => <strong>{children}</strong>;

/** Tells where the shown bids come from, and chooses the crop. */
export const LocalPricesFilterBar = ({
  filters,
  saveArea,
  totalBuyers,
  updateCommodity,
}: LocalPricesFilterBarProps) => {
  // The modal is mounted anew at each opening, so it starts from the current filters and an
  // abandoned edit is gone.
  const [isEditing, { on: edit, off: close }] = useBoolean();
  const { commodities, commodity, counties } = filters;
  const { css } = kitStyleSheet;

  // The select deals in ids, but the filters hold whole commodities, so the id is looked up in the
  // list the options were made from. An id that isn't there changes nothing.
  const chooseCommodity = (id: number) => {
    const chosen = commodities.find((each) => each.id === id);
    if (chosen) updateCommodity(chosen);
  };
  // An unknown number of buyers reads "– buyers", which differs from a known 0. One buyer in one
  // county gives "1 buyer across 1 county", and two in two give "2 buyers across 2 counties".
  return (
    <div className={css(styles.bar)}>
      <div className={css(styles.area)}>
        <IconContainer icon="mapPin" />
        <span>
          Showing data for{" "}
          <Count>
            {totalBuyers ?? "–"} {totalBuyers === 1 ? "buyer" : "buyers"}
          </Count>{" "}
          across{" "}
          <Count>
            {counties.length} {counties.length > 1 ? "counties" : "county"}
          </Count>{" "}
          <span className={css(styles.edit)}>
            (
            <Button color="primary" link onClick={edit}>
              Edit
            </Button>
            )
          </span>
        </span>
      </div>
      <FormGroup className={css(styles.row)} horizontal inputId="commodity" label="Commodity">
        <Select
          id="commodity"
          name="commodity"
          onChange={({ target }) => chooseCommodity(Number(target.value))}
          options={commodities.map(({ id, name }) => ({ label: name, value: id }))}
          value={commodity?.id}
        />
      </FormGroup>
      {isEditing && <ConfigSelectionModal filters={filters} onClose={close} onSave={saveArea} />}
    </div>
  );
};
