/*
 * Gathers the activities of a period for reports, each with its crop's commodity, field, group,
 * people and type looked up. The query on the records narrows by date, field, status and type.
 * Commodity and field group are reached through the crop and the field, so they are filtered after
 * each activity has been described.
 */
import type { ActivityStatus } from "@/collection/graphql/generated";
import type { Period } from "@/lib/paymentDays";
import { between, type Records } from "../../records.ts";
import type { PersonFields } from "../../session/person.ts";
import type { ActivityRecord, ActivityValues } from "../activities/activityRecords.ts";
import type { ActivityTypeRecord } from "../activityTypes.ts";
import type { CropRecord } from "../fields/cropRules.ts";
import type { FieldRecord } from "../fields/fieldRules.ts";
import type { Commodity } from "../fields/yields.ts";
import type { Given } from "./given.ts";
import type { Parameter } from "./report.ts";

/** An activity with all that a report tells of it. */
export interface Work {
  activity: ActivityRecord;
  commodity: Commodity;
  field: FieldRecord;
  /**
   * Missing where no group is found for the field. Such work drops out as soon as particular
   * groups are asked for.
   */
  group?: { id: number; name: string };
  people: string[];
  /** "Other" where nobody has said what it was. */
  type: string;
}

/**
 * listWork reads the given values by these same ids, so a renamed id must change in both places.
 */
export const workParameters: Parameter[] = [
  { id: "activity_types", type: "activity_types", title: "Activity types" },
  { id: "commodities", type: "commodities", title: "Crops" },
  { id: "fields", type: "fields", title: "Fields" },
  { id: "field_groups", type: "field_groups", title: "Field groups" },
];

/**
 * Crop, field and commodity are needed for every activity, while a group, a person or a type may
 * be missing. People who aren't found are left out of the list.
 */
export const describeWork = (activity: ActivityRecord, records: Records): Work => {
  const crop = records.demand<CropRecord>("Crop", activity.crop);
  const field = records.demand<FieldRecord>("Field", activity.field);
  return {
    activity,
    commodity: records.demand<Commodity>("Commodity", crop.commodity),
    field,
    group: records.get<{ name: string }>("FieldGroup", field.group),
    people: activity.people
      .flatMap((id) => records.get<PersonFields>("Person", id) ?? [])
      .map(({ firstName, lastName }) => `${firstName} ${lastName}`.trim()),
    type: records.get<ActivityTypeRecord>("ActivityType", activity.type)?.name ?? "Other",
  };
};

/**
 * No list lets everything pass, but an empty list lets nothing pass.
 */
const isAmong = (wanted: readonly number[] | undefined, id: unknown) =>
  !wanted || wanted.includes(Number(id));

/** The work of a period that the parameters ask for, one day after the other. */
export const listWork = (
  given: Given,
  period: Period,
  records: Records,
  statuses: ActivityStatus[] = ["DONE"],
) => {
  // The names stand in the order of the variables on the left. idsOf is handed over as a bare
  // function, so it must work without its object.
  const [types, commodities, fields, groups] = [
    "activity_types",
    "commodities",
    "fields",
    "field_groups",
  ].map(given.idsOf);
  // Dates are compared as text, and work of the same day keeps the order in which the records gave
  // it.
  return records
    .list<ActivityValues>("Activity", {
      date: between(period.first, period.last),
      field: fields,
      status: statuses,
      type: types,
    })
    .map((activity) => describeWork(activity, records))
    .filter(
      ({ commodity, group }) => isAmong(commodities, commodity.id) && isAmong(groups, group?.id),
    )
    .sort((a, b) => a.activity.date.localeCompare(b.activity.date));
};
