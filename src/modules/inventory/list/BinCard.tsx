/*
 * Draws a bin as a card that is one large link to its page. The text holds the balance between 0
 * and the capacity: 1200 bu in a bin for 1000 reads as 1000, and -50 reads as "Empty". A capacity
 * of 0 sets no upper limit, since otherwise every bin without one would read as empty.
 */
import { clamp } from "lodash-es";
import { BinIcon } from "@/components/bin";
import { GreyColors, UIColors } from "@/components/ro-ru/colors";
import { BorderRadius, Borders, Spacing, Typography } from "@/components/ro-ru/constants";
import { Link } from "@/components/ro-ru/link";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { addressOf } from "@/lib/addressOf";
import { formatWhole } from "@/lib/format";
import type { FilledBin } from "./describeStorage";

/**
 * The card is a link, so it sets its own text colour and removes the underline, on hover as well.
 */
const styles = kitStyleSheet.create({
  card: {
    alignItems: "center",
    backgroundColor: UIColors.white,
    border: Borders.regular,
    borderRadius: BorderRadius.large,
    color: UIColors.regular,
    display: "flex",
    gap: Spacing.regular,
    lineHeight: 1.4,
    overflowWrap: "anywhere",
    padding: Spacing.regular,
    textDecoration: "none",
    ":hover": { backgroundColor: GreyColors.smoke99, textDecoration: "none" },
  },
  name: { fontWeight: Typography.weights.medium },
  content: { color: UIColors.quiet },
});

/** One bin: its name, and what it holds. */
export const BinCard = ({ bin, balance, capacity, commodity }: FilledBin) => {
  const { css } = kitStyleSheet;
  // More than fits is a mistake in the loads, and no more grain.
  const amount = clamp(balance, 0, capacity || Number.POSITIVE_INFINITY);
  // The icon's percentage is taken from the balance as it is, not from the limited amount in the
  // text. An unknown commodity leaves the amount without a name.
  return (
    <Link className={css(styles.card)} href={addressOf.bin(String(bin.id))}>
      <BinIcon color={commodity?.color} percent={bin.getUIPercentage(balance)} size="3.5rem" />
      <div>
        <div className={css(styles.name)}>{bin.get("name")}</div>
        <div className={css(styles.content)}>
          {amount > 0 ? `${formatWhole(amount)} bu ${commodity?.name ?? ""}` : "Empty"}
        </div>
      </div>
    </Link>
  );
};
