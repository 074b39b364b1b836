/*
 * Draws a field's past crops as a list inside a ReportCard. useCropHistory reads them for the
 * geometry and reports loading, failure or an empty result, which the card turns into its three
 * substitute states. Each remaining entry goes to CropYear, which prefers the farm's own commodity
 * over the name that came with the crop.
 */
import type { Geometry } from "geojson";
import { useCommodities } from "@/collection/graphql/commodities";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { CropBadge } from "@/components/ro-ru/crop-badge";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { ReportCard } from "./ReportCard";
import { type CropSeen, useCropHistory } from "./useCropHistory";

/**
 * This counts entries, not distinct years, taken from the front in the order they arrive. Six
 * fills the grid below exactly: three rows in two columns, running down the left column first.
 */
const SHOWN_YEARS = 6;

const styles = kitStyleSheet.create({
  years: {
    display: "grid",
    gap: Spacing.large,
    gridAutoFlow: "column",
    gridTemplateColumns: "1fr 1fr",
    gridTemplateRows: "repeat(3, auto)",
    listStyle: "none",
    margin: 0,
    padding: `${Spacing.xsmall} 0`,
  },
  year: {
    alignItems: "center",
    display: "flex",
    fontSize: Typography.sizes.lg,
    fontWeight: Typography.weights.medium,
    minWidth: 0,
  },
  crop: { minWidth: 0, overflowWrap: "anywhere" },
});

const CropYear = ({ commodity_id: ids, name, year }: CropSeen) => {
  const { getCommodityById } = useCommodities();
  // An empty id list gives undefined here. Without a commodity, the badge falls back to the first
  // letter of the crop's name on light green, so "Teff" shows "T".
  const commodity = getCommodityById(ids?.[0]);
  const { css } = kitStyleSheet;
  return (
    <li className={css(styles.year)}>
      <CropBadge
        abbr={commodity ? commodity.abbr : name.charAt(0)}
        color={commodity ? commodity.color : "light-green"}
        marginRight="regular"
        size={40}
      />
      <div className={css(styles.crop)}>
        {commodity?.name ?? name}
        <br />
        {year}
      </div>
    </li>
  );
};

/** What grew on a field in the past years. */
export const CropHistoryCard = ({ geometry }: { geometry: Geometry }) => {
  const { crops, hasFailed, readAgain } = useCropHistory(geometry);
  return (
    <ReportCard
      title="Crop history"
      isLoading={!crops && !hasFailed}
      onRetry={hasFailed ? readAgain : undefined}
      emptyText={!crops?.length && "No crop history is available"}
    >
      <ul className={kitStyleSheet.css(styles.years)}>
        {crops?.slice(0, SHOWN_YEARS).map((crop) => (
          <CropYear key={`${crop.year} ${crop.name}`} {...crop} />
        ))}
      </ul>
    </ReportCard>
  );
};
