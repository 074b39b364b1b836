/*
 * Draws one set of columns in two shapes. DataTable gets the columns, the contracts and a function
 * that draws a card, in which each column becomes a line of heading and value. A click on a row or
 * a card goes to onEdit with the whole contract.
 */
import { Cell, CellRow } from "@/components/marketing";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { Card } from "@/components/ro-ru/display";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { type DataColumn, DataTable } from "@/components/ro-ru/table";
import { useViewType } from "@/hooks";

/**
 * The least a contract must have: id is the key of its row, and enabled set to false makes the row
 * or card pale.
 */
interface ListedContract {
  id: number;
  enabled: boolean;
}

interface ContractsTableProps<Contract> {
  /**
   * A false entry lets callers write a condition inside the list. Headings serve as React keys, so
   * no two columns shown together may share one.
   */
  columns: readonly (DataColumn<Contract> | false)[];
  contracts: readonly Contract[];
  onEdit: (contract: Contract) => void;
}

/**
 * Shared by rows and cards, so that an excluded contract looks the same in both.
 */
const pale = "hsla(220, 10%, 20%, .20)";

const styles = kitStyleSheet.create({
  excludedRow: { "& td": { color: pale } },
  excludedCard: { color: pale },
  figure: { gap: Spacing.small, fontSize: Typography.sizes.rg },
  totals: { fontWeight: Typography.weights.bold },
});

/** Contracts in rows with their totals, or in cards on a phone. Those that don't count are pale. */
export const ContractsTable = <Contract extends ListedContract>({
  columns,
  contracts,
  onEdit,
}: ContractsTableProps<Contract>) => {
  // Cards hold one contract each and have no place for totals, so a phone gets these in a block of
  // their own below.
  const isPhone = useViewType() === "mobile";
  const { css } = kitStyleSheet;
  // DataTable takes the list with its false entries; the cards and totals read properties of each
  // column and need them gone.
  const shown = columns.filter((column) => column !== false);
  // Columns without a total are left out, so the phone's block lists only headings that have
  // something to sum up.
  const totals = shown.filter(({ total }) => total);
  return (
    <>
      <DataTable
        columns={columns}
        drawCard={(contract) => (
          <Card
            className={css(!contract.enabled && styles.excludedCard)}
            onClick={() => onEdit(contract)}
          >
            {shown.map(({ draw, heading }) => (
              <CellRow key={heading} className={css(styles.figure)}>
                <Cell>{heading}</Cell>
                <Cell right>{draw?.(contract)}</Cell>
              </CellRow>
            ))}
          </Card>
        )}
        getKey={({ id }) => id}
        getRowStyle={({ enabled }) => (enabled ? undefined : styles.excludedRow)}
        isCompact
        onRowClick={onEdit}
        values={contracts}
      />
      {isPhone && (
        <div className={css(styles.totals)}>
          {totals.map(({ heading, total }) => (
            <CellRow key={heading} className={css(styles.figure)}>
              <Cell>{heading}</Cell>
              <Cell right>{total}</Cell>
            </CellRow>
          ))}
        </div>
      )}
    </>
  );
};
