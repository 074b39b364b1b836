/*
 * Draws one delivery as a clickable grid row with a direction icon, date, source, destination and
 * amount. The flags of the load decide the icon, and a missing place is replaced by a quiet note.
 * The same cells serve wide and narrow screens; only the grid template changes.
 */
import type { Delivery } from "@/collection/describeDelivery";
import { DirectionIcon, LoadPlace } from "@/components/load";
import { clickable } from "@/components/ro-ru/clickable";
import { GreyColors, UIColors } from "@/components/ro-ru/colors";
import { Borders, Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { narrow } from "@/components/ro-ru/styles/mediaQueries";

interface DeliveryRowProps {
  /**
   * Without it the amount cell shows just the quantity and its unit.
   */
  commodityName?: string;
  load: Delivery;
  onClick: () => void;
}

const { css } = kitStyleSheet;

/**
 * The area names in both templates must match the gridArea of the cells below; a cell whose name
 * is missing from a template loses its intended place. The wide layout is a single line of six
 * columns. The narrow one stacks source, destination and date, while icon and amount span all
 * three lines. minmax(0, 1fr) lets the columns for places shrink below their content, and
 * overflowWrap then breaks long names.
 */
const styles = kitStyleSheet.create({
  row: {
    alignItems: "center",
    borderBottom: Borders.regular,
    cursor: "pointer",
    display: "grid",
    gap: `${Spacing.xxsmall} ${Spacing.small}`,
    gridTemplate: `"icon date source to destination amount" auto
      / 1.5rem 6rem minmax(0, 1fr) auto minmax(0, 1fr) 7.5rem`,
    minHeight: "4rem",
    overflowWrap: "anywhere",
    padding: `${Spacing.xsmall} 0`,
    ":hover": { backgroundColor: GreyColors.smoke99 },
    [narrow]: {
      gridTemplate: `"icon source source amount" auto
        "icon to destination amount" auto
        "icon date date amount" auto
        / 1.5rem auto minmax(0, 1fr) auto`,
    },
  },
  icon: { gridArea: "icon" },
  date: { gridArea: "date" },
  source: { gridArea: "source" },
  to: { gridArea: "to" },
  destination: { gridArea: "destination" },
  amount: { gridArea: "amount", textAlign: "right" },
  note: {
    color: UIColors.quiet,
    display: "block",
    fontSize: Typography.sizes.sm,
    marginTop: Spacing.xxxsmall,
  },
});

/**
 * The order settles loads with several flags: a transfer counts as such even if it is also
 * outgoing or incoming, and outgoing wins over incoming. With no flag set the result is undefined
 * and no icon is drawn, but its cell remains, so the rows stay aligned.
 */
const getDirection = ({ transfer, outgoing, incoming }: Delivery) => {
  if (transfer) return "transfer";
  if (outgoing) return "outgoing";
  return incoming ? "incoming" : undefined;
};

/** One load: when, from where, to where, and how much. */
export const DeliveryRow = ({ commodityName, load, onClick }: DeliveryRowProps) => {
  const direction = getDirection(load);
  // An empty or absent path is handed on as it is, so it never turns into a link made of the bare
  // prefix.
  const { dest_path, source_path } = load;
  return (
    <div className={css(styles.row)} {...clickable(onClick)}>
      <div className={css(styles.icon)}>{direction && <DirectionIcon direction={direction} />}</div>
      <div className={css(styles.date)}>{load.date_formatted}</div>
      <div className={css(styles.source)}>
        {load.source_name ? (
          <LoadPlace
            group={load.source_group_name}
            href={source_path && `#${source_path}`}
            name={load.source_name}
          />
        ) : (
          <span className={css(styles.note)}>no source</span>
        )}
      </div>
      <div className={css(styles.to)}>to</div>
      <div className={css(styles.destination)}>
        {load.destination_name ? (
          <LoadPlace
            group={load.destination_group_name}
            href={dest_path && `#/${dest_path}`}
            name={load.destination_name}
          />
        ) : (
          <span className={css(styles.note)}>no destination</span>
        )}
      </div>
      <div className={css(styles.amount)}>
        {commodityName}
        <span className={css(styles.note)}>
          {load.amount_formatted} {load.amount_unit}
        </span>
      </div>
    </div>
  );
};
