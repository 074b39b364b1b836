/*
 * Reads the crops of a field, for one year or for all, and renders a CropRow per year. Waiting,
 * failure and a single year without crops each take the place of the rows. The dialog stands
 * beside them and serves the buttons that add and edit crops.
 */
import { groupBy, range } from "lodash-es";
import { useFieldCropsByField } from "@/collection/graphql/fieldCrops";
import { useCropDialog } from "@/components/crop";
import { FailedDetail } from "@/components/field/detail";
import { Button } from "@/components/ro-ru/button";
import { Spacing } from "@/components/ro-ru/constants";
import { LoadingWrapper } from "@/components/ro-ru/feedback";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { CropRow } from "./CropRow";

interface CropHistoryProps {
  fieldId: number;
  /** Lists every year from the newest to the first with a crop, in place of one. */
  showAll?: boolean;
  year?: number;
}

const { blank } = kitStyleSheet.create({
  blank: { "> p": { marginBottom: Spacing.regular, marginTop: 0 }, textAlign: "center" },
});

const listYears = (cropYears: number[], year?: number) => {
  // This year and the given one count as known, so there is a year to list even without crops.
  const known = [...cropYears, new Date().getFullYear(), ...(year ? [year] : [])];
  // Counts down, as the start is above the end, and leaves the end out: 2021 and 2024 give
  // range(2024, 2020), which is 2024, 2023, 2022 and 2021.
  return range(Math.max(...known), Math.min(...known) - 1);
};

/** What grows on a field in a year, or what grew there in all years. */
export const CropHistory = ({ fieldId, showAll = false, year }: CropHistoryProps) => {
  const [{ createCrop, editCrop }, cropDialog] = useCropDialog();
  // With showAll a given year doesn't limit the reading; it only makes sure that the list reaches
  // that year.
  const shownYear = showAll ? undefined : year;
  const reading = useFieldCropsByField({ fieldId, year: shownYear });
  const { fieldCrops } = reading;
  const hasCrops = fieldCrops.length > 0;

  const renderCrops = () => {
    if (reading.isLoading) return <LoadingWrapper />;
    if (reading.hasFailed) return <FailedDetail onRetry={reading.readAgain} subject="The crops" />;
    // In the list of all years this is skipped, and each empty year gets its own button from its
    // row.
    if (shownYear && !hasCrops) {
      return (
        <div className={kitStyleSheet.css(blank)}>
          <p>You haven't added any {shownYear} crops yet</p>
          <Button color="primary" hollow onClick={() => createCrop(fieldId)}>
            + Add crop
          </Button>
        </div>
      );
    }
    const cropsByYear = groupBy(fieldCrops, "cropYear");
    const cropYears = fieldCrops.map(({ cropYear }) => cropYear);
    return (shownYear ? [shownYear] : listYears(cropYears, year)).map((cropYear) => (
      <CropRow
        key={cropYear}
        createCrop={createCrop}
        cropYear={cropYear}
        crops={cropsByYear[cropYear] ?? []}
        editCrop={editCrop}
        fieldId={fieldId}
        showAll={!shownYear}
      />
    ));
  };
  // The form stays open while the crops are read again.
  return (
    <>
      {renderCrops()}
      {cropDialog}
    </>
  );
};
