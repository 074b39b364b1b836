/*
 * Stacks the widgets of the main column on a field's page, from the crop status down to the soil.
 * The year is passed to the parts that depend on it: crop status, imagery, activities, scouting,
 * yield and loads. Attachments, soil and the table of facts get none, so another year leaves their
 * props as they are. The "more" links lead to the matching aspect of the same field.
 */
import { DetailsWidget } from "@/components/field/detail";
import { useEnterpriseFeature } from "@/hooks";
import { addressOf } from "@/lib/addressOf";
import { FieldActivities } from "./activities/FieldActivities";
import { Attachments } from "./attachments/Attachments";
import type { FieldPartProps } from "./FieldPartProps";
import { FieldDetailsTable } from "./facts/FieldDetailsTable";
import { SatelliteImagery } from "./layers/SatelliteImagery";
import { SoilWidget } from "./layers/SoilWidget";
import { Loads } from "./loads/Loads";
import { ScoutingNotes } from "./scouting/ScoutingNotes";
import { CropStatusSummary } from "./weather/CropStatusSummary";
import { Yield } from "./yield/Yield";

/** What was done on a field in the crop year, and what came of it. */
export const FieldDetails = ({ field, isMobile, onEdit, year }: FieldPartProps) => {
  // Without this feature the whole Loads section is left out, its title and link included.
  const hasLoads = useEnterpriseFeature("legacy_storage_and_loads");
  // The table of facts closes this column on mobile, while FieldSidebar draws it in the other
  // views. The two conditions must stay opposite, or the table would appear twice or not at all.
  // Its `onAddLandValue` opens the same form as the page's edit button.
  return (
    <>
      <DetailsWidget>
        <CropStatusSummary cropYear={year} fieldId={field.id} />
      </DetailsWidget>
      <SatelliteImagery acreage={field.acreage} fieldId={field.id} year={year} />
      <DetailsWidget
        title="Activities"
        more="All activities"
        moreUrl={addressOf.fieldAspect(field.id, "activities")}
      >
        <FieldActivities fieldId={field.id} year={year} />
      </DetailsWidget>
      <DetailsWidget
        title="Scouting"
        more="All notes"
        moreUrl={addressOf.fieldAspect(field.id, "scouting")}
      >
        <ScoutingNotes fieldId={field.id} fieldName={field.name} year={year} />
      </DetailsWidget>
      <DetailsWidget
        title="Yield"
        more="All yield"
        moreUrl={addressOf.fieldAspect(field.id, "yield")}
      >
        <Yield fieldId={field.id} year={year} />
      </DetailsWidget>
      <DetailsWidget
        title="Attachments"
        more="All attachments"
        moreUrl={addressOf.fieldAspect(field.id, "attachments")}
      >
        <Attachments fieldId={field.id} />
      </DetailsWidget>
      {hasLoads && (
        <DetailsWidget
          title="Loads"
          more="All loads"
          moreUrl={addressOf.fieldAspect(field.id, "loads")}
        >
          <Loads fieldId={field.id} year={year} />
        </DetailsWidget>
      )}
      <SoilWidget field={field} />
      {isMobile && (
        <DetailsWidget title="Field Details">
          <FieldDetailsTable fieldId={field.id} onAddLandValue={onEdit} />
        </DetailsWidget>
      )}
    </>
  );
};
