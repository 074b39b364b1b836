/*
 * Gives one line for each crop share, with acres and percentage, and ends with the land that has
 * no crop.
 */
import { Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { ColorDot } from "./ColorDot";
import { formatAcres } from "./formatAcres";
import { formatShare } from "./formatShare";
import { getNoCropShare } from "./noCropShare";
import type { CropSummary } from "./summarizeCrops";

const styles = kitStyleSheet.create({
  line: { alignItems: "center", display: "flex", gap: Spacing.xsmall, whiteSpace: "nowrap" },
  figures: { marginLeft: "auto", paddingLeft: Spacing.regular },
});

/** Every crop with its acres, the largest first. */
export const CropShareList = ({ summary }: { summary: CropSummary }) => {
  const { css } = kitStyleSheet;
  // Unlike reverse, toReversed returns a new array, so the summary keeps its order for others that
  // read it. Names serve as keys and must differ within the list.
  return [...summary.shares.toReversed(), ...getNoCropShare(summary)].map(
    ({ name, acreage, color }) => (
      <span key={name} className={css(styles.line)}>
        <ColorDot color={color} />
        {name}
        <span className={css(styles.figures)}>
          {formatAcres(acreage)}ac · {formatShare(acreage, summary.total)}
        </span>
      </span>
    ),
  );
};
