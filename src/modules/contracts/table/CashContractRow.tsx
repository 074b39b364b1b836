/*
 * Draws one contract as a table row, either closed with a cell for each column or open with its
 * details, lines, scale tickets and notes in one wide cell. The row keeps no state of its own:
 * `view` comes from the table, and each click reports the wanted view through `onViewChange`. The
 * table then passes the new `view` down, which decides between the read-only details and the form.
 */
import { lazy, memo, Suspense } from "react";
import type { MinimalCashContractFragment } from "@/collection/graphql/generated";
import { ExpansionCell } from "@/components/marketing";
import { Borders, Spacing } from "@/components/ro-ru/constants";
import { LoadingWrapper } from "@/components/ro-ru/feedback";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { Dots } from "../actions/Dots";
import { NotesArea } from "../actions/NotesArea";
import { PartnerLogo } from "../cells/PartnerLogo";
import { PricingAndDeliveryArea } from "../lines/PricingAndDeliveryArea";
import { ScaleTickets } from "../lines/ScaleTickets";
import { ContractDetails } from "./ContractDetails";
import { contractsColumns } from "./contractsColumns";

/**
 * `lazy` wants a module with a default export, so the named one is wrapped. The form's code is
 * loaded when a row is first edited. This has to stay outside the component: made anew while
 * drawing, it would be another component each time, and the form would lose what was typed.
 */
const CashContractForm = lazy(async () => ({
  default: (await import("../form/CashContractForm")).CashContractForm,
}));

/** What an open row shows of its contract, before its lines. */
export type RowView = "details" | "edit";

/**
 * `memo` compares these by identity, so a caller that passes a new function or a copied contract
 * each time has the row drawn again.
 */
interface CashContractRowProps {
  contract: MinimalCashContractFragment;
  /** That of the contract's quantities, as "bu". */
  unit: string;
  /**
   * Takes the id, so that one function can serve all rows. Called without a view, it closes the
   * row.
   */
  onViewChange: (id: number, view?: RowView) => void;
  /** None while the row is closed. */
  view?: RowView;
}

/**
 * The arrow is as high as the head, 72, so both stay level when an open row aligns its cells to
 * the top. The table's estimated row height builds on the same number.
 */
const styles = kitStyleSheet.create({
  head: { display: "flex", alignItems: "center", height: 72, gap: Spacing.xsmall },
  heading: { flexGrow: 1, display: "flex", alignItems: "center", gap: Spacing.xsmall, margin: 0 },
  area: {
    display: "flex",
    flexDirection: "column",
    gap: Spacing.large,
    padding: `${Spacing.large} ${Spacing.xsmall} ${Spacing.large} 0`,
    borderTop: Borders.dark,
  },
  open: { verticalAlign: "top", "& > :last-child > *": { marginLeft: Spacing.xsmall } },
  arrow: { display: "flex", alignItems: "center", height: 72 },
});
const { css } = kitStyleSheet;

/** A contract in the table, which opens in place. Those that stay are not drawn anew when more come. */
export const CashContractRow = memo(
  ({ contract, onViewChange, unit, view }: CashContractRowProps) => {
    // The arrow leads from closed to "details" and from either open view to closed. Closing the
    // form leads back to "details", not to a closed row.
    const show = (next?: RowView) => onViewChange(contract.id, next);
    // The open cell spans all the columns that a closed row fills one by one; with the arrow's
    // cell, both forms are equally wide. Positions will do as keys, as the columns never change
    // their order.
    return (
      <tr className={css(view && styles.open)}>
        <td>
          <div className={css(styles.arrow)}>
            <ExpansionCell
              expanded={Boolean(view)}
              toggleRow={() => show(view ? undefined : "details")}
            />
          </div>
        </td>
        {view ? (
          <td colSpan={contractsColumns.length}>
            <div className={css(styles.head)}>
              <h3 className={css(styles.heading)}>
                {contract.contractNumber}
                <PartnerLogo contract={contract} />
              </h3>
              <Dots contract={contract} />
            </div>
            <div className={css(styles.area)}>
              <section>
                <h3>Breakdown</h3>
                {view === "edit" ? (
                  <Suspense fallback={<LoadingWrapper />}>
                    <CashContractForm contract={contract} onClose={() => show("details")} />
                  </Suspense>
                ) : (
                  <ContractDetails contract={contract} onEdit={() => show("edit")} />
                )}
              </section>
              <PricingAndDeliveryArea contract={contract} />
              <ScaleTickets contract={contract} />
              <NotesArea contract={contract} />
            </div>
          </td>
        ) : (
          contractsColumns.map(({ draw }, position) => (
            <td key={position}>{draw(contract, unit)}</td>
          ))
        )}
      </tr>
    );
  },
);
