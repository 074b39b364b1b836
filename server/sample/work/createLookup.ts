import type { Records } from "../../records.ts";

/** Finds the ids of records that the sample names. */
export const createLookup = (records: Records, types: readonly string[], key = "name") => {
  const named = types.flatMap((type) => records.list(type));
  const ids = new Map(named.map((record) => [record[key], record.id]));
  return (name: string): number => {
    const id = ids.get(name);
    if (!id) throw new Error(`The sample farm has no ${name}`);
    return id;
  };
};
