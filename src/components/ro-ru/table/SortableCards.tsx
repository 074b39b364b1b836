/*
 * Draws records as a list of cards, with a button that opens a dialog for sorting them. The
 * possible orders are worked out from the columns and the records' values at each drawing. The
 * cards are not sorted here: a choice goes out through onSort, and the caller passes back the
 * records in their new order together with that order.
 */
import { get } from "lodash-es";
import type { Key, ReactNode } from "react";
import { SortButton } from "@/components/ro-ru/button";
import { Spacing } from "@/components/ro-ru/constants";
import { LongList } from "@/components/ro-ru/long-list";
import { loadModal } from "@/components/ro-ru/modal";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { useBoolean } from "@/hooks/useBoolean";
import type { DataColumn } from "./dataColumn";
import { nameOrders } from "./nameOrders";

/**
 * The dialog's module is imported inside a function, so loading the cards doesn't load it too.
 */
const SortModal = loadModal(async () => (await import("./SortModal")).SortModal);

export interface SortOrder {
  /** Of the column. */
  heading: string;
  isAscending: boolean;
}

interface SortableCardsProps<Item> {
  columns: readonly DataColumn<Item>[];
  /** Draws a record's card. */
  children: (record: Item) => ReactNode;
  getKey: (record: Item, position: number) => Key;
  /**
   * Called without an order when the sort is cleared.
   */
  onSort: (order?: SortOrder) => void;
  order?: SortOrder;
  /** In this order. */
  records: readonly Item[];
}

const { list } = kitStyleSheet.create({
  list: { display: "flex", flexDirection: "column", alignItems: "stretch", gap: Spacing.small },
});

/** The cards of a table, which are sorted by what its columns sort by. */
export const SortableCards = <Item,>({
  children,
  columns,
  getKey,
  onSort,
  order,
  records,
}: SortableCardsProps<Item>) => {
  const [isSorting, { off: close, on: open }] = useBoolean();
  const cards = (
    <LongList items={records} getKey={getKey} gap={Spacing.xsmall}>
      {children}
    </LongList>
  );
  // A column with sortBy and at least two different values gives two orders, any other none.
  // Prices 3 and 5 under "Price" give "Price (High to Low)" at position 0 and "Price (Low to
  // High)" at 1. The dialog's labels, its current position and onApply all count in this one
  // array, so they must keep its sequence.
  const orders = columns.flatMap(({ heading, sortBy }) => {
    const values = sortBy ? records.map((record) => get(record, sortBy)) : [];
    // Where all say the same there is nothing to sort.
    return new Set(values).size > 1 ? nameOrders(heading, values) : [];
  });
  // Without anything to sort by, the button is left out as well, even if an order is set.
  if (!orders.length) return cards;
  return (
    <div className={kitStyleSheet.css(list)}>
      <div>
        <SortButton onClick={open} sortIsActive={Boolean(order)} />
      </div>
      {cards}
      {isSorting && (
        <SortModal
          current={orders.findIndex(
            ({ heading, isAscending }) =>
              heading === order?.heading && isAscending === order.isAscending,
          )}
          isSorted={Boolean(order)}
          labels={orders.map(({ label }) => label)}
          onApply={(position) => onSort(orders[position])}
          onClear={() => onSort(undefined)}
          onClose={close}
        />
      )}
    </div>
  );
};
