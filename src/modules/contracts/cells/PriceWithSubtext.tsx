/*
 * Writes a price and, if there is one, the status beneath it, which also chooses the colour
 * through `getPriceStyle`.
 */
import { Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { formatCurrency } from "@/lib/format";
import { getPriceStyle, priceStyles } from "./priceStyles";

interface PriceWithSubtextProps {
  price?: number | null;
  status?: string | null;
}

const styles = kitStyleSheet.create({
  price: { display: "inline-block", fontSize: "0.9em", textAlign: "right" },
  status: {
    fontSize: Typography.sizes.mn,
    fontWeight: Typography.weights.regular,
    textTransform: "uppercase",
    whiteSpace: "nowrap",
    "@media (max-width: 1400px)": { fontSize: "0.6rem" },
  },
});

/** A price of a line, with its status under it. */
export const PriceWithSubtext = ({ price, status }: PriceWithSubtextProps) => {
  const { css } = kitStyleSheet;
  // A price of 0 counts as missing and becomes dashes, just as null does, but its status is still
  // written. Without a status the price stays uncoloured; the check is needed because
  // `getPriceStyle` would take undefined for estimated.
  return (
    <div className={css(styles.price)}>
      {price ? (
        <span className={css(priceStyles.box, status && getPriceStyle(status))}>
          {formatCurrency(price, 4)}
        </span>
      ) : (
        "--"
      )}
      {status && <div className={css(styles.status)}>{status}</div>}
    </div>
  );
};
