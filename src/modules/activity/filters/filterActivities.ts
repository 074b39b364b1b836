/*
 * Narrows a list of activities to those that fit the filters and the search text. Each filter that
 * is set becomes one test, and an activity must pass them all; within one filter, a single
 * matching value is enough. Filters that are not set produce no test and so cost nothing per
 * activity.
 */
import type { ListedActivity } from "../list/useAugmentedActivities";
import type { ActivityFilters } from "./ActivityFilters";

type Test = (activity: ListedActivity) => boolean;

/**
 * Builds the set of wanted ids once and returns a test that looks up whatever ids read finds in an
 * activity. An activity for which read gives an empty list fails.
 */
const hasOneOf = (
  ids: readonly (number | undefined)[],
  read: (activity: ListedActivity) => readonly { id: number }[],
): Test => {
  const wanted = new Set(ids);
  return (activity) => read(activity).some(({ id }) => wanted.has(id));
};

const isRecorded = ({ isAAR }: ListedActivity) => Boolean(isAAR);

/** Where the activity comes from: a person, the recorder in the cab, or another company's data. */
const getSourceTest = (sources: readonly string[]): Test => {
  // The chosen sources are alternatives, so the first that fits decides.
  const providers = new Set(sources);
  return (activity) => {
    if (providers.has("AAR") && isRecorded(activity)) return true;
    // Manual means neither recorded nor machine data.
    if (providers.has("MANUAL") && !isRecorded(activity) && !activity.isMachineData) return true;
    return (activity.machineDataProviders ?? []).some((provider) => providers.has(provider));
  };
};

const getStatusTest = (status: readonly string[]): Test => {
  // Turns the chosen names into three flags, in the order of the array.
  const [done, overdue, planned] = ["DONE", "OVERDUE", "PLANNED"].map((name) =>
    status.includes(name),
  );
  // Overdue work is planned work that is late. With only "PLANNED" chosen, an activity that is
  // planned and overdue is left out; with only "OVERDUE", it is the other way round.
  return ({ isDone, isOverdue, isPlanned }) =>
    Boolean((done && isDone) || (isPlanned && (isOverdue ? overdue : planned)));
};

/** A test for each filter that is set. */
const getTests = (filters: ActivityFilters): Test[] => {
  const { crops, endDate, equipment, fields, people, products, sources, startDate, status, type } =
    filters;
  // An implement and a tractor may share an id, so the kind is part of the key, as in "Tractor 7".
  const machines = new Set(equipment.map(({ __typename, id }) => `${__typename} ${id}`));
  // Days written as "2024-04-15" sort as text in calendar order, so plain comparison works and
  // both end days are included. The String calls only satisfy the types: a null day's test is
  // removed below.
  const tests: [isSet: boolean, test: Test][] = [
    [type.length > 0, hasOneOf(type, ({ type }) => (type ? [type] : []))],
    [endDate !== null, ({ date }) => date <= String(endDate)],
    [startDate !== null, ({ date }) => date >= String(startDate)],
    [products.length > 0, hasOneOf(products, ({ inputs }) => inputs.map(({ product }) => product))],
    [people.length > 0, hasOneOf(people, ({ people }) => people)],
    [sources.length > 0, getSourceTest(sources)],
    [status.length > 0, getStatusTest(status)],
    [crops.length > 0, hasOneOf(crops, ({ crop }) => [crop.commodity])],
    [fields.length > 0, hasOneOf(fields, ({ field }) => [field])],
    [
      equipment.length > 0,
      (activity) =>
        activity.implements.some(({ id }) => machines.has(`Implement ${id}`)) ||
        activity.tractors.some(({ id }) => machines.has(`Tractor ${id}`)),
    ],
  ];
  return tests.filter(([isSet]) => isSet).map(([, test]) => test);
};

/**
 * Finds the text anywhere in the name of the type, field, commodity or an applied product,
 * whatever the case.
 */
const getSearchTest = (search: string): Test => {
  const text = search.trim().toLowerCase();
  // A missing name counts as no match.
  const fits = (name: string | undefined) => name?.toLowerCase().includes(text) ?? false;
  return ({ crop, field, inputs, type }) =>
    fits(type?.name) ||
    fits(field.name) ||
    fits(crop.commodity.name) ||
    inputs.some(({ product }) => fits(product.name));
};

/** The activities that pass every filter and the search, and how many filters are set. */
export const filterActivities = (
  activities: readonly ListedActivity[],
  filters: ActivityFilters,
): { appliedFilterCount: number; filteredActivities: readonly ListedActivity[] } => {
  const tests = getTests(filters);
  // Counted before the search test is added, so a search doesn't raise the number of filters. A
  // start and an end date count as two.
  const appliedFilterCount = tests.length;
  if (filters.search.trim()) tests.push(getSearchTest(filters.search));
  // With no tests the given array itself is returned, which keeps its identity for memos that
  // depend on it.
  const filteredActivities = tests.length
    ? activities.filter((activity) => tests.every((test) => test(activity)))
    : activities;
  return { appliedFilterCount, filteredActivities };
};
