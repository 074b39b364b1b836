import type {
  CreateActivityTypeInput,
  UpdateActivityTypeInput,
} from "@/collection/graphql/generated";
import { prepareMutation } from "../../prepareMutation";
import { archiveActivityType } from "../mutations/archiveActivityType";
import { createActivityType } from "../mutations/createActivityType";
import { unarchiveActivityType } from "../mutations/unarchiveActivityType";
import { updateActivityType } from "../mutations/updateActivityType";

const lists = ["getActivityTypes"];
const archive = prepareMutation(archiveActivityType, lists);
const create = prepareMutation(createActivityType, lists);
const unarchive = prepareMutation(unarchiveActivityType, lists);
const update = prepareMutation(updateActivityType, lists);

/** Nobody waits for an archive, and the data client tells of its failure. */
const ignoreFailure = () => {};

const activityTypeMutations = {
  archiveActivityType: (id: number): void => {
    archive({ id }).catch(ignoreFailure);
  },
  createActivityType: (activityType: CreateActivityTypeInput) => create({ activityType }),
  unarchiveActivityType: (id: number): void => {
    unarchive({ id }).catch(ignoreFailure);
  },
  updateActivityType: (activityType: UpdateActivityTypeInput) => update({ activityType }),
};

/** Changes the farm's kinds of work, and keeps every list of them current. */
export const useActivityTypeMutations = () => activityTypeMutations;
