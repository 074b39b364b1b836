/*
 * Lays out one crop's yield: a heading, the map, and the figures beside it. It keeps no state of
 * its own. The map and the figures get the same layer and maps, so that both speak of the same
 * data.
 */
import type { FieldLayerFragment } from "@/collection/graphql/generated";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { largeText } from "@/components/ro-ru/styles/mediaQueries";
import type { YieldCrop } from "./getAverageYieldData";
import { YieldInfo } from "./YieldInfo";
import { YieldMap, type YieldMaps } from "./YieldMap";

interface CropYieldProps {
  crop: YieldCrop;
  fieldId: number;
  layer?: FieldLayerFragment;
  maps: YieldMaps;
}

/**
 * The margin stands only between crops, not after the last. The minWidth of 0 lets the figures
 * shrink below the width of their content, which a flex item does not do by default; with large
 * text they move below the map.
 */
const styles = kitStyleSheet.create({
  crop: { ":not(:last-of-type)": { marginBottom: Spacing.large } },
  heading: { fontSize: Typography.sizes.lg, margin: `0 0 ${Spacing.small}` },
  columns: { display: "flex", gap: Spacing.regular, [largeText]: { flexDirection: "column" } },
  map: { flex: "none", width: "50%", "@media (min-width: 40em)": { width: "25%" } },
  info: { flex: 1, minWidth: 0 },
});

/** One crop's yield, on a map and in figures. */
export const CropYield = ({ crop, fieldId, layer, maps }: CropYieldProps) => {
  const { css } = kitStyleSheet;
  // Only the figures wait for the maps; YieldMap is rendered during loading too.
  return (
    <section className={css(styles.crop)}>
      <h3 className={css(styles.heading)}>
        {crop.commodity.name} {crop.cropYear}
      </h3>
      <div className={css(styles.columns)}>
        <div className={css(styles.map)}>
          <YieldMap fieldId={fieldId} layer={layer} maps={maps} />
        </div>
        <div className={css(styles.info)}>
          {maps.isLoading ? "loading..." : <YieldInfo crop={crop} layer={layer} maps={maps} />}
        </div>
      </div>
    </section>
  );
};
