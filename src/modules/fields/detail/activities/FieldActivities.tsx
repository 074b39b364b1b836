import { groupBy, orderBy } from "lodash-es";
import { useActivityList } from "@/collection/graphql/activities";
import { useFieldCropsByField } from "@/collection/graphql/fieldCrops";
import { useUnits } from "@/collection/graphql/units";
import { ActivityEditorProvider } from "@/components/activity/list";
import { useCropDialog } from "@/components/crop";
import { BlankDetail, FailedDetail } from "@/components/field/detail";
import { UIColors } from "@/components/ro-ru/colors";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { LoadingWrapper } from "@/components/ro-ru/feedback";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { FieldActivitiesTable } from "./FieldActivitiesTable";

/** As high as the usual work of a crop, so that what follows stays where it is. */
const loading = <LoadingWrapper minHeight={220} />;

interface FieldActivitiesProps {
  fieldId: number;
  /** Without a year, the crops of all years are listed with their work. */
  year?: number;
}

const styles = kitStyleSheet.create({
  crops: { display: "flex", flexDirection: "column", gap: Spacing.large },
  heading: {
    color: UIColors.quiet,
    fontSize: Typography.sizes.mn,
    letterSpacing: "0.04em",
    margin: `0 0 ${Spacing.small}`,
    textTransform: "uppercase",
  },
});

const { css } = kitStyleSheet;

/** The work on a field, crop by crop. */
export const FieldActivities = ({ fieldId, year }: FieldActivitiesProps) => {
  const [{ createCrop }, cropDialog] = useCropDialog();
  const { fieldCrops, ...crops } = useFieldCropsByField({ fieldId, year });
  // All crops in one request, as a field may have had twenty.
  const { activities, ...list } = useActivityList({ cropYear: year, fieldId });
  const units = useUnits();

  const renderCrops = () => {
    if (!fieldCrops.length) {
      if (crops.isLoading) return loading;
      if (crops.hasFailed) {
        return <FailedDetail onRetry={crops.readAgain} subject="The activities" />;
      }
      const cropYear = year ?? new Date().getFullYear();
      return (
        <BlankDetail onClick={() => createCrop(fieldId, { cropYear })}>
          Add a crop to log activities
          <span>Add {cropYear} crop</span>
        </BlankDetail>
      );
    }
    if (list.isLoading || units.isLoading) return loading;
    if (!activities) return <FailedDetail onRetry={list.readAgain} subject="The activities" />;
    // A dose without its unit would read as another one.
    if (!units.data) return <FailedDetail onRetry={units.readAgain} subject="The units" />;

    const activitiesByCrop = groupBy(activities, ({ crop }) => crop.id);
    const newestFirst = orderBy(
      fieldCrops,
      ["cropYear", ({ commodity }) => commodity.name],
      ["desc", "asc"],
    );
    return (
      <div className={css(styles.crops)}>
        {newestFirst.map((crop) => (
          <section key={crop.id}>
            <h3 className={css(styles.heading)}>
              {crop.commodity.name} {crop.cropYear}
            </h3>
            <FieldActivitiesTable activities={activitiesByCrop[crop.id] ?? []} crop={crop} />
          </section>
        ))}
      </div>
    );
  };
  // The forms stay open while the records are read again.
  return (
    <ActivityEditorProvider>
      {renderCrops()}
      {cropDialog}
    </ActivityEditorProvider>
  );
};
