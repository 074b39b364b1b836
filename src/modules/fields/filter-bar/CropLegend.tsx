/*
 * Lists the consolidated crop shares with their colours and percentages, or a hint when there are
 * none. Nothing is kept between renders; the summary alone decides what appears.
 */
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { IconContainer } from "@/components/ro-ru/icon";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { ColorDot } from "./ColorDot";
import { consolidateShares } from "./consolidateShares";
import { formatShare } from "./formatShare";
import { getNoCropShare } from "./noCropShare";
import type { CropSummary } from "./summarizeCrops";

const styles = kitStyleSheet.create({
  legend: {
    color: Typography.colors.secondary,
    display: "flex",
    flexWrap: "wrap",
    fontSize: Typography.sizes.sm,
    gap: `${Spacing.xxsmall} ${Spacing.regular}`,
    lineHeight: 1.5,
    listStyle: "none",
    margin: 0,
    padding: 0,
  },
  item: { alignItems: "center", display: "flex", gap: Spacing.xxsmall, whiteSpace: "nowrap" },
});

/** Names the colours of the crop acreage bar, from its left end. */
export const CropLegend = ({ summary }: { summary: CropSummary }) => {
  const { css } = kitStyleSheet;
  // The last share is at the bar's left end, so the order is turned to read along with the bar.
  const shares = consolidateShares(summary.shares).reverse();
  if (!shares.length) {
    return (
      <div className={css(styles.legend, styles.item)}>
        <IconContainer icon="help" size="regular" />
        Add crops to your fields to see crop acreage
      </div>
    );
  }
  // Three shares are followed by the land without a crop, while four stand alone. The percentages
  // are of the whole total either way, so four shares may add up to less than 100%.
  const shown = shares.length < 4 ? [...shares, ...getNoCropShare(summary)] : shares;
  return (
    <ul className={css(styles.legend)}>
      {shown.map(({ name, acreage, color }) => (
        <li key={name} className={css(styles.item)}>
          <ColorDot color={color} />
          {name} · {formatShare(acreage, summary.total)}
        </li>
      ))}
    </ul>
  );
};
