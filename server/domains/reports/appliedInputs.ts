import type { ActivityValues, InputValues } from "../activities/activityRecords.ts";
import { acresOfInput, amountOfInput } from "../activities/inputAmounts.ts";
import { tell } from "./tell.ts";
import type { ReadingColumn } from "./toTable.ts";

/** An input of an activity, with how much of it went where. */
export const describeInput = (input: InputValues, activity: ActivityValues) => ({
  acres: acresOfInput(input, activity),
  amount: amountOfInput(input, activity),
  input,
});

/** How much was applied, as all reports tell it. */
export const amountColumns: ReadingColumn<ReturnType<typeof describeInput>>[] = [
  {
    id: "rate",
    title: "Rate per acre",
    kind: "number",
    places: 4,
    read: ({ acres, amount }) => (acres ? amount / acres : null),
  },
  { id: "amount", title: "Total amount", kind: "number", read: ({ amount }) => amount },
  {
    id: "unit",
    title: "Unit",
    read: ({ input }) => tell("ActivityInputAmountUnit", input.amountUnit),
  },
];
