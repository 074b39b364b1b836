/*
 * Shows one load as a line of a list and opens its window on a click. The model supplies the plain
 * values, while the commodity's name and the destination are looked up by their ids. Whether the
 * window is open is known to this row alone, and the window exists only while it is.
 */
import { useCommodities } from "@/collection/graphql/commodities";
import { Button } from "@/components/ro-ru/button";
import { clickArea } from "@/components/ro-ru/clickable";
import { GreyColors } from "@/components/ro-ru/colors";
import { Borders, Spacing } from "@/components/ro-ru/constants";
import { Link } from "@/components/ro-ru/link";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { phone } from "@/components/ro-ru/styles/mediaQueries";
import { useBoolean } from "@/hooks";
import type { InventoryTransactionModel, NodeDetails } from "@/model/inventory_transaction";
import { DirectionIcon } from "./DirectionIcon";
import { InventoryTransaction } from "./InventoryTransaction";

const { css } = kitStyleSheet;

/**
 * On a wide screen everything stands in one line of six columns. On a phone the destination moves
 * below the date and the commodity below the amount, while icon and button span both lines. An
 * area's name must occur in both templates, or its cell loses its place.
 */
const styles = kitStyleSheet.create({
  row: {
    alignItems: "center",
    borderBottom: Borders.light,
    cursor: "pointer",
    display: "grid",
    gap: `${Spacing.xxsmall} ${Spacing.small}`,
    gridTemplate: `"icon date amount commodity destination edit" auto
      / 1.5rem 2fr 2fr 2fr 4fr auto`,
    overflowWrap: "anywhere",
    padding: `${Spacing.xsmall} 0`,
    ":hover": { backgroundColor: GreyColors.smoke99 },
    [phone]: {
      gridTemplate: `"icon date amount edit" auto
        "icon destination commodity edit" auto
        / 1.5rem minmax(0, 1fr) auto auto`,
    },
  },
  icon: { gridArea: "icon" },
  date: { gridArea: "date" },
  amount: { gridArea: "amount", [phone]: { textAlign: "right" } },
  commodity: { gridArea: "commodity", [phone]: { textAlign: "right" } },
  destination: { gridArea: "destination" },
  edit: { gridArea: "edit" },
});

/**
 * Details are a union by type: once crops are ruled out, what remains has a name of its own to
 * show.
 */
const Destination = ({ details }: { details?: NodeDetails }) => {
  // A destination that isn't found leaves the cell empty.
  if (!details || details.type === "crop") return null;
  const { name } = details.node.attributes;
  // Without a path there is no page to go to, so the name stands as plain text.
  return details.path ? <Link href={`/#${details.path}`}>{name}</Link> : name;
};

/** A harvest load in a list: one that left a field. It opens to be changed. */
export const LoadRow = ({ model }: { model: InventoryTransactionModel }) => {
  const { getCommodityById } = useCommodities();
  const [isOpen, { on: open, off: close }] = useBoolean();
  const { amount, amount_unit, commodity_id, date, destination_id } = model.attributes;
  // The window stands beside the clickable row, not inside it, so that clicks within it don't
  // bubble up to the row and open it again. Each opening mounts it anew, and its draft starts from
  // the model's current attributes.
  return (
    <>
      <div className={css(styles.row)} {...clickArea(open)}>
        <div className={css(styles.icon)}>
          <DirectionIcon direction="outgoing" />
        </div>
        <div className={css(styles.date)}>{date}</div>
        <div className={css(styles.amount)}>
          {amount} {amount_unit}
        </div>
        <div className={css(styles.commodity)}>{getCommodityById(commodity_id)?.name}</div>
        <div className={css(styles.destination)}>
          <Destination details={model.getNodeDetails(destination_id)} />
        </div>
        <Button className={css(styles.edit)} onClick={open} size="sm">
          Edit
        </Button>
      </div>
      {isOpen && <InventoryTransaction load={model.attributes} onClose={close} />}
    </>
  );
};
