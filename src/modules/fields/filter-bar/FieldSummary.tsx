/*
 * Shows a row with the number of listed fields, their crop acreage, a bar of crop shares and their
 * field acreage. What can be shown depends on the crops: until they are loaded, figures that need
 * them appear as a dash and the bar stays empty. The boxes themselves remain, so the row keeps its
 * structure while loading.
 */
import { sumBy } from "lodash-es";
import { useMemo } from "react";
import type { BasicFieldFragment, FieldCropFragment } from "@/collection/graphql/generated";
import { UIColors } from "@/components/ro-ru/colors";
import { Borders, Spacing, Typography } from "@/components/ro-ru/constants";
import { filterBarStyles } from "@/components/ro-ru/filter-bar";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { largeText } from "@/components/ro-ru/styles/mediaQueries";
import { formatWhole, nameMany } from "@/lib/format";
import type { CropsState } from "../cards/FieldItemProps";
import { CropAcreageBar } from "./CropAcreageBar";
import { summarizeCrops } from "./cropShares";

interface FieldSummaryProps {
  /** The fields that pass the filters. */
  fields: readonly BasicFieldFragment[];
  /** Whether the fields are chosen by their crops, and can't be counted without these. */
  areChosenByCrop: boolean;
  /**
   * Counts the fields before filtering; it is shown even while the number of listed ones is
   * unknown.
   */
  totalFieldCount: number;
  /** The farm's crops of the list's year. */
  crops: readonly FieldCropFragment[];
  /**
   * Any state but "loaded" is treated alike, so a failure shows dashes just as loading does.
   */
  cropsState: CropsState;
}

interface FigureProps {
  figure: string;
  /** What the figure counts. */
  caption: string;
  className?: string;
}

const styles = kitStyleSheet.create({
  row: {
    alignItems: "center",
    borderBottom: Borders.regular,
    borderTop: Borders.regular,
    display: "flex",
    gap: Spacing.xxlarge,
    padding: `${Spacing.small} 0`,
    [largeText]: { flexWrap: "wrap", rowGap: Spacing.small },
  },
  bar: {
    flex: 1,
    minWidth: 0,
    "@media (max-width: 59.9375em)": { display: "none" },
  },
  figure: {
    fontSize: Typography.sizes.xl,
    fontWeight: Typography.weights.medium,
    lineHeight: 1.3,
    whiteSpace: "nowrap",
  },
  caption: {
    color: UIColors.quiet,
    fontSize: Typography.sizes.sm,
    lineHeight: 1.5,
  },
});

const Figure = ({ figure, caption, className }: FigureProps) => (
  <div className={className}>
    <div className={kitStyleSheet.css(styles.figure)}>{figure}</div>
    <div className={kitStyleSheet.css(styles.caption)}>{caption}</div>
  </div>
);

/** What the listed fields amount to. */
export const FieldSummary = ({
  areChosenByCrop,
  crops,
  cropsState,
  fields,
  totalFieldCount,
}: FieldSummaryProps) => {
  const areCropsKnown = cropsState === "loaded";
  // If the filter goes by crop, the list of fields isn't final before the crops are in, so 12
  // fields in total read "– of 12". Without such a filter the count and the field acreage are
  // right at once.
  const areFieldsKnown = areCropsKnown || !areChosenByCrop;
  // Calculated anew only when either array is another object, so callers should pass the same
  // arrays while nothing has changed. It also runs before the crops are loaded, but its result
  // isn't shown then.
  const summary = useMemo(() => summarizeCrops(fields, crops), [fields, crops]);
  const { css } = kitStyleSheet;
  return (
    <div className={css(styles.row)}>
      <Figure
        figure={`${areFieldsKnown ? fields.length : "–"} of ${totalFieldCount}`}
        caption={nameMany(totalFieldCount, "Field")}
      />
      <Figure
        figure={`${areCropsKnown ? formatWhole(summary.planted) : "–"} ac`}
        caption="Crop acreage"
      />
      <div className={css(styles.bar)}>{areCropsKnown && <CropAcreageBar summary={summary} />}</div>
      <Figure
        className={css(filterBarStyles.hide_on_mobile)}
        figure={`${areFieldsKnown ? formatWhole(sumBy(fields, "acreage")) : "–"} ac`}
        caption="Field acreage"
      />
    </div>
  );
};
