import { marketingClient } from "@/collection/graphql/clients";
import type {
  ActivityInputInput,
  ActivityListFragmentFragment,
  CreateActivityInput,
} from "@/collection/graphql/generated";
import { openSaving } from "@/lib/saving";
import { activityRequests } from "./activityRequests";

type PerCrop = "acreage" | "crop" | "geometricCircumference" | "geometry";

/** What activities on several crops have in common. */
export type SharedActivity = Omit<CreateActivityInput, PerCrop> & { inputs: ActivityInputInput[] };

const openActivity = (activity: CreateActivityInput) => {
  const said = { activity };
  // Nobody else changes an activity while its own form still waits for an answer.
  const saving = openSaving({ requests: activityRequests, toValues: () => said.activity });
  return {
    giveUp: saving.giveUp,
    save: async (latest: CreateActivityInput) => {
      const stored = await saving.save(latest, (input) => input);
      said.activity = latest;
      return stored;
    },
  };
};

/** Those whose activity is not stored yet, by the id of their crop. They last as long as the form. */
export type OpenActivities = Map<number, ReturnType<typeof openActivity>>;

/** Both lists have one entry for each crop, in the order of the crops. */
interface BulkCreation {
  /** Nothing where the creation failed. */
  activities: (ActivityListFragmentFragment | null | undefined)[];
  /** What went wrong, where it did. */
  errors: (string | undefined)[];
}

/** Once for all crops, as a farm's list is long. Who shows it tells of a failure. */
const readListsAgain = () => {
  const include = [
    "getActivityList",
    "getFieldCropsAndActivities",
    "getMinimalActivityList",
    "getPlantedCropsForField",
  ];
  marketingClient.refetchQueries({ include }).catch(() => {});
};

/** Only the single crop of an activity tells on which part of it a product was applied. */
const toNewInput = ({ id, ...input }: ActivityInputInput, isSingle: boolean) => {
  const area = isSingle ? (input.area ?? null) : null;
  return { ...input, area, areaUnit: area === null ? null : input.areaUnit };
};

/**
 * Stores an activity on each of the crops. It doesn't fail: one crop's failure leaves the others be,
 * and the answer tells which are stored.
 */
export const bulkActivityCreate = async (
  activityData: SharedActivity,
  bulkAttributes: readonly Pick<CreateActivityInput, PerCrop>[],
  open: OpenActivities = new Map(),
): Promise<BulkCreation> => {
  const isSingle = bulkAttributes.length <= 1;
  const activities: BulkCreation["activities"] = [];
  const errors: BulkCreation["errors"] = [];

  const store = async (attributes: Pick<CreateActivityInput, PerCrop>, position: number) => {
    const { crop } = attributes;
    const inputs = activityData.inputs.map((input) => toNewInput(input, isSingle));
    const activity = { ...activityData, ...attributes, inputs };
    const saving = open.get(crop) ?? openActivity(activity);
    open.set(crop, saving);
    try {
      activities[position] = await saving.save(activity);
      errors[position] = undefined;
      open.delete(crop);
    } catch (error) {
      activities[position] = undefined;
      errors[position] = error instanceof Error ? error.message : String(error);
    }
  };

  await Promise.all(bulkAttributes.map(store));
  readListsAgain();
  return { activities, errors };
};
