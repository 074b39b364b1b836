import { keyBy, partition, sortBy } from "lodash-es";
import type { BasicFieldFragment } from "@/collection/graphql/generated";
import type { FieldRainfall, RecentRainfall } from "@/collection/graphql/weather";

type Fields = readonly BasicFieldFragment[];

/** Names that are numbers come first, by their value. */
export const sortByName = (fields: Fields): BasicFieldFragment[] => {
  const isNumber = ({ name }: BasicFieldFragment) =>
    name.trim() !== "" && !Number.isNaN(Number(name));
  const [numbers, words] = partition(fields, isNumber);
  return [
    ...sortBy(numbers, ({ name }) => Number.parseInt(name, 10)),
    ...sortBy(words, ({ name }) => name.toLowerCase()),
  ];
};

/**
 * Rain of the last 24 hours first, then older rain, each from least to most ("asc") or from most to
 * least ("desc"). The rainfall comes in the first of these orders. Fields without any stand at the
 * dry end.
 */
export const sortByRain = (
  fields: Fields,
  rainfall: FieldRainfall<RecentRainfall>,
  direction: "asc" | "desc",
): BasicFieldFragment[] => {
  if (!rainfall) return [...fields];
  const byId = keyBy(fields, "id");
  const wet = [...rainfall].filter(([fieldId]) => byId[fieldId]);
  const [recent, older] = partition(wet, ([, { state }]) => state === "recent").map((part) =>
    part.map(([fieldId]) => byId[fieldId]),
  );
  const dry = sortBy(
    fields.filter(({ id }) => !rainfall.has(id)),
    ["name", "id"],
  );
  if (direction === "asc") return [...dry, ...recent, ...older];
  return [...[...recent].reverse(), ...[...older].reverse(), ...dry];
};
