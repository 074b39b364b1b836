/*
 * Shows the satellite pictures of a field from a period at the end of a year: the latest on a map,
 * those before it as a list of links. The year gives the period, the hook reads its layers, and
 * the newest few are split into the latest and the rest. Waiting, failure, a field that is too big
 * and a period without pictures each put something else in their place.
 */
import dayjs from "dayjs";
import { useMemo } from "react";
import { sanitizeImagery, useImageryLayers } from "@/collection/graphql/fieldLayers";
import type { FieldLayerFragment } from "@/collection/graphql/generated";
import { DetailsWidget, FailedDetail } from "@/components/field/detail";
import { ImageryBlankSlate } from "@/components/field/ImageryBlankSlate";
import { BasicFieldMap } from "@/components/field/map";
import { TOO_BIG_ACREAGE } from "@/components/field/utils";
import { UIColors } from "@/components/ro-ru/colors";
import { BorderRadius, Borders, Spacing, Typography } from "@/components/ro-ru/constants";
import { BlankSlate, Well } from "@/components/ro-ru/display";
import { LoadingWrapper } from "@/components/ro-ru/feedback";
import { Col, Row } from "@/components/ro-ru/grid";
import { IconContainer } from "@/components/ro-ru/icon";
import { Link } from "@/components/ro-ru/link";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { addressOf } from "@/lib/addressOf";
import { History } from "@/lib/history";

interface SatelliteImageryProps {
  acreage: number;
  fieldId: number;
  year: number;
}

/**
 * The most pictures shown at once: one on the map and up to five in the list.
 */
const limit = 6;
/**
 * The length of the period, counted back from its end.
 */
const days = 90;
const source = "Sentinel-2 Imagery";

const styles = kitStyleSheet.create({
  map: { borderRadius: BorderRadius.medium, marginBottom: Spacing.regular, overflow: "hidden" },
  heading: { fontSize: Typography.sizes.lg, margin: 0 },
  note: { color: UIColors.quiet, fontSize: Typography.sizes.mn },
  recentHeading: { color: UIColors.quiet, fontSize: Typography.sizes.sm, margin: 0 },
  line: { borderLeft: Borders.regular, listStyle: "none", margin: "1rem 0 0 1rem", padding: 0 },
  picture: { alignItems: "center", display: "flex", gap: Spacing.small, padding: "0.5rem 0" },
  icon: {
    backgroundColor: UIColors.white,
    border: Borders.regular,
    borderRadius: "50%",
    color: UIColors.quiet,
    display: "flex",
    marginLeft: "-1rem",
    padding: Spacing.xxsmall,
  },
});

/** The end of the year, or today, and the days before. */
const getPeriod = (year: number) => {
  const today = dayjs();
  // The current year ends today, as its last day may still be ahead. Any other year ends on its
  // last day: 2023 gives 2023-10-02 to 2023-12-31.
  const end = year === today.year() ? today : dayjs(`${year}-12-31`);
  const format = "YYYY-MM-DD";
  return { endDate: end.format(format), startDate: end.subtract(days, "day").format(format) };
};

/**
 * The date in the details goes first; the record's own stands in when there is none.
 */
const describeDate = ({ date, details }: FieldLayerFragment) =>
  dayjs(details?.date ?? date).format("MMM DD YYYY");

const LatestPicture = ({ record, url }: { record: FieldLayerFragment; url: string }) => {
  // The layer is worked out again only for another record, so that a mere new render doesn't hand
  // the map a new object.
  const { layer } = useMemo(() => sanitizeImagery(record, "True Color"), [record]);
  const { css } = kitStyleSheet;
  // Without a geometry only the map is left out; the heading and the date remain.
  return (
    <>
      {record.field.geometry && (
        <BasicFieldMap
          backdrop
          centroid={record.field.centroid}
          className={css(styles.map)}
          geometry={record.field.geometry}
          layer={layer}
          onClick={() => History.navigate(url, { trigger: true })}
        />
      )}
      <h3 className={css(styles.heading)}>Latest Image • True Color</h3>
      <div className={css(styles.note)}>
        {describeDate(record)} • {source}
      </div>
    </>
  );
};

/** A field as satellites have seen it lately. */
export const SatelliteImagery = ({ acreage, fieldId, year }: SatelliteImageryProps) => {
  const { hasFailed, imageryLayers, loading, readAgain } = useImageryLayers({
    ...getPeriod(year),
    fieldId,
  });
  // The layers are taken to come oldest first. Of eight, slice(-6) keeps the third to the eighth,
  // and reverse puts the eighth in front as the latest. As slice makes a new array, reverse
  // doesn't disturb the hook's own. Without layers, latest is undefined and recent is empty.
  const [latest, ...recent] = imageryLayers.slice(-limit).reverse();
  // The title of the widget asks for the address without an id, each picture with its own.
  const getUrl = (id?: number) => addressOf.fieldLayers(fieldId, { type: "imagery", id });
  const { css } = kitStyleSheet;

  const renderBody = () => {
    // As high as a picture with its caption, so that what follows stays where it is.
    if (loading) return <LoadingWrapper minHeight={380} />;
    if (hasFailed) return <FailedDetail onRetry={readAgain} subject="The satellite pictures" />;
    // Has to stand before the general blank slate, which would otherwise answer for big fields
    // too. Acreage matters only when there is no picture: those that exist are shown for a field
    // of any size.
    if (!latest && acreage > TOO_BIG_ACREAGE) {
      return (
        <BlankSlate>
          Satellite imagery is unavailable for fields larger than {TOO_BIG_ACREAGE} acres.
        </BlankSlate>
      );
    }
    if (!latest) {
      return (
        <Well>
          <ImageryBlankSlate />
        </Well>
      );
    }
    // The second column is left out when the latest picture is the only one, so that no heading
    // stands above an empty list.
    return (
      <Row>
        <Col sm={6}>
          <LatestPicture record={latest} url={getUrl(latest.id)} />
        </Col>
        {recent.length > 0 && (
          <Col xs={0} sm={6}>
            <h3 className={css(styles.recentHeading)}>RECENT IMAGES</h3>
            <ul className={css(styles.line)}>
              {recent.map((record) => (
                <li key={record.id} className={css(styles.picture)}>
                  <span className={css(styles.icon)}>
                    <IconContainer icon="imagery" size="medium" />
                  </span>
                  <div>
                    <Link href={getUrl(record.id)}>{describeDate(record)}</Link>
                    <div className={css(styles.note)}>{source}</div>
                  </div>
                </li>
              ))}
            </ul>
          </Col>
        )}
      </Row>
    );
  };
  // The title is a link only if there is a picture to look at.
  return (
    <DetailsWidget title={latest ? <Link href={getUrl()}>Imagery</Link> : "Imagery"}>
      {renderBody()}
    </DetailsWidget>
  );
};
