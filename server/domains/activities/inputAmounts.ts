import type { ActivityValues, InputValues } from "./activityRecords.ts";

const acresInHectare = 2.47105381;

type Worked = Pick<ActivityValues, "acreage">;

/** Without an area of its own, an input covers all that is worked. */
export const acresOfInput = ({ area, areaUnit }: InputValues, { acreage }: Worked) => {
  if (typeof area !== "number") return acreage;
  return areaUnit === "HECTARE" ? area * acresInHectare : area;
};

export const amountOfInput = (input: InputValues, activity: Worked) =>
  input.amountRate === "PER_ACRE" ? input.amount * acresOfInput(input, activity) : input.amount;
