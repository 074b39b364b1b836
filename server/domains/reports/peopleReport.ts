import dayjs from "dayjs";
import sumBy from "lodash-es/sumBy.js";
import { naturalSort } from "@/lib/format/naturalSort";
import type { TabularReport } from "./report.ts";
import { listWork } from "./work.ts";

/** Who worked where in a month. */
export const peopleReport: TabularReport = {
  id: "work-by-person",
  title: "Work by person",
  description: "The work of a month, person by person, as a check of their hours.",
  type: "tabular",
  areas: ["activities"],
  parameters: () => [
    { id: "year", type: "year", title: "Year", default: dayjs().year(), required: true },
    { id: "month", type: "month", title: "Month", default: dayjs().month() + 1, required: true },
    { id: "activity_types", type: "activity_types", title: "Activity types" },
  ],
  columns: () => [
    { id: "person", title: "Person", isRequired: true },
    { id: "date", title: "Date", kind: "day", isRequired: true },
    { id: "type", title: "Activity", isRequired: true },
    { id: "field", title: "Field" },
    { id: "acres", title: "Acres", kind: "number" },
    { id: "notes", title: "Notes" },
  ],
  run: (given, { records }) => {
    const month = dayjs()
      .year(given.yearOf("year"))
      .month(given.wholeOf("month", 1, 12, dayjs().month() + 1) - 1);
    const period = {
      first: month.startOf("month").format("YYYY-MM-DD"),
      last: month.endOf("month").format("YYYY-MM-DD"),
    };
    const works = listWork(given, period, records);
    const rows = works
      .flatMap(({ activity, field, people, type }) =>
        (people.length ? people : ["Nobody named"]).map((person) => ({
          person,
          date: activity.date,
          type,
          field: field.name,
          acres: activity.acreage,
          notes: activity.notes,
        })),
      )
      .sort((a, b) => naturalSort(a.person, b.person));
    // What two people have done together is listed for each of them, but was worked once.
    const acres = sumBy(works, ({ activity }) => activity.acreage);
    return { rows, total: { person: "Total", acres } };
  },
};
