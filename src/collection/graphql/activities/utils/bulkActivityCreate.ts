import { marketingClient } from "@/collection/graphql/clients";
import type {
  ActivityInputInput,
  ActivityListFragmentFragment,
  CreateActivityInput,
} from "@/collection/graphql/generated";
import { isUnanswered, nameChange } from "@/lib/ajax";
import { beginCreation, finishCreation, type UnansweredCreation } from "../../finishCreation";
import { createActivity } from "../mutations/createActivity";
import { updateActivity } from "../mutations/updateActivity";

type PerCrop = "acreage" | "crop" | "geometricCircumference" | "geometry";

/** What activities on several crops have in common. */
export type SharedActivity = Omit<CreateActivityInput, PerCrop> & { inputs: ActivityInputInput[] };

/** By the id of the crop. */
export type UnansweredCreations = ReadonlyMap<number, UnansweredCreation<CreateActivityInput>>;

/** Both lists have one entry for each crop, in the order of the crops. */
interface BulkCreation {
  /** Nothing where the creation failed. */
  activities: (ActivityListFragmentFragment | null | undefined)[];
  /** What went wrong, where it did. */
  errors: (string | undefined)[];
  /** To be handed in with the next try. */
  unanswered: UnansweredCreations;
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

/** A second try may send something else, and takes the notice of the first back all the same. */
const getContext = ({ crop }: CreateActivityInput) => ({
  failureMessage: "An error occurred: one or more activities were not created successfully",
  topic: `new activity on crop ${crop}`,
});

const create = async (activity: CreateActivityInput, key: string) => {
  const { data } = await marketingClient.mutate({
    context: { ...getContext(activity), headers: nameChange(key) },
    mutation: createActivity,
    variables: { activity },
  });
  return data?.createActivity?.activity;
};

const update = async (id: number, activity: CreateActivityInput) => {
  const { geometricCircumference = null, geometry = null } = activity;
  const { data } = await marketingClient.mutate({
    context: getContext(activity),
    mutation: updateActivity,
    variables: { activity: { ...activity, geometricCircumference, geometry, id } },
  });
  return data?.updateActivity?.activity;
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
  unansweredBefore: UnansweredCreations = new Map(),
): Promise<BulkCreation> => {
  const isSingle = bulkAttributes.length <= 1;
  const activities: BulkCreation["activities"] = [];
  const errors: BulkCreation["errors"] = [];
  const unanswered = new Map(unansweredBefore);

  const store = async (attributes: Pick<CreateActivityInput, PerCrop>, position: number) => {
    const { crop } = attributes;
    const inputs = activityData.inputs.map((input) => toNewInput(input, isSingle));
    const activity = { ...activityData, ...attributes, inputs };
    const creation = unanswered.get(crop) ?? beginCreation(activity);
    unanswered.delete(crop);
    try {
      activities[position] = await finishCreation(creation, activity, { create, update });
      errors[position] = undefined;
    } catch (error) {
      activities[position] = undefined;
      errors[position] = error instanceof Error ? error.message : String(error);
      // A refused creation has left nothing behind.
      if (creation.id !== undefined || isUnanswered(error)) unanswered.set(crop, creation);
    }
  };

  await Promise.all(bulkAttributes.map(store));
  readListsAgain();
  return { activities, errors, unanswered };
};
