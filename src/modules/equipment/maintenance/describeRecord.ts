import type { ListedRecord } from "./useRecords";

/** "2024-04-05" reads "4/5/2024". */
const toSlashes = (day: string) => {
  const [year, month, date] = day.split("-").map(Number);
  return `${month}/${date}/${year}`;
};

/** When a machine was worked on, by whom and for how long, as the list tells it. */
export const describeRecord = ({ date, laborHours, people }: ListedRecord) => ({
  date: toSlashes(date),
  people: people.map(({ name }) => name).join(", "),
  time: Number(laborHours) > 0 ? `${laborHours} hours` : "",
});
