/*
 * Shows a field's soil survey twice: as a colored layer on the map and as a list of its largest
 * soils. useSoilLayers fetches by field id, and getSoilData turns the first survey into both the
 * layer and the rows, so the two draw on the same data. The geometry serves only the map.
 */
import type { Geometry } from "geojson";
import { useMemo } from "react";
import { useSoilLayers } from "@/collection/graphql/fieldLayers";
import { BasicFieldMap } from "@/components/field/map";
import { BorderRadius, Spacing, Typography } from "@/components/ro-ru/constants";
import { Col, Row } from "@/components/ro-ru/grid";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { getSoilData } from "./getSoilData";
import { ReportCard } from "./ReportCard";

interface SoilMapCardProps {
  fieldId: number;
  geometry: Geometry;
}

const styles = kitStyleSheet.create({
  soils: { listStyle: "none", margin: 0, padding: 0 },
  soil: { display: "flex", gap: Spacing.small, padding: `${Spacing.small} 0` },
  color: { borderRadius: BorderRadius.medium, flex: "none", height: "2.5rem", width: "2.5rem" },
  name: { fontWeight: Typography.weights.bold },
  map: { borderRadius: BorderRadius.medium, height: "14rem", overflow: "hidden" },
});

/**
 * Taken from what getSoilData returns, so a change to its rows reaches this component through the
 * type checker.
 */
type SoilRowProps = ReturnType<typeof getSoilData>["soils"][number];

/**
 * An undefined or empty slope range renders nothing after the acreage. A range of "2-5" adds " ●
 * 2-5% slopes".
 */
const SoilRow = ({ acreage, color, name, slopeRange }: SoilRowProps) => {
  const { css } = kitStyleSheet;
  return (
    <li className={css(styles.soil)}>
      <span className={css(styles.color)} style={{ backgroundColor: color }} />
      <div>
        <div className={css(styles.name)}>{name}</div>
        {acreage} ac{slopeRange && ` ● ${slopeRange}% slopes`}
      </div>
    </li>
  );
};

/** The soils of a field on its map, with the largest ones named. */
export const SoilMapCard = ({ fieldId, geometry }: SoilMapCardProps) => {
  const { hasFailed, loading, readAgain, soilLayers } = useSoilLayers({ fieldId });
  const survey = soilLayers.at(0);
  // getSoilData builds a new Soil layer with each call. The memo hands the map the same layer for
  // as long as the survey is the same object. With no survey the result is undefined, which brings
  // up the card's empty text.
  const soilData = useMemo(() => survey && getSoilData(survey), [survey]);
  const { css } = kitStyleSheet;
  return (
    <ReportCard
      title="Soil maps"
      source="SSURGO"
      isLoading={loading}
      onRetry={hasFailed ? readAgain : undefined}
      emptyText={!soilData && "No soil map is available"}
    >
      <Row middle>
        <Col sm={5}>
          <BasicFieldMap className={css(styles.map)} geometry={geometry} layer={soilData?.layer} />
        </Col>
        <Col sm={7}>
          <ul className={css(styles.soils)}>
            {soilData?.soils.map((soil) => (
              <SoilRow key={soil.id} {...soil} />
            ))}
          </ul>
        </Col>
      </Row>
    </ReportCard>
  );
};
