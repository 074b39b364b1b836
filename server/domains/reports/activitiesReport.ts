import sumBy from "lodash-es/sumBy.js";
import { may } from "../../session/rights.ts";
import { costOfInputs, costOfWork } from "../activities/costs.ts";
import type { TabularReport } from "./report.ts";
import { tell } from "./tell.ts";
import { listWork, workParameters } from "./work.ts";

/** What was done on the farm. */
export const activitiesReport: TabularReport = {
  id: "activities",
  title: "Activities",
  description: "All field work of a period, and who did it.",
  type: "tabular",
  areas: ["activities"],
  parameters: () => [
    { id: "dates", type: "date_range", title: "Dates", required: true },
    ...workParameters,
    { id: "planned", type: "boolean", title: "Include planned work" },
  ],
  columns: ({ person }) => [
    { id: "date", title: "Date", kind: "day", isRequired: true },
    { id: "type", title: "Activity", isRequired: true },
    { id: "field", title: "Field", isRequired: true },
    { id: "group", title: "Field group" },
    { id: "crop", title: "Crop" },
    { id: "acres", title: "Acres", kind: "number" },
    { id: "status", title: "Status" },
    { id: "people", title: "People" },
    ...(may(person, "is_financial", "read")
      ? ([
          { id: "work_cost", title: "Activity cost", kind: "money" },
          { id: "input_cost", title: "Input cost", kind: "money" },
        ] as const)
      : []),
    { id: "notes", title: "Notes" },
  ],
  run: (given, { records }) => {
    const statuses = given.isSet("planned") ? (["DONE", "PLANNED"] as const) : (["DONE"] as const);
    const rows = listWork(given, given.periodOf("dates"), records, [...statuses]).map(
      ({ activity, commodity, field, group, people, type }) => ({
        date: activity.date,
        type,
        field: field.name,
        group: group?.name,
        crop: commodity.name,
        acres: activity.acreage,
        status: tell("ActivityStatus", activity.status),
        people: people.join(", "),
        work_cost: costOfWork(activity, records),
        input_cost: costOfInputs(activity, records),
        notes: activity.notes,
      }),
    );
    return {
      rows,
      total: {
        date: "Total",
        acres: sumBy(rows, "acres"),
        work_cost: sumBy(rows, "work_cost"),
        input_cost: sumBy(rows, "input_cost"),
      },
    };
  },
};
