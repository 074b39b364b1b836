/*
 * Lists the work of one month with a row for each person who took part, sorted by name. The month
 * is turned into a period for listWork, and each work is then copied once for each of its people.
 * The total undoes this copying, so it can be smaller than the sum of the rows.
 */
import dayjs from "dayjs";
import sumBy from "lodash-es/sumBy.js";
import uniqBy from "lodash-es/uniqBy.js";
import { naturalSort } from "@/lib/format/naturalSort";
import { createTabularReport } from "./toTable.ts";
import { listWork } from "./work.ts";

/** Who worked where in a month. */
export const peopleReport = createTabularReport({
  id: "work-by-person",
  title: "Work by person",
  description: "The work of a month, person by person, as a check of their hours.",
  areas: ["activities"],
  parameters: () => [
    { id: "year", type: "year", title: "Year", default: dayjs().year(), required: true },
    { id: "month", type: "month", title: "Month", default: dayjs().month() + 1, required: true },
    { id: "activity_types", type: "activity_types", title: "Activity types" },
  ],
  list: (given, { records }) => {
    // The parameter counts months from 1 and dayjs from 0, so 5 becomes 4, which is May. On the
    // 31st, dayjs shortens the day to fit the month instead of running into the next one.
    const month = dayjs()
      .year(given.yearOf("year"))
      .month(given.wholeOf("month", 1, 12, dayjs().month() + 1) - 1);
    const period = {
      first: month.startOf("month").format("YYYY-MM-DD"),
      last: month.endOf("month").format("YYYY-MM-DD"),
    };
    return listWork(given, period, records)
      .flatMap((work) =>
        (work.people.length ? work.people : ["Nobody named"]).map((person) => ({
          ...work,
          person,
        })),
      )
      .sort((a, b) => naturalSort(a.person, b.person));
  },
  columns: () => [
    { id: "person", title: "Person", isRequired: true, read: ({ person }) => person },
    {
      id: "date",
      title: "Date",
      kind: "day",
      isRequired: true,
      read: ({ activity }) => activity.date,
    },
    { id: "type", title: "Activity", isRequired: true, read: ({ type }) => type },
    { id: "field", title: "Field", read: ({ field }) => field.name },
    {
      id: "acres",
      title: "Acres",
      kind: "number",
      // The acres of the whole activity, not a share: two people on 40 acres show 40 each.
      read: ({ activity }) => activity.acreage,
      // What two people have done together is listed for each of them, but was worked once.
      total: (works) => sumBy(uniqBy(works, "activity.id"), "activity.acreage"),
    },
    { id: "notes", title: "Notes", read: ({ activity }) => activity.notes },
  ],
});
