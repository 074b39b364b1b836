import { sumBy } from "lodash-es";
import { BaseProgressBar, IndependentProgressBar } from "@/components/marketing";
import { Spacing } from "@/components/ro-ru/constants";
import { Tooltip } from "@/components/ro-ru/popover";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { CropLegend } from "./CropLegend";
import { CropShareList } from "./CropShareList";
import { consolidateShares } from "./consolidateShares";
import { NO_CROP_COLOR } from "./noCropShare";
import type { CropSummary } from "./summarizeCrops";

const styles = kitStyleSheet.create({
  // The hint's own box is only as wide as its text.
  bar: { marginBottom: Spacing.xsmall, "> span": { display: "block" } },
});

/** Each fill covers the left end of the one before it, so the first reaches over all crops. */
const getFills = ({ shares, total }: CropSummary) =>
  consolidateShares(shares).map(({ name, color }, index, all) => ({
    name,
    color,
    width: total > 0 ? (100 * sumBy(all.slice(index), "acreage")) / total : 0,
  }));

/** How the land is divided between the crops. */
export const CropAcreageBar = ({ summary }: { summary: CropSummary }) => (
  <div>
    <div className={kitStyleSheet.css(styles.bar)}>
      <Tooltip message={summary.total > 0 && <CropShareList summary={summary} />}>
        <BaseProgressBar baseColor={NO_CROP_COLOR} type="thin">
          {getFills(summary).map(({ name, color, width }) => (
            <IndependentProgressBar key={name} color={color} type="thin" width={width} />
          ))}
        </BaseProgressBar>
      </Tooltip>
    </div>
    <CropLegend summary={summary} />
  </div>
);
