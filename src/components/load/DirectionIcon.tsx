/*
 * Marks which way a load went, with one arrow drawing serving two ways: it points down for
 * incoming and is turned by 180 degrees for outgoing. The direction is the key to colour and title
 * alike, and also lands on the element as a plain class name.
 */
import { cx } from "@emotion/css";
import { UIColors } from "@/components/ro-ru/colors";
import { Icon } from "@/components/ro-ru/icon";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

const styles = kitStyleSheet.create({
  icon: { display: "inline-block", flexShrink: 0, verticalAlign: "middle", width: "1.5rem" },
  incoming: { color: UIColors.green },
  outgoing: { color: UIColors.primary, transform: "rotate(180deg)" },
  transfer: { color: UIColors.medium },
});

export type Direction = "incoming" | "outgoing" | "transfer";

/**
 * Typed by direction, so a new direction won't compile until it has a title.
 */
const titles: Record<Direction, string> = {
  incoming: "Incoming",
  outgoing: "Outgoing",
  transfer: "Transfer",
};

/** Whether a load came in, went out, or was only moved. */
export const DirectionIcon = ({ direction }: { direction: Direction }) => (
  <span
    className={cx("delivery-icon", direction, kitStyleSheet.css(styles.icon, styles[direction]))}
  >
    <Icon
      icon={direction === "transfer" ? "doubleArrows" : "arrowDown"}
      title={titles[direction]}
    />
  </span>
);
