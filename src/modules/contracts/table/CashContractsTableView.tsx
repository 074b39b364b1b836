/*
 * Lays out the loaded contracts as a table and remembers which rows are open, and in which view.
 * The contracts come from the page's context; the map of views lives here and reaches each row as
 * `view`, while rows answer through `setView`. `LongBody` draws the rows and is also told which of
 * them are being edited. The notice for an empty list stands below the table and decides for
 * itself whether to show.
 */
import { startTransition, useCallback, useMemo, useState } from "react";
import { useUnits } from "@/collection/graphql/units";
import { ConnectToGraindelCard } from "@/components/integrations";
import { GreyColors, UIColors } from "@/components/ro-ru/colors";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { LongBody } from "@/components/ro-ru/table";
import { useContractsIndexPage } from "../list-state/ContractsIndexContext";
import { CashContractRow, type RowView } from "./CashContractRow";
import { contractsColumns } from "./contractsColumns";
import { HeaderCell } from "./HeaderCell";
import { NoContractsResults } from "./NoContractsResults";

/**
 * Drawn as inset shadows rather than borders, because the cells' bottom border is already taken by
 * the transparent gap.
 */
const line = GreyColors.smoke80;
/** The gap below a row belongs to its cells, as their height is measured with it. */
const gap = "8px";

/**
 * `backgroundClip` keeps the white out of the gap. The lower corners need a taller radius, since
 * the border is taken off it on the inside: 6px + 8px outside leaves 6px at the visible edge, as
 * round as the upper corners.
 */
const styles = kitStyleSheet.create({
  table: {
    width: "100%",
    borderCollapse: "separate",
    borderSpacing: 0,
    color: UIColors.graindelBlue,
    fontSize: Typography.sizes.rg,
    tableLayout: "fixed",
    // Beside the menu a small window leaves little room.
    "@media (max-width: 1200px)": { fontSize: Typography.sizes.sm },
    "@media print": { "& tr": { breakInside: "avoid" } },
    "& > tbody[data-index] > tr > td": {
      padding: `0 ${Spacing.xsmall}`,
      backgroundClip: "padding-box",
      backgroundColor: UIColors.white,
      borderBottom: `${gap} solid transparent`,
      boxShadow: `inset 0 1px ${line}, inset 0 -1px ${line}`,
    },
    "& > tbody[data-index] > tr > td:first-of-type": {
      borderTopLeftRadius: 6,
      borderBottomLeftRadius: `6px calc(6px + ${gap})`,
      boxShadow: `inset 1px 1px ${line}, inset 0 -1px ${line}`,
    },
    "& > tbody[data-index] > tr > td:last-of-type": {
      paddingRight: Spacing.xsmall,
      paddingLeft: 0,
      borderTopRightRadius: 6,
      borderBottomRightRadius: `6px calc(6px + ${gap})`,
      boxShadow: `inset -1px 1px ${line}, inset 0 -1px ${line}`,
    },
  },
  // Connected farms have no card.
  card: { padding: 0, ":not(:empty)": { paddingBottom: Spacing.regular } },
});

/** The contracts in rows. */
export const CashContractsTableView = () => {
  const { contracts } = useContractsIndexPage();
  const units = useUnits().getEnumKeyValues("CommodityCustomaryUnit");
  // Above the rows, as those far from the window are not drawn.
  const [views, setViews] = useState<ReadonlyMap<number, RowView>>(new Map());
  // Only the ids whose form is open: with 5 in "details" and 7 in "edit" this is [7]. Memoised, so
  // that `LongBody` gets the same array until a view changes.
  const edited = useMemo(
    () => [...views].flatMap(([id, view]) => (view === "edit" ? id : [])),
    [views],
  );
  // Has to remain the same function, or every memoised row would be drawn again. It can do without
  // dependencies because it works on `current` and not on `views`.
  const setView = useCallback(
    (id: number, view?: RowView) =>
      // A contract's form is drawn in steps between which the page stays responsive.
      startTransition(() =>
        setViews((current) => {
          // The row's old entry goes first, then the new one is added, if there is one. From 5 in
          // "details", `setView(5, "edit")` leaves 5 in "edit", and `setView(5)` leaves nothing.
          const others = [...current].filter(([other]) => other !== id);
          // A new map each time, as React would take a changed but identical one for no change.
          return new Map(view ? [...others, [id, view]] : others);
        }),
      ),
    [],
  );
  const { css } = kitStyleSheet;
  // The header has one cell more than `contractsColumns`, for the arrow, hence the `+ 1` in the
  // card's span. The estimated 80 is a closed row's 72 plus the gap of 8, so these change
  // together. A unit that is not found among `units` is shown as "bu".
  return (
    <>
      <table className={css(styles.table)}>
        <thead>
          <tr>
            <HeaderCell width="4%" />
            {contractsColumns.map((column, position) => (
              <HeaderCell key={position} {...column} />
            ))}
          </tr>
          <tr>
            <td className={css(styles.card)} colSpan={contractsColumns.length + 1}>
              <ConnectToGraindelCard />
            </td>
          </tr>
        </thead>
        <LongBody
          drawRow={(contract) => (
            <CashContractRow
              contract={contract}
              onViewChange={setView}
              unit={units[contract.quantityUnit ?? ""] ?? "bu"}
              view={views.get(contract.id)}
            />
          )}
          estimatedHeight={80}
          getKey={({ id }) => id}
          kept={edited}
          records={contracts}
        />
      </table>
      {contracts.length === 0 && <NoContractsResults />}
    </>
  );
};
