import { get } from "lodash-es";
import { getNaturalKeys } from "@/lib/format";

const isAbsent = (value: unknown) => value === null || value === undefined || value === "";

const toNumber = (value: unknown) => (isAbsent(value) ? Number.NEGATIVE_INFINITY : Number(value));

const toText = (value: unknown) => (isAbsent(value) ? "" : String(value));

/**
 * What to sort by. A column of numbers sorts by their value, any other as people read names: they
 * would put 12.5 before 12.25.
 */
const getKeys = (values: unknown[]): readonly (number | string)[] => {
  const numbers = values.map(toNumber);
  return numbers.some(Number.isNaN) ? getNaturalKeys(values.map(toText)) : numbers;
};

const compare = (first: number | string, second: number | string) => {
  if (first === second) return 0;
  return first < second ? -1 : 1;
};

/** A sorted copy of the records. Equal ones keep their order, whatever the direction. */
export const sortRecords = <Item>(
  records: readonly Item[],
  sortBy: string,
  isAscending: boolean,
): Item[] => {
  const keys = getKeys(records.map((record) => get(record, sortBy)));
  const direction = isAscending ? 1 : -1;
  return records
    .map((record, index) => ({ record, key: keys[index] ?? "" }))
    .sort((first, second) => direction * compare(first.key, second.key))
    .map(({ record }) => record);
};
