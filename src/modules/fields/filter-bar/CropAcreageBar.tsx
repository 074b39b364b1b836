/*
 * Draws a bar of crop shares with a legend below it and a tooltip that lists each crop's acres.
 * Bar and legend both work on the consolidated shares, while the tooltip takes them all. The fills
 * overlap: with shares of 20 and 30 acres and a total of 100, the widths are 50 and 30, and the
 * second leaves 20 of the first visible. The last share therefore lies at the left end, and the
 * legend reverses the order to match. With a total of zero the widths are zero and the tooltip
 * gets no message.
 */
import { sumBy } from "lodash-es";
import { BaseProgressBar, IndependentProgressBar } from "@/components/marketing";
import { UIColors } from "@/components/ro-ru/colors";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { IconContainer } from "@/components/ro-ru/icon";
import { Tooltip } from "@/components/ro-ru/popover";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { formatWhole } from "@/lib/format";
import {
  type CropSummary,
  consolidateShares,
  formatShare,
  getNoCropShare,
  NO_CROP_COLOR,
} from "./cropShares";

const styles = kitStyleSheet.create({
  // The hint's own box is only as wide as its text.
  bar: { marginBottom: Spacing.xsmall, "> span": { display: "block" } },
  dot: {
    borderRadius: "50%",
    display: "inline-block",
    flex: "none",
    height: Spacing.xsmall,
    width: Spacing.xsmall,
  },
  line: { alignItems: "center", display: "flex", gap: Spacing.xsmall, whiteSpace: "nowrap" },
  figures: { marginLeft: "auto", paddingLeft: Spacing.regular },
  legend: {
    color: UIColors.quiet,
    display: "flex",
    flexWrap: "wrap",
    fontSize: Typography.sizes.sm,
    gap: `${Spacing.xxsmall} ${Spacing.regular}`,
    lineHeight: 1.5,
    listStyle: "none",
    margin: 0,
    padding: 0,
  },
  item: {
    alignItems: "center",
    display: "flex",
    gap: Spacing.xxsmall,
    overflowWrap: "anywhere",
  },
});

interface SummaryProps {
  /**
   * Its shares are expected from the smallest to the largest, and its total is what widths and
   * percentages are taken of.
   */
  summary: CropSummary;
}

const ColorDot = ({ color }: { color: string }) => (
  <span className={kitStyleSheet.css(styles.dot)} style={{ backgroundColor: color }} />
);

/** Every crop with its acres, the largest first. */
const AllShares = ({ summary }: SummaryProps) => {
  const { css } = kitStyleSheet;
  // The inner copy matters, because reverse works in place and would otherwise turn the order of
  // the summary that the bar and the legend read too. Land without a crop comes last, whatever its
  // size. Names serve as keys, so they must differ.
  return [...[...summary.shares].reverse(), ...getNoCropShare(summary)].map(
    ({ name, acreage, color }) => (
      <span key={name} className={css(styles.line)}>
        <ColorDot color={color} />
        {name}
        <span className={css(styles.figures)}>
          {formatWhole(acreage)}ac · {formatShare(acreage, summary.total)}
        </span>
      </span>
    ),
  );
};

/** Names the colours of the bar, from its left end. */
const Legend = ({ summary }: SummaryProps) => {
  const { css } = kitStyleSheet;
  const shares = consolidateShares(summary.shares).reverse();
  // Without any share there is nothing to name, so a hint takes the place of the list.
  if (!shares.length) {
    return (
      <div className={css(styles.legend, styles.item)}>
        <IconContainer icon="help" size="regular" />
        Add crops to your fields to see crop acreage
      </div>
    );
  }
  // Land without a crop is named only beside one to three shares; from four on it is left out to
  // keep the legend short. Its percentage still counts, as each share is taken of the whole total
  // and not of what is shown.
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

/** Each fill covers the left end of the one before it, so the first reaches over all crops. */
const getFills = ({ shares, total }: CropSummary) =>
  consolidateShares(shares).map(({ name, color }, index, all) => ({
    name,
    color,
    width: total > 0 ? (100 * sumBy(all.slice(index), "acreage")) / total : 0,
  }));

/** How the land is divided between the crops. */
export const CropAcreageBar = ({ summary }: SummaryProps) => (
  <div>
    <div className={kitStyleSheet.css(styles.bar)}>
      <Tooltip message={summary.total > 0 && <AllShares summary={summary} />}>
        <BaseProgressBar baseColor={NO_CROP_COLOR} type="thin">
          {getFills(summary).map(({ name, color, width }) => (
            <IndependentProgressBar key={name} color={color} type="thin" width={width} />
          ))}
        </BaseProgressBar>
      </Tooltip>
    </div>
    <Legend summary={summary} />
  </div>
);
