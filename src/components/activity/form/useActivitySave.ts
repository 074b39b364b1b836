import { useRef, useState } from "react";
import {
  activityRequests,
  bulkActivityCreate,
  type OpenActivities,
} from "@/collection/graphql/activities";
import type { ActivityListFragmentFragment } from "@/collection/graphql/generated";
import { useBusy } from "@/hooks/useBusy";
import { useSaving } from "@/hooks/useSaving";
import { NotSavedError } from "@/lib/saving";
import type { SaveResult } from "../WriteActivityResult";
import type { ActivityBulkAttributes, ActivityCrop, ActivityFormData } from "./ActivityFormData";
import { formatActivityData, type WritableActivity } from "./formatActivityData";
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
  /** Without an id it is copied. */
  activity?: WritableActivity;
  crops: readonly ActivityBulkAttributes[];
  filledIn: ActivityFormData;
  /** Some crops have their activity now. Only the others are to be tried again. */
  onPartlyStored: (cropIds: readonly number[]) => void;
  onSaveSuccess: (result: SaveResult) => void;
}

type Values = ActivityFormData & ActivityBulkAttributes;

const isStored = (activity?: WritableActivity): activity is WritableActivity & { id: number } =>
  activity?.id !== undefined;

/** What the form says of a stored activity. */
const toValues = (activity?: WritableActivity): Values => {
  const { bulkCreateAttributes = [], form } = formatActivityData(activity);
  return { ...form, ...bulkCreateAttributes[0] };
};

const toInput = (values: Values) => prepareForUpdate(prepareActivityForSave(values), values);

/** Stores what is filled in: one edited activity, or a new one on each crop. */
export const useActivitySave = ({
  activity,
  crops,
  filledIn,
  onPartlyStored,
  onSaveSuccess,
}: ActivitySaveOptions) => {
  const [isSaving, run] = useBusy();
  const [stored, setStored] = useState<readonly Outcome[]>([]);
  const wantsNotice = useRef(false);
  const [openActivities] = useState<OpenActivities>(() => new Map());
  const saving = useSaving({
    record: isStored(activity) ? activity : undefined,
    requests: activityRequests,
    toValues,
  });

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
    const creation = await bulkActivityCreate(activity, prepareCropData(crops), openActivities);
    const created = crops.flatMap(({ crop }, position) => {
      const activity = creation.activities[position];
      return activity ? { activity, crop } : [];
    });
    const outcomes = [...stored, ...created];
    if (created.length === crops.length) return finish(outcomes, 0);
    setStored(outcomes);
    onPartlyStored(created.map(({ crop }) => crop.id));
  };

  const update = async () => {
    const activity = await saving.save({ ...filledIn, ...crops[0] }, toInput);
    onSaveSuccess({ type: "update", activity, shouldNotify: wantsNotice.current });
  };

  const save = (shouldNotify: boolean) => {
    wantsNotice.current = shouldNotify;
    run(filledIn.id === undefined ? create : update).catch((error: unknown) => {
      // The form stays for another try.
      if (!(error instanceof NotSavedError)) throw error;
    });
  };

  return {
    isSaving,
    /** The user closes the form: what it has sent shall not be stored any more. */
    giveUp: () => {
      saving.giveUp();
      for (const open of openActivities.values()) open.giveUp();
    },
    save,
    /** The crops that have their activity, while others failed. */
    storedCrops: stored.map(({ crop }) => crop),
    /** Leaves it at what is stored. */
    settle: () => finish(stored, crops.length),
  };
};
