/*
 * Creates, updates, archives and unarchives kinds of work. The mutations are prepared once, as the
 * module loads, and share one list of query names. The form's requests go through the same
 * functions as the hook, but wait for the answer and take the record out of it.
 */
import type {
  ActivityTypeFragment,
  CreateActivityTypeInput,
  UpdateActivityTypeInput,
} from "@/collection/graphql/generated";
import type { Change, RecordRequests } from "@/lib/saving";
import { prepareMutation } from "../../prepareMutation";
import { readCurrent } from "../../readCurrent";
import { archiveActivityType } from "../mutations/archiveActivityType";
import { createActivityType } from "../mutations/createActivityType";
import { unarchiveActivityType } from "../mutations/unarchiveActivityType";
import { updateActivityType } from "../mutations/updateActivityType";
import { GET_ACTIVITY_TYPES_AND_CATEGORIES } from "../queries/getActivityTypes";

/**
 * The name of the operation within the query, not of the constant that holds it; the two must
 * change together.
 */
const lists = ["getActivityTypes"];
const archive = prepareMutation(archiveActivityType, lists);
const create = prepareMutation(createActivityType, lists);
const unarchive = prepareMutation(unarchiveActivityType, lists);
const update = prepareMutation(updateActivityType, lists);

/** Nobody waits for an archive, and the data client tells of its failure. */
const ignoreFailure = () => {};

const activityTypeMutations = {
  // Returns nothing, so a caller can't tell when it ends. The catch keeps a failure from becoming
  // an unhandled rejection.
  archiveActivityType: (id: number): void => {
    archive({ id }).catch(ignoreFailure);
  },
  createActivityType: (activityType: CreateActivityTypeInput, change?: Change) =>
    create({ activityType }, change),
  unarchiveActivityType: (id: number): void => {
    unarchive({ id }).catch(ignoreFailure);
  },
  updateActivityType: (activityType: UpdateActivityTypeInput, change?: Change) =>
    update({ activityType }, change),
};

/** For the form of a kind of work. */
export const activityTypeRequests: RecordRequests<CreateActivityTypeInput, ActivityTypeFragment> = {
  type: "ActivityType",
  // Yields undefined if the answer holds no record, while a rejection passes on to the caller.
  create: async (activityType, change) =>
    (await activityTypeMutations.createActivityType(activityType, change)).data?.createActivityType
      ?.activityType,
  // Reads all kinds and picks one by its id; an unknown id yields undefined.
  read: async (id) => {
    const { activityTypes } = await readCurrent(GET_ACTIVITY_TYPES_AND_CATEGORIES, {});
    return activityTypes.find((activityType) => activityType.id === id);
  },
  // The id follows the spread, so it wins over one among the values.
  update: async (id, values, change) =>
    (await activityTypeMutations.updateActivityType({ ...values, id }, change)).data
      ?.updateActivityType?.activityType,
};

/** Changes the farm's kinds of work, and keeps every list of them current. */
export const useActivityTypeMutations = () => activityTypeMutations;
