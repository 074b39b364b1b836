/*
 * Leads a user through the two steps that a field needs before its weather can be counted from
 * planting: adding a crop for the year, then logging its planting. One banner serves both, and
 * whether a crop is known decides its text, its button and the permission it needs. The query for
 * crops runs only while the banner is needed, and is repeated after each step. The crop dialog and
 * the planting workflow are drawn outside the banner's condition, so they stay open when it goes.
 */
import { useQuery } from "@apollo/client/react";
import dayjs from "dayjs";
import { useState } from "react";
import { getFieldCropsAndActivities } from "@/collection/graphql/activities";
import { marketingClient } from "@/collection/graphql/clients";
import type { FieldCropFragment } from "@/collection/graphql/generated";
import { WriteActivityWorkflow } from "@/components/activity";
import { useCropDialog } from "@/components/crop";
import { Button } from "@/components/ro-ru/button";
import { GreyColors } from "@/components/ro-ru/colors";
import { BorderRadius, Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { useBoolean, usePermissions } from "@/hooks";

interface PlantingBannerProps {
  fieldId: number;
  /** Nothing has been planted yet. Windows opened from here stay when that changes. */
  isNeeded: boolean;
  year: number;
}

const { banner } = kitStyleSheet.create({
  banner: {
    backgroundColor: GreyColors.smoke96,
    borderRadius: BorderRadius.medium,
    marginBottom: Spacing.large,
    padding: Spacing.large,
    textAlign: "center",
    "> p": { margin: `0 0 ${Spacing.regular}` },
  },
});

/** Today's day in another year. */
const getActivityDateString = (year: number): string =>
  dayjs()
    .add(year - dayjs().year(), "year")
    .format("YYYY-MM-DD");

/** Asks for the crop, and then for its planting, as rain and heat count from there. */
export const PlantingBanner = ({ fieldId, isNeeded, year }: PlantingBannerProps) => {
  const [{ createCrop }, cropDialog] = useCropDialog();
  const [isPlanting, { on: startPlanting, off: endPlanting }] = useBoolean();
  const { canWrite } = usePermissions();
  // Bridges the time between storing a crop and reading it again, so the button moves on to
  // planting at once. It is used only if its cropYear equals the year shown, as the year may
  // change while this stays mounted.
  const [newCrop, setNewCrop] = useState<FieldCropFragment>();
  const { data, refetch } = useQuery(getFieldCropsAndActivities, {
    client: marketingClient,
    skip: !isNeeded,
    variables: { cropYear: year, fieldId },
  });

  // What the form has stored counts before it has been read again.
  const crop = data?.crops.at(-1) ?? (newCrop?.cropYear === year ? newCrop : undefined);
  const readAgain = () => {
    // The data client tells of a failure.
    refetch().catch(() => {});
  };
  const addCrop = () =>
    createCrop(
      fieldId,
      { cropYear: year },
      {
        // The list is read again even when no crop is handed over.
        onUpdate: (created) => {
          if (created) setNewCrop(created);
          readAgain();
        },
      },
    );
  // The workflow is closed first and does not wait for the new read.
  const completePlanting = () => {
    endPlanting();
    readAgain();
  };
  // The banner waits for data, so it does not ask for a crop before the existing ones are known.
  // Adding a crop needs write access to fields, logging a planting needs it for activities. The
  // planting starts with today's day in the crop year: on 2024-02-29 with the year 2023, dayjs
  // gives 2023-02-28, as that year has no 29 February.
  return (
    <>
      {isNeeded && data && canWrite(crop ? "activities" : "fields") && (
        <div className={kitStyleSheet.css(banner)}>
          <p>
            Add a {year} {crop ? "planting" : "crop"} to this field to see more accurate rainfall
            and heat stress
          </p>
          <Button color="primary" onClick={crop ? startPlanting : addCrop}>
            {crop ? "Log planting" : "Add Crop"}
          </Button>
        </div>
      )}
      {cropDialog}
      {isPlanting && (
        <WriteActivityWorkflow
          defaults={{ crop, date: getActivityDateString(year), type: "PLANTING" }}
          onCompletion={completePlanting}
        />
      )}
    </>
  );
};
