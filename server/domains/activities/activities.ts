/*
 * Serves activities to the GraphQL API: lists them by filter, changes their status, and notifies
 * the people who are given work. Saving is left to saveActivity, and costs are resolved when asked
 * for instead of being stored. Inputs pass through inputsOf first, which gives them the activity
 * id that their own resolvers need.
 */
import orderBy from "lodash-es/orderBy.js";
import type { Domain, Resolver } from "../../domain.ts";
import { demandPresent } from "../../refusal.ts";
import type { PersonFields } from "../../session/person.ts";
import type { ActivityTypeRecord } from "../activityTypes.ts";
import type { CropValues } from "../fields/cropRules.ts";
import {
  type ActivityRecord,
  type ActivityValues,
  type AppliedInput,
  inputsOf,
} from "./activityRecords.ts";
import { activityCosts, inputCosts } from "./costs.ts";
import { acresOfInput } from "./inputAmounts.ts";
import { saveActivity } from "./saveActivity.ts";

const getActivities: Resolver = (_, args, { records }) => {
  const { activityTypeCategories: categories, cropYear, crops, fields, products } = args;
  // An activity without a type has no category, so it drops out as soon as categories are asked
  // for.
  const hasCategory = ({ type }: ActivityRecord) =>
    categories.includes(records.get<ActivityTypeRecord>("ActivityType", type)?.category);
  // An activity stores no crop year. Year, fields and crops therefore select crops first, and the
  // activities are found through the ids of those.
  const worked = records.list<CropValues>("Crop", { cropYear, field: fields, id: crops });
  const cropIds = worked.map(({ id }) => id);
  const activities = records
    .relatedToAny<ActivityValues>("Activity", "crop", cropIds)
    .filter(
      (activity) =>
        (!categories || hasCategory(activity)) &&
        (!products || activity.inputs.some(({ product }) => products.includes(product))),
    );
  // A field's page shows the first ones.
  return orderBy(activities, "date", "desc");
};

const setActivityStatus: Resolver = (_, { activities, status }, visit) => ({
  ok: true,
  activities: activities.map((id: number) => visit.change("Activity", id, { status })),
});

/** The people who are to do the work see it among their alerts. */
const sendWorkOrderNotification: Resolver = (_, { message, users }, { person, records }) => {
  // Checked before the loop, so that an unknown id is noticed before the first notification is
  // created. A missing list counts as absent, while an empty one passes and notifies nobody.
  demandPresent({ users: users?.every((id: number) => records.get("Person", id)) ?? false });
  for (const user of users) {
    records.create("UserNotification", {
      type: "work-orders",
      title: `${person.firstName} ${person.lastName} assigned work to you`,
      body: message ?? "",
      data: {},
      user,
    });
  }
  return { ok: true };
};

/** What is done on the fields, and what is to be done. */
export const activities: Domain = {
  rights: { read: "activities", write: "activities", delete: "activities" },
  records: {
    Activity: {
      save: saveActivity,
      // Recordings go with their activity, which is what refers to them.
      removed: ({ recordings }: ActivityRecord, visit) => {
        for (const id of recordings) visit.remove("AARRecording", id);
      },
    },
  },
  resolvers: {
    Query: { getActivities },
    Mutation: { sendWorkOrderNotification, setActivityStatus },
    Activity: { ...activityCosts, inputs: inputsOf },
    ActivityInput: {
      ...inputCosts,
      // The whole activity is fetched because an input without an area takes over its acreage.
      acreage: (input: AppliedInput, _, { records }) =>
        acresOfInput(input, records.demand<ActivityValues>("Activity", input.activity)),
    },
    Person: {
      // Trimming removes the space that an empty first or last name would leave.
      name: ({ firstName, lastName }: PersonFields) => `${firstName} ${lastName}`.trim(),
    },
  },
};
