/*
 * Renders the crops of one year, each with a button to change it, and offers a way to add one. It
 * reads nothing itself: the crops come in with the props, and clicks go to the createCrop and
 * editCrop of the caller. Among other years the row has its year as a heading and a border below;
 * alone it has neither.
 */
import type { FieldCropFragment } from "@/collection/graphql/generated";
import type { CropMutation } from "@/components/crop";
import { Button } from "@/components/ro-ru/button";
import { GreyColors, UIColors } from "@/components/ro-ru/colors";
import { BorderRadius, Borders, Spacing, Typography } from "@/components/ro-ru/constants";
import { CropBadge } from "@/components/ro-ru/crop-badge";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { largeText } from "@/components/ro-ru/styles/mediaQueries";
import { formatHundredths } from "@/lib/format";

interface CropRowProps extends CropMutation {
  cropYear: number;
  /** Those of the year. */
  crops: readonly FieldCropFragment[];
  fieldId: number;
  /** The row stands among those of other years. */
  showAll: boolean;
}

/**
 * The fixed width of the year keeps the crops of neighbouring rows in line. A minWidth of 0 lets
 * crops and names shrink below their content, so that a long name breaks instead of widening the
 * row. With large text the row may wrap and the area may break, which otherwise stays on one line.
 */
const styles = kitStyleSheet.create({
  row: {
    alignItems: "baseline",
    display: "flex",
    gap: Spacing.large,
    [largeText]: { flexWrap: "wrap" },
  },
  amongOthers: { borderBottom: Borders.light, padding: `${Spacing.regular} 0` },
  year: { fontSize: Typography.sizes.lg, margin: 0, width: "2.75rem" },
  crops: { display: "flex", flex: 1, flexDirection: "column", gap: Spacing.regular, minWidth: 0 },
  crop: { alignItems: "center", display: "flex", flexWrap: "wrap", gap: Spacing.small },
  // The button moves below a name that has no room beside it.
  name: { flex: "1 1 8.5rem", minWidth: 0, overflowWrap: "anywhere" },
  area: {
    color: UIColors.quiet,
    fontSize: Typography.sizes.mn,
    whiteSpace: "nowrap",
    [largeText]: { whiteSpace: "normal" },
  },
  noBadge: {
    backgroundColor: GreyColors.smoke95,
    borderRadius: BorderRadius.medium,
    height: 34,
    width: 34,
  },
});

/**
 * Case doesn't matter, and a missing status counts as not detected. A detected crop shows
 * "auto-detected" in place of its acreage.
 */
const isDetected = ({ status }: FieldCropFragment) => status?.toLowerCase() === "historical";

/** A year's crops on a field, and the ways to change them and to add one. */
export const CropRow = ({
  createCrop,
  cropYear,
  crops,
  editCrop,
  fieldId,
  showAll,
}: CropRowProps) => {
  const { css } = kitStyleSheet;
  // Where the add button stands depends on showAll. Alone, it follows the last crop and passes
  // only the field; a year without crops has no button here, since CropHistory shows its own.
  // Among other years, only an empty one has a button, and it passes its cropYear along, as
  // several years stand on the page.
  return (
    <div className={css(styles.row, showAll && styles.amongOthers)}>
      {showAll && <h3 className={css(styles.year)}>{cropYear}</h3>}
      <div className={css(styles.crops)}>
        {crops.map((crop) => (
          <div key={crop.id} className={css(styles.crop)}>
            <CropBadge abbr={crop.commodity.abbr} color={crop.commodity.color} />
            <div className={css(styles.name)}>
              {crop.commodity.name}
              <div className={css(styles.area)}>
                {isDetected(crop) ? "auto-detected" : `${formatHundredths(crop.acreage)} ac`} ·{" "}
                <Button color="primary" link onClick={() => editCrop(crop)} size="mn">
                  {isDetected(crop) ? "Change" : "Edit"}
                </Button>
              </div>
            </div>
            {!showAll && crop === crops.at(-1) && (
              <Button
                color="primary"
                hollow
                onClick={() => createCrop(fieldId)}
                style={{ marginLeft: "auto" }}
              >
                + Add crop
              </Button>
            )}
          </div>
        ))}
        {showAll && crops.length === 0 && (
          <div className={css(styles.crop)}>
            <div className={css(styles.noBadge)} />
            <Button hollow onClick={() => createCrop(fieldId, { cropYear })}>
              Add crop
            </Button>
          </div>
        )}
      </div>
    </div>
  );
};
