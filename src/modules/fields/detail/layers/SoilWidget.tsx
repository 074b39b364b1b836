/*
 * Shows what soils a field lies on, as a small map beside a table of shares. The field's soil
 * layer is read by field id, and its geometry goes into one Soil object, which both draws the map
 * and yields the rows. SoilWidget picks one of four bodies in turn: loading, failure, NoSoil when
 * there are no groups or no geometry, and otherwise the map with its table. The link to the full
 * map appears only when there are groups to show there.
 */
import { useMemo } from "react";
import { useSoilLayers } from "@/collection/graphql/fieldLayers";
import type { BasicFieldFragment, FieldLayerFragment } from "@/collection/graphql/generated";
import { BlankDetail, DetailsWidget, FailedDetail } from "@/components/field/detail";
import { BasicFieldMap } from "@/components/field/map";
import { TOO_BIG_ACREAGE } from "@/components/field/utils";
import { BorderRadius, Spacing } from "@/components/ro-ru/constants";
import { LoadingWrapper } from "@/components/ro-ru/feedback";
import { Col, Row } from "@/components/ro-ru/grid";
import { Link } from "@/components/ro-ru/link";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { Body, Col as Cell, Table, Row as TableRow } from "@/components/ro-ru/table";
import { addressOf } from "@/lib/addressOf";
import { writeDecimals } from "@/lib/decimal";
import { History } from "@/lib/history";
import { Soil } from "@/lib/map";

const styles = kitStyleSheet.create({
  map: { borderRadius: BorderRadius.medium, height: "14.5rem", overflow: "hidden" },
  swatch: {
    borderRadius: BorderRadius.small,
    display: "inline-block",
    height: "1.25rem",
    marginRight: Spacing.small,
    verticalAlign: "middle",
    width: "1.25rem",
  },
});

/**
 * The layer is returned with its groups, so that the map and the table are drawn from the same
 * Soil.
 */
const summarize = ({ geometry }: FieldLayerFragment) => {
  const layer = new Soil({ geometry });
  return { groups: layer.group(), layer };
};

const NoSoil = ({ field }: { field: BasicFieldFragment }) => {
  // A field with an outline has been drawn already, so only the missing data needs explaining. A
  // field without geometry, or with a mere point, goes on to the request to draw its shape.
  if (field.geometry && field.geometry.type !== "Point") {
    // A field of exactly TOO_BIG_ACREAGE acres is not too big and gets the text about the
    // location.
    const isTooBig = field.acreage > TOO_BIG_ACREAGE;
    return (
      <BlankDetail>
        Soil data is unavailable for{" "}
        {isTooBig ? `fields larger than ${TOO_BIG_ACREAGE} acres.` : "this location."}
      </BlankDetail>
    );
  }
  return (
    <BlankDetail>
      <span>
        <Link href={addressOf.fieldEditor(field.id)}>
          <b>Draw the shape of this field</b>
        </Link>{" "}
        to see soil texture and slope.
      </span>
    </BlankDetail>
  );
};

/** What a field's ground is made of. */
export const SoilWidget = ({ field }: { field: BasicFieldFragment }) => {
  const { hasFailed, loading, readAgain, soilLayers } = useSoilLayers({ fieldId: field.id });
  // Only the first layer counts. With an empty list this is undefined, which useMemo below passes
  // on instead of calling summarize.
  const survey = soilLayers.at(0);
  // The grouping is done again only when the survey changes, and the map keeps receiving the same
  // Soil between renders.
  const soil = useMemo(() => survey && summarize(survey), [survey]);
  const url = addressOf.fieldLayers(field.id, { type: "soil.ssurgo" });
  const { css } = kitStyleSheet;

  const renderBody = () => {
    // Loading and failure must be ruled out before the groups are looked at, or a field still
    // being read would be told that it has no soil data.
    if (loading) return <LoadingWrapper />;
    if (hasFailed) return <FailedDetail onRetry={readAgain} subject="The soils" />;
    if (!soil?.groups.length || !field.geometry) return <NoSoil field={field} />;
    return (
      <Row>
        <Col md={4}>
          <BasicFieldMap
            className={css(styles.map)}
            geometry={field.geometry}
            layer={soil.layer}
            onClick={() => History.navigate(url, { trigger: true })}
          />
        </Col>
        <Col md={8}>
          <Table>
            <Body>
              {soil.groups.map(({ acreage, color, coverage, name }) => (
                <TableRow key={name}>
                  <Cell>
                    <span className={css(styles.swatch)} style={{ backgroundColor: color }} />
                    {name}
                  </Cell>
                  <Cell align="right">{acreage} ac</Cell>
                  <Cell align="right">{writeDecimals(coverage, 1)}%</Cell>
                </TableRow>
              ))}
            </Body>
          </Table>
        </Col>
      </Row>
    );
  };
  return (
    <DetailsWidget
      title="Soil"
      more={soil?.groups.length ? "Full soil map" : undefined}
      moreUrl={url}
    >
      {renderBody()}
    </DetailsWidget>
  );
};
