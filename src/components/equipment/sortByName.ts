import { sortBy } from "lodash-es";

/** Machines by name, capital letters before small ones, as all lists of them are ordered. */
export const sortByName = <Machine extends { name: string }>(
  machines: readonly Machine[] | null | undefined,
): Machine[] => sortBy(machines, "name");
