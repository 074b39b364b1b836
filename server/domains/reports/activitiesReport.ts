/*
 * Lists the field work of a chosen period as a table with one row per piece of work. The
 * parameters say what can be asked, list turns the answers into a call of listWork, and each
 * column reads its cell from the works that come back. Costs are worked out per row from the
 * activity and the records.
 */
import { costOfInputs, costOfWork } from "../activities/costs.ts";
import { tell } from "./tell.ts";
import { createTabularReport } from "./toTable.ts";
import { listWork, workParameters } from "./work.ts";

/** What was done on the farm. */
export const activitiesReport = createTabularReport({
  id: "activities",
  title: "Activities",
  description: "All field work of a period, and who did it.",
  areas: ["activities"],
  // The ids given here are the keys by which list reads the answers, so the two must change
  // together.
  parameters: () => [
    { id: "dates", type: "date_range", title: "Dates", required: true },
    ...workParameters,
    { id: "planned", type: "boolean", title: "Include planned work" },
  ],
  list: (given, { records }) => {
    // Planned work joins the finished work when it is asked for, and never replaces it.
    const statuses = given.isSet("planned") ? (["DONE", "PLANNED"] as const) : (["DONE"] as const);
    // The spread turns the readonly tuple into a plain array.
    return listWork(given, given.periodOf("dates"), records, [...statuses]);
  },
  columns: ({ records }) => [
    {
      ...{ id: "date", title: "Date", kind: "day", isRequired: true },
      read: ({ activity }) => activity.date,
    },
    { id: "type", title: "Activity", isRequired: true, read: ({ type }) => type },
    { id: "field", title: "Field", isRequired: true, read: ({ field }) => field.name },
    { id: "group", title: "Field group", read: ({ group }) => group?.name },
    { id: "crop", title: "Crop", read: ({ commodity }) => commodity.name },
    {
      ...{ id: "acres", title: "Acres", kind: "number", total: "sum" },
      read: ({ activity }) => activity.acreage,
    },
    {
      ...{ id: "status", title: "Status" },
      read: ({ activity }) => tell("ActivityStatus", activity.status),
    },
    { id: "people", title: "People", read: ({ people }) => people.join(", ") },
    {
      ...{ id: "work_cost", title: "Activity cost", kind: "money", total: "sum" },
      area: "is_financial",
      read: ({ activity }) => costOfWork(activity, records),
    },
    {
      ...{ id: "input_cost", title: "Input cost", kind: "money", total: "sum" },
      area: "is_financial",
      // Inputs are counted apart from the work itself, so the full cost of an activity is this
      // column plus the one before.
      read: ({ activity }) => costOfInputs(activity, records),
    },
    { id: "notes", title: "Notes", read: ({ activity }) => activity.notes },
  ],
});
