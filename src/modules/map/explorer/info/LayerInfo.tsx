/*
 * Lays out whatever details a layer has, leaving out the parts that are missing. The chosen soil
 * and the colouring are both held outside: a click on a row reports the soil's id, the switch
 * reports an imagery type, and the new values come back as props.
 */
import type { LayerData } from "@/collection/graphql/fieldLayers";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import type { ImageryType } from "../layerTypes";
import { ImageryTour } from "../tour/ImageryTour";
import { Legend } from "./Legend";
import { SoilRow } from "./SoilRow";
import { VariabilitySwitch } from "./VariabilitySwitch";

interface LayerInfoProps {
  layer: LayerData;
  /** How the satellite picture is coloured, when there is one. */
  imageryType?: ImageryType;
  onImageryType: (type: ImageryType) => void;
  /** The chosen soil's. */
  selectedId: number | string | null;
  /** Gets the id of a soil. */
  onClick: (id: number | string) => void;
}

const styles = kitStyleSheet.create({
  body: { display: "grid", gap: Spacing.xsmall, marginTop: Spacing.small },
  highlights: { display: "grid", gridTemplateColumns: "7fr 5fr" },
  figure: { fontSize: Typography.sizes.lg, fontWeight: Typography.weights.medium },
});

/** The figures, colours and soils of the layer on the map. */
export const LayerInfo = ({
  layer: { cloudCoverage, highlights = [], info = [], learnMore, legend },
  imageryType,
  onImageryType,
  selectedId,
  onClick,
}: LayerInfoProps) => {
  // True for "NDVI" and "NDVI_relative" alike, so the switch stays visible in both positions. It
  // is undefined when no satellite picture is shown.
  const isVegetation = imageryType?.startsWith("NDVI");
  const { css } = kitStyleSheet;
  // A coverage of undefined hides the sentence about clouds, while null is told as 0% and 12.6 as
  // 13%. While `selectedId` is null no soil is faded; with soils 1, 2 and 3 and 2 chosen, 1 and 3
  // fade.
  return (
    <div className={css(styles.body)}>
      {highlights.length > 0 && (
        <div className={css(styles.highlights)}>
          {highlights.map(([label, value]) => {
            // Splits at the space to set the number larger than its unit: "180 bu/ac" gives "180"
            // and "bu/ac". A value without a space has no unit, and React renders nothing for it.
            const [figure, unit] = value.split(" ");
            return (
              <div key={label}>
                <span className={css(styles.figure)}>{figure}</span> {unit}
                <div>{label}</div>
              </div>
            );
          })}
        </div>
      )}
      {cloudCoverage !== undefined && (
        <div>This image contains approximately {Math.round(cloudCoverage ?? 0)}% clouds.</div>
      )}
      {learnMore && <ImageryTour>Learn more</ImageryTour>}
      {isVegetation && (
        <VariabilitySwitch
          isOn={imageryType === "NDVI_relative"}
          onChange={(isOn) => onImageryType(isOn ? "NDVI_relative" : "NDVI")}
        />
      )}
      {/* The colours of a photograph need no explanation. */}
      {legend && imageryType !== "True Color" && <Legend {...legend} />}
      {info.map((soil, index) => (
        <SoilRow
          key={soil.id}
          id={`layer-info-item-${index + 1}`}
          isFaded={selectedId !== null && soil.id !== selectedId}
          isSelected={soil.id === selectedId}
          onClick={() => onClick(soil.id)}
          soil={soil}
        />
      ))}
    </div>
  );
};
