import { useRef, useState } from "react";
import {
  bulkActivityCreate,
  type UnansweredCreations,
  updateActivity,
} from "@/collection/graphql/activities";
import type { ActivityListFragmentFragment } from "@/collection/graphql/generated";
import { prepareMutation } from "@/collection/graphql/prepareMutation";
import { useBusy } from "@/hooks/useBusy";
import { notify } from "@/lib/channel";
import type { SaveResult } from "../WriteActivityResult";
import type { ActivityBulkAttributes, ActivityCrop, ActivityFormData } from "./ActivityFormData";
import {
  prepareActivityForSave,
  prepareCropData,
  prepareForUpdate,
} from "./prepareActivityForSave";

interface Outcome {
  crop: ActivityCrop;
  activity: ActivityListFragmentFragment;
}

interface ActivitySaveOptions {
  crops: readonly ActivityBulkAttributes[];
  filledIn: ActivityFormData;
  /** Some crops have their activity now. Only the others are to be tried again. */
  onPartlyStored: (cropIds: readonly number[]) => void;
  onSaveSuccess: (result: SaveResult) => void;
}

const sendUpdate = prepareMutation(updateActivity, [
  "getActivityById",
  "getActivityList",
  "getFieldCropsAndActivities",
  "getMinimalActivityList",
  "getPlantedCropsForField",
]);

/** Stores what is filled in: one edited activity, or a new one on each crop. */
export const useActivitySave = ({
  crops,
  filledIn,
  onPartlyStored,
  onSaveSuccess,
}: ActivitySaveOptions) => {
  const [isSaving, run] = useBusy();
  const [stored, setStored] = useState<readonly Outcome[]>([]);
  const wantsNotice = useRef(false);
  const unanswered = useRef<UnansweredCreations>(new Map());

  const finish = (outcomes: readonly Outcome[], failures: number) =>
    onSaveSuccess({
      type: "create",
      activities: [
        ...outcomes.map(({ activity }) => activity),
        ...Array.from({ length: failures }, () => undefined),
      ],
      shouldNotify: wantsNotice.current,
    });

  const create = async () => {
    const activity = prepareActivityForSave(filledIn);
    // The last of several crops is covered whole, as the others were.
    if (stored.length) activity.inputs = activity.inputs.map((input) => ({ ...input, area: null }));
    const creation = await bulkActivityCreate(activity, prepareCropData(crops), unanswered.current);
    unanswered.current = creation.unanswered;
    const created = crops.flatMap(({ crop }, position) => {
      const activity = creation.activities[position];
      return activity ? { activity, crop } : [];
    });
    const outcomes = [...stored, ...created];
    if (created.length === crops.length) return finish(outcomes, 0);
    setStored(outcomes);
    onPartlyStored(created.map(({ crop }) => crop.id));
  };

  const update = async (id: number) => {
    const activity = { ...prepareActivityForSave(filledIn), id };
    const { data } = await sendUpdate({ activity: prepareForUpdate(activity, crops[0]) });
    const updated = data?.updateActivity?.activity;
    if (updated) {
      onSaveSuccess({ type: "update", activity: updated, shouldNotify: wantsNotice.current });
    } else {
      notify("The activity was not updated. Please try again.");
    }
  };

  const save = (shouldNotify: boolean) => {
    wantsNotice.current = shouldNotify;
    const { id } = filledIn;
    // The data client has told the user, and the form stays for another try.
    run(() => (id === undefined ? create() : update(id))).catch(console.error);
  };

  return {
    isSaving,
    save,
    /** The crops that have their activity, while others failed. */
    storedCrops: stored.map(({ crop }) => crop),
    /** Leaves it at what is stored. */
    settle: () => finish(stored, crops.length),
  };
};
