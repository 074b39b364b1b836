/*
 * Reads a field by its id and lays its facts out as a definition list, followed by its notes and
 * agreements. Waiting and failure take the place of all of it, so the agreements are asked for
 * here only after the field has come.
 */
import type { Geometry } from "geojson";
import { capitalize } from "lodash-es";
import { GET_FIELD } from "@/collection/graphql/fields";
import { useUnits } from "@/collection/graphql/units";
import { useReading } from "@/collection/graphql/useReading";
import { FailedDetail } from "@/components/field/detail";
import { Spacing } from "@/components/ro-ru/constants";
import { Definition, DefinitionList } from "@/components/ro-ru/display";
import { LoadingWrapper } from "@/components/ro-ru/feedback";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { useEnterpriseFeature, useReleaseFeature } from "@/hooks";
import { EstimatedLandValue } from "./EstimatedLandValue";
import { FieldAgreements } from "./FieldAgreements";

interface FieldDetailsTableProps {
  fieldId: number;
  onAddLandValue: () => void;
}

/**
 * Line breaks typed into the notes are kept by pre-line, and a long word breaks instead of running
 * out of the page.
 */
const { notes } = kitStyleSheet.create({
  notes: { marginTop: Spacing.regular, overflowWrap: "anywhere", whiteSpace: "pre-line" },
});

const describePlace = (centroid: Geometry | null) => {
  // Besides a missing centroid this rules out shapes whose coordinates are nested lists and not a
  // single position.
  if (centroid?.type !== "Point") return null;
  // GeoJSON puts the longitude first, while the text starts with the latitude: [-93.5, 42] becomes
  // "42.00000, -93.50000".
  const [longitude, latitude] = centroid.coordinates;
  return `${latitude.toFixed(5)}, ${longitude.toFixed(5)}`;
};

/** What is recorded of a field. */
export const FieldDetailsTable = ({ fieldId, onAddLandValue }: FieldDetailsTableProps) => {
  const { data, isLoading, readAgain } = useReading(GET_FIELD, {
    keepsFormer: false,
    variables: { fieldId },
  });
  const { findEnumValue } = useUnits();
  // This and the release feature below must both be on for the source to be listed.
  const hasMachineData = useEnterpriseFeature("machine_data");
  const hasImport = useReleaseFeature("manual-import");
  const field = data?.field;
  if (isLoading) return <LoadingWrapper />;
  // No field after loading counts as a failure, whether the reading failed or found nothing.
  if (!field) return <FailedDetail onRetry={readAgain} subject="The field's details" />;

  const { county, section, source, township } = field;
  // Missing values go to Definition as null, undefined or false without a check here; the page's
  // test expects no "Lat/Lng" for a field without a place. A landlord is passed on only if the
  // field is rented, even when one is recorded for an owned field.
  return (
    <>
      <DefinitionList>
        <EstimatedLandValue field={field} onAddLandValue={onAddLandValue} />
        <Definition term="Lat/Lng">{describePlace(field.centroid)}</Definition>
        <Definition term="County">{county?.name}</Definition>
        <Definition term="Township Name">{township?.name}</Definition>
        <Definition term="Section">{section?.name}</Definition>
        <Definition
          term={
            <>
              Township/
              <wbr />
              Range
            </>
          }
        >
          {township?.range}
        </Definition>
        <Definition term="FSA Zuvu">{field.fsaZuvu}</Definition>
        <Definition term="FSA Tract">{field.fsaTract}</Definition>
        <Definition term="Irrigated">{field.isIrrigated ? "Yes" : "No"}</Definition>
        <Definition term="Ownership">{field.isRented ? "Rented" : "Owned"}</Definition>
        {hasMachineData && hasImport ? (
          <Definition term="Source">
            {capitalize(findEnumValue("FieldSource", source)?.display)}
          </Definition>
        ) : null}
        <Definition term="Landlord">{field.isRented && field.landlord}</Definition>
      </DefinitionList>
      {field.notes && <p className={kitStyleSheet.css(notes)}>{field.notes}</p>}
      <FieldAgreements fieldId={fieldId} />
    </>
  );
};
