import { sumBy } from "lodash-es";
import { useMemo } from "react";
import { useYearFieldCrops } from "@/collection/graphql/fieldCrops";
import type { BasicFieldFragment } from "@/collection/graphql/generated";
import { Borders, Spacing } from "@/components/ro-ru/constants";
import { filterBarStyles } from "@/components/ro-ru/filter-bar";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { CropAcreageBar } from "./CropAcreageBar";
import { formatAcres } from "./formatAcres";
import { SummaryFigure } from "./SummaryFigure";
import { summarizeCrops } from "./summarizeCrops";

export interface FieldSummaryProps {
  /** Those listed. */
  fields: readonly BasicFieldFragment[];
  totalFieldCount: number;
  year: number;
}

const styles = kitStyleSheet.create({
  row: {
    alignItems: "center",
    borderBottom: Borders.regular,
    borderTop: Borders.regular,
    display: "flex",
    gap: Spacing.xxlarge,
    padding: `${Spacing.small} 0`,
  },
  bar: {
    flex: 1,
    minWidth: 0,
    "@media (max-width: 59.9375em)": { display: "none" },
  },
});

/** What the listed fields amount to. */
export const FieldSummary = ({ fields, totalFieldCount, year }: FieldSummaryProps) => {
  const { crops, error, loading } = useYearFieldCrops(year);
  const areCropsKnown = !loading && !error;
  const summary = useMemo(() => summarizeCrops(fields, crops), [fields, crops]);
  const { css } = kitStyleSheet;
  return (
    <div className={css(styles.row)}>
      <SummaryFigure
        figure={`${fields.length} of ${totalFieldCount}`}
        caption={totalFieldCount === 1 ? "Field" : "Fields"}
      />
      <SummaryFigure
        figure={`${areCropsKnown ? formatAcres(summary.planted) : "–"} ac`}
        caption="Crop acreage"
      />
      <div className={css(styles.bar)}>{areCropsKnown && <CropAcreageBar summary={summary} />}</div>
      <SummaryFigure
        className={css(filterBarStyles.hide_on_mobile)}
        figure={`${formatAcres(sumBy(fields, "acreage"))} ac`}
        caption="Field acreage"
      />
    </div>
  );
};
