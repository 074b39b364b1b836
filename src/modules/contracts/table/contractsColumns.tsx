/*
 * Defines the columns of the contracts' table, each with its heading, width and the way its cell
 * is drawn. The header reads the headings and sort slugs, and closed rows call `draw` in the same
 * order, so one entry moves a column in both. Open rows use just the number of entries, for their
 * span.
 */
import type { ReactNode } from "react";
import type { ContractOrderBy, MinimalCashContractFragment } from "@/collection/graphql/generated";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { formatHundredths } from "@/lib/format";
import { Dots } from "../actions/Dots";
import { ContractDeliveryDateRange } from "../cells/ContractDeliveryDateRange";
import { PartnerLogo } from "../cells/PartnerLogo";
import { Price } from "../cells/Price";
import { CONTRACTS_SORT_COLUMNS } from "../list-state/contractsQuery";

export interface ContractsColumn {
  heading?: string;
  /** The server orders by it. */
  sortSlug?: ContractOrderBy;
  /**
   * A share of the whole table. These add up to 96%, and the arrow's column takes the other 4%, so
   * widening one means narrowing another.
   */
  width: string;
  /** `unit` is that of the contract's quantities, as "bu". */
  draw: (contract: MinimalCashContractFragment, unit: string) => ReactNode;
}

/**
 * The clamp works only together with the `-webkit-box` display, the vertical orientation and the
 * hidden overflow.
 */
const styles = kitStyleSheet.create({
  // Two lines at the most, so that all rows are equally high.
  text: {
    display: "-webkit-box",
    overflow: "hidden",
    overflowWrap: "break-word",
    WebkitBoxOrient: "vertical",
    WebkitLineClamp: 2,
  },
  menu: { textAlign: "right" },
});
const { css } = kitStyleSheet;

/**
 * The address is read against the same constant. A slug from elsewhere would be dropped there, and
 * the list would lose its order.
 */
const { buyer, commodity, delivery } = CONTRACTS_SORT_COLUMNS;

/**
 * An empty text gets the dashes too, not just null and undefined.
 */
const drawText = (text?: string | null) => <div className={css(styles.text)}>{text || "--"}</div>;

/**
 * Tests for null and undefined by name, because 0 is a real amount and must not turn into "--".
 */
const drawAmount = (quantity: number | null | undefined, unit: string) =>
  quantity === null || quantity === undefined
    ? "--"
    : `${formatHundredths(Number(quantity))} ${unit}`;

/** Those of a closed row. Of few elements, as dozens of rows are drawn at once while somebody scrolls. */
export const contractsColumns: readonly ContractsColumn[] = [
  {
    heading: "CONTRACT",
    width: "10%",
    draw: ({ contractNumber }) => drawText(contractNumber),
  },
  {
    heading: "BUYER",
    sortSlug: buyer,
    width: "12%",
    draw: (contract) => drawText(contract.buyer),
  },
  {
    width: "4%",
    draw: (contract) => <PartnerLogo contract={contract} />,
  },
  {
    heading: "COMMODITY",
    sortSlug: commodity,
    width: "13%",
    // A contract may lack its commodity, which then shows as "--".
    draw: (contract) => drawText(contract.commodity?.name),
  },
  {
    heading: "DELIVERY",
    sortSlug: delivery,
    width: "20%",
    draw: ({ deliveryEndDate, deliveryStartDate }) => (
      <ContractDeliveryDateRange endDate={deliveryEndDate} startDate={deliveryStartDate} />
    ),
  },
  {
    heading: "QTY CONTRACTED",
    width: "12%",
    draw: ({ quantity }, unit) => drawAmount(quantity, unit),
  },
  {
    heading: "QTY PRICED",
    width: "10%",
    draw: ({ quantityPriced }, unit) => drawAmount(quantityPriced, unit),
  },
  {
    heading: "PRICING",
    width: "10%",
    draw: (contract) => <Price contract={contract} />,
  },
  {
    width: "5%",
    draw: (contract) => (
      <div className={css(styles.menu)}>
        <Dots contract={contract} />
      </div>
    ),
  },
];
