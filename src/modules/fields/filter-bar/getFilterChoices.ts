/*
 * Turns named records into choices for a filter, leaving out nulls and repeated ids.
 */
import { sortBy, uniqBy } from "lodash-es";

interface Named {
  id: number;
  name: string;
}

/** One choice for each record, by name. */
export const getFilterChoices = (records: readonly (Named | null)[]) => {
  const known = records.filter((record): record is Named => record !== null);
  return sortBy(uniqBy(known, "id"), "name").map(({ id, name }) => ({ label: name, value: id }));
};
