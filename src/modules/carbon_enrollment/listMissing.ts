import { sumBy } from "lodash-es";
import type { CarbonEnrollment, EnrollmentData } from "@/components/enrollment";
import { states } from "@/lib/states";

/** What a partner must know, and how the form speaks of it. */
const needed: readonly [keyof EnrollmentData, string][] = [
  ["name", "legal farm name"],
  ["firstName", "first name"],
  ["lastName", "last name"],
  ["email", "email"],
  ["phone", "phone"],
  ["address", "street"],
  ["city", "city"],
  ["state", "state"],
  ["postalCode", "postal code"],
  ["has_made_practice_change", "your answer in step 3"],
  ["checked", "your permission"],
];

/** What the user has still to do before the farm can join. */
export const listMissing = (
  { data, selectedFields }: Pick<CarbonEnrollment, "data" | "selectedFields">,
  minAcreage = 0,
): string[] => {
  // Most countries have none.
  const hasNoStates = !states[data.country];
  const missing = needed.filter(([name]) => !data[name] && !(name === "state" && hasNoStates));
  const hasLand = selectedFields.length > 0 && sumBy(selectedFields, "acreage") >= minAcreage;
  const land = minAcreage ? `fields of at least ${minAcreage} acres` : "a field";
  return [...(hasLand ? [] : [land]), ...missing.map(([, label]) => label)];
};
