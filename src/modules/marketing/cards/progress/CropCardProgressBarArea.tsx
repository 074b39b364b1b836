import type { ReactNode } from "react";
import { BaseProgressBar, IndependentProgressBar } from "@/components/marketing";
import { ColorPalette } from "@/components/ro-ru/colors";
import { Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { percentage } from "@/lib/marketing-format";
import { CropProgressBarHeader } from "./CropProgressBarHeader";

interface CropCardProgressBarAreaProps {
  barBackgroundColor?: string;
  barColor?: string;
  /** From 0 to 100. */
  marketedPercentage?: number;
  /** Stands under the left end of the bar. */
  marketedText: ReactNode;
  titleArea: ReactNode;
  /** Stands under the right end of the bar. */
  unprotectedText: ReactNode;
}

const styles = kitStyleSheet.create({
  area: { display: "flex", flexDirection: "column", gap: Spacing.xxsmall },
  figures: { display: "flex", justifyContent: "space-between", gap: Spacing.small },
});

const tellShare = (share?: number) =>
  share === undefined || Number.isNaN(share) ? "--" : percentage(share);

/** How much of a crop is marketed, as a bar and in figures. */
export const CropCardProgressBarArea = ({
  barBackgroundColor = ColorPalette["default-bar-background"],
  barColor = ColorPalette["recommendation-bar-blue"],
  marketedPercentage,
  marketedText,
  titleArea,
  unprotectedText,
}: CropCardProgressBarAreaProps) => {
  // A farm may have sold more than it will harvest.
  const rest = marketedPercentage === undefined ? undefined : Math.max(0, 100 - marketedPercentage);
  return (
    <div className={kitStyleSheet.css(styles.area)}>
      {titleArea}
      <CropProgressBarHeader
        marketedPercentage={tellShare(marketedPercentage)}
        unprotectedPercentage={tellShare(rest)}
      />
      <BaseProgressBar baseColor={barBackgroundColor} type="thick">
        <IndependentProgressBar color={barColor} type="thick" width={marketedPercentage} />
      </BaseProgressBar>
      <div className={kitStyleSheet.css(styles.figures)}>
        <span>{marketedText}</span>
        <span>{unprotectedText}</span>
      </div>
    </div>
  );
};
