/*
 * Draws one load as seen from one bin. The bin's node is compared with both ends of the load to
 * find the direction and the other end, whose details then become a name, a link and a group for
 * LoadPlace. The whole row is clickable and leaves it to the caller what opens.
 */
import { DirectionIcon, LoadPlace } from "@/components/load";
import { clickable } from "@/components/ro-ru/clickable";
import { GreyColors, UIColors } from "@/components/ro-ru/colors";
import { Borders, Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { largeText, phone } from "@/components/ro-ru/styles/mediaQueries";
import type {
  GetCropByNode,
  InventoryTransactionModel,
  NodeDetails,
} from "@/model/inventory_transaction";

interface BinLoadRowProps {
  /** The bin's own. */
  node: number;
  /**
   * Missing when the commodity isn't known; the row then shows the amount alone.
   */
  commodityName?: string;
  getCropByInventoryNode: GetCropByNode;
  load: InventoryTransactionModel;
  onClick: () => void;
}

const { css } = kitStyleSheet;

/**
 * The four columns belong to the row's four children in their order: icon, place, amount, date.
 * With large text there are two columns, the icon in the first and everything else stacked in the
 * second, so a new child needs a place in each of the three layouts.
 */
const styles = kitStyleSheet.create({
  row: {
    alignItems: "center",
    borderBottom: Borders.regular,
    cursor: "pointer",
    display: "grid",
    gap: Spacing.small,
    gridTemplateColumns: "1.5rem minmax(0, 1fr) minmax(0, 1fr) 6rem",
    minHeight: "4rem",
    overflowWrap: "anywhere",
    padding: `${Spacing.xsmall} 0`,
    ":hover": { backgroundColor: GreyColors.smoke99 },
    [phone]: { gridTemplateColumns: "1.5rem minmax(0, 1fr) 4.5rem 3.5rem" },
    [largeText]: {
      gridTemplateColumns: "1.5rem minmax(0, 1fr)",
      "> *": { gridColumn: 2 },
      "> :first-child": { gridColumn: 1 },
    },
  },
  note: { color: UIColors.quiet, display: "block", fontSize: Typography.sizes.sm },
  date: { textAlign: "right", [largeText]: { textAlign: "left" } },
});

const describePlace = (place?: NodeDetails) => {
  // Without details of the other end, LoadPlace gets no props at all.
  if (!place) return {};
  const { node, path, type } = place;
  // A place without a path stays without a link, where a bare "#" would lead away from the page.
  const href = path && `#${path}`;
  // A crop is named by its field, year and commodity, for example "Pond Field (2024 Corn)", and
  // has no group.
  if (type === "crop") {
    return { href, name: `${node.field.name} (${node.cropYear} ${node.commodity.name})` };
  }
  // Bins are told apart by their group, other places by their city.
  const group = type === "bin" ? node.get("group") : node.get("city");
  return { group, href, name: node.attributes.name };
};

/** A load of one bin: where it came from, or where it went. */
export const BinLoadRow = ({
  node,
  commodityName,
  getCropByInventoryNode,
  load,
  onClick,
}: BinLoadRowProps) => {
  const { amount, amount_unit, destination_id, source_id } = load.attributes;
  // For node 5, a load from 5 to 9 gives 9 and is outgoing; one from 9 to 5 also gives 9 and is
  // incoming. If both ends are 5, the other end is 5 too and the load counts as incoming.
  const otherEnd = source_id === node ? destination_id : source_id;
  return (
    <div className={css(styles.row)} {...clickable(onClick)}>
      <DirectionIcon direction={destination_id === node ? "incoming" : "outgoing"} />
      <div>
        <LoadPlace {...describePlace(load.getNodeDetails(otherEnd, getCropByInventoryNode))} />
      </div>
      <div>
        {commodityName}
        <span className={css(styles.note)}>
          {amount} {amount_unit}
        </span>
      </div>
      <div className={css(styles.date)}>{load.formatDate()}</div>
    </div>
  );
};
