/*
 * Draws one commodity as a button with its badge, short name, latest price and change. The parent
 * decides which tile is selected and what a click does, so the tile keeps no state. The colour of
 * the change follows the rounded value and not the raw one.
 */
import { UIColors } from "@/components/ro-ru/colors";
import { BorderRadius, Borders, Spacing, Typography } from "@/components/ro-ru/constants";
import { CropBadge } from "@/components/ro-ru/crop-badge";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { roundDecimal } from "@/lib/decimal";
import { dollarFormat } from "@/lib/format";
import type { abbreviatedCommodity } from "./abbreviatedCommodity";

export interface ShortQuote {
  /**
   * Taken from the return type of the function, so that shortName is there and the two cannot
   * drift apart.
   */
  commodity: ReturnType<typeof abbreviatedCommodity>;
  priceSnapshot: { current: number; netChange: number };
}

interface CommodityTileProps {
  isSelected: boolean;
  onClick: () => void;
  quote: ShortQuote;
}

/**
 * Half the side of the square that becomes the arrow. With 8 the square is 16px wide, starts 8px
 * left of the middle and hangs 10px below the inner edge, while the button stays 12px shorter than
 * its slide to leave room for it.
 */
const ARROW = 8;

const styles = kitStyleSheet.create({
  tile: {
    alignItems: "center",
    background: UIColors.white,
    border: Borders.regular,
    borderRadius: BorderRadius.medium,
    color: "inherit",
    cursor: "pointer",
    display: "flex",
    flexDirection: "column",
    font: "inherit",
    gap: Spacing.xsmall,
    height: `calc(100% - ${ARROW + 4}px)`,
    justifyContent: "center",
    margin: "0 4px",
    padding: Spacing.xsmall,
    position: "relative",
    width: "calc(100% - 8px)",
    ":focus-visible": { outlineOffset: -6 },
  },
  selected: {
    border: `3px solid ${UIColors.primary}`,
    // A white triangle with two blue edges, which points at the page below.
    ":after": {
      background: UIColors.white,
      borderBottom: `3px solid ${UIColors.primary}`,
      borderRight: `3px solid ${UIColors.primary}`,
      bottom: -ARROW - 2,
      content: '""',
      height: 2 * ARROW,
      left: `calc(50% - ${ARROW}px)`,
      position: "absolute",
      transform: "rotate(45deg)",
      width: 2 * ARROW,
    },
  },
  name: { fontSize: Typography.sizes.sm, textTransform: "uppercase" },
  price: {
    fontSize: Typography.sizes.xxl,
    fontWeight: Typography.weights.medium,
    "@media print": { fontSize: Typography.sizes.rg },
  },
  change: {
    borderTop: Borders.regular,
    color: UIColors.green,
    paddingTop: Spacing.xsmall,
    width: "100%",
  },
  loss: { color: UIColors.red },
});

/** A commodity with its latest price, to be chosen. */
export const CommodityTile = ({ isSelected, onClick, quote }: CommodityTileProps) => {
  const { commodity, priceSnapshot } = quote;
  // The full name becomes the title of the button only where it differs from the short one, as
  // with the wheats.
  const { abbr, color, name, shortName } = commodity;
  // A netChange of -0.0025 comes to zero at two places, and zero is not below zero, so the tile
  // keeps the green of a gain and not the red of a loss.
  const { current, netChange } = priceSnapshot;
  // Prices move by quarters of a cent, which nobody sees here.
  const change = roundDecimal(netChange, 2);
  const { css } = kitStyleSheet;
  return (
    <button
      aria-pressed={isSelected}
      className={css(styles.tile, isSelected && styles.selected)}
      onClick={onClick}
      title={name === shortName ? undefined : name}
      type="button"
    >
      <CropBadge abbr={abbr} color={color} />
      <span className={css(styles.name)}>{shortName}</span>
      <span className={css(styles.price)}>{dollarFormat(current)}</span>
      <span className={css(styles.change, change < 0 && styles.loss)}>{dollarFormat(change)}</span>
    </button>
  );
};
