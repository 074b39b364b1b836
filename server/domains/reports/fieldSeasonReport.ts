/*
 * Tells what was done on each field in a crop year, grouped by field, then crop, then type of
 * work. It loads the crops that match the choices, then the finished activities of those crops,
 * and sorts these by date before they are divided up, so that the tables inherit that order. Each
 * crop gets its yield and total cost, and each type of work one table of activities and one of
 * inputs. What a person may see affects the yield and the costs.
 */
import groupBy from "lodash-es/groupBy.js";
import sumBy from "lodash-es/sumBy.js";
import { naturalSort } from "@/lib/format/naturalSort";
import { may } from "../../session/rights.ts";
import type { Visit } from "../../visit.ts";
import type { ActivityValues } from "../activities/activityRecords.ts";
import { costOfInput, costOfInputs, costOfWork } from "../activities/costs.ts";
import type { CropRecord, CropValues } from "../fields/cropRules.ts";
import { getYield } from "../fields/cropYields.ts";
import { acresOf, type FieldRecord } from "../fields/fieldRules.ts";
import { type Commodity, computeYield } from "../fields/yields.ts";
import { findProduct } from "../products/productRecords.ts";
import { amountColumns, describeInput } from "./appliedInputs.ts";
import { formatCell } from "./formatCell.ts";
import type { FieldSeason, Report, WorkGroup } from "./report.ts";
import { tell } from "./tell.ts";
import { toTable } from "./toTable.ts";
import { describeWork, type Work, workParameters } from "./work.ts";

const canSeeCosts = ({ person }: Visit) => may(person, "is_financial", "read");

/**
 * Tractors come before implements. An id without a record, or a machine without a name, is left
 * out instead of leaving a gap between commas.
 */
const nameMachines = ({ implements: tools, tractors }: ActivityValues, { records }: Visit) =>
  [...tractors, ...tools]
    .flatMap((id) => records.get<{ name: string }>(["Tractor", "Implement"], id)?.name ?? [])
    .join(", ");

/**
 * Needs at least one work, since the name of the group is read from the first. The groups that
 * groupBy makes are never empty.
 */
const describeGroup = (works: Work[], visit: Visit): WorkGroup => {
  const { records } = visit;
  // Both tables build their cost column on this. They differ in what they read: the work alone in
  // one, a single input in the other.
  const cost = { id: "cost", title: "Cost", kind: "money", area: "is_financial" } as const;
  return {
    type: { name: works[0].type },
    activities: toTable(
      visit,
      [
        { id: "date", title: "Date", kind: "day", read: ({ activity }) => activity.date },
        { id: "acres", title: "Acres", kind: "number", read: ({ activity }) => activity.acreage },
        { id: "people", title: "People", read: ({ people }) => people.join(", ") },
        {
          id: "machines",
          title: "Equipment",
          read: ({ activity }) => nameMachines(activity, visit),
        },
        { id: "notes", title: "Notes", read: ({ activity }) => activity.notes },
        { ...cost, read: ({ activity }) => costOfWork(activity, records) },
      ],
      works,
    ),
    inputs: toTable(
      visit,
      [
        { id: "date", title: "Date", kind: "day", read: ({ activity }) => activity.date },
        {
          id: "product",
          title: "Product",
          // The input holds the id of its product, and the cell stays without a name if no such
          // product is found.
          read: ({ input }) => findProduct(records, input.product)?.name,
        },
        ...amountColumns,
        { ...cost, read: ({ activity, input }) => costOfInput(input, activity, records) },
      ],
      works.flatMap(({ activity }) =>
        activity.inputs.map((input) => ({ ...describeInput(input, activity), activity })),
      ),
    ),
  };
};

const describeCrop = (crop: CropRecord, works: Work[], visit: Visit) => {
  const { records } = visit;
  const commodity = records.demand<Commodity>("Commodity", crop.commodity);
  // The crop's own acreage goes first, even if it is 0, and the field's acres step in only when
  // the crop has none.
  const acres = crop.acreage ?? acresOf(records.demand<FieldRecord>("Field", crop.field));
  // Without the right to read scale tickets the yield is computed from the crop, its acres and the
  // commodity alone, without access to the records.
  const harvest = may(visit.person, "scale_tickets", "read")
    ? getYield(crop, acres, commodity, records)
    : computeYield(crop, acres, commodity);
  // There may be no harvest yet, which leaves perAcre undefined. The yield then reads "--", and so
  // does a yield of 0.
  const { perAcre, unit } = harvest ?? {};
  // Work and inputs are added for every activity: 100 and 50 for one and 80 and 20 for another
  // make 250. The sum is always computed, but shown only to those who can see costs.
  const total = sumBy(
    works,
    ({ activity }) => costOfWork(activity, records) + costOfInputs(activity, records),
  );
  return {
    crop: {
      id: crop.id,
      acreage: formatCell(acres, { kind: "number" }),
      commodity: { name: commodity.name },
      yieldPerAcre: perAcre
        ? `${formatCell(perAcre, { kind: "number" })} ${tell("CropYieldUnit", unit)} / ac`
        : "--",
      totalCostTotal: canSeeCosts(visit) ? formatCell(total, { kind: "money" }) : "--",
    },
    activities: Object.values(groupBy(works, "type")).map((group) => describeGroup(group, visit)),
  };
};

/** The story of each field from the first tillage to harvest. */
export const fieldSeasonReport: Report = {
  id: "field-season",
  title: "Field season",
  description: "Everything that was done on each field for a crop, with its inputs and its yield.",
  type: "field-season",
  areas: ["activities", "fields"],
  parameters: () => [
    { id: "year", type: "year", title: "Crop year", default: new Date().getFullYear() },
    ...workParameters,
  ],
  run: (given, visit): FieldSeason[] => {
    const { records } = visit;
    // A crop holds its field but is not filtered by group here, so this choice waits until the
    // field records are loaded further down.
    const groups = given.idsOf("field_groups");
    const types = given.idsOf("activity_types");
    const crops = records.list<CropValues>("Crop", {
      commodity: given.idsOf("commodities"),
      cropYear: given.yearOf("year"),
      field: given.idsOf("fields"),
    });
    // Planned work is left out. An activity without a type counts as type 0, so it disappears once
    // particular types are chosen.
    const works = records
      .relatedToAny<ActivityValues>(
        "Activity",
        "crop",
        crops.map(({ id }) => id),
      )
      .filter(({ status, type }) => status === "DONE" && (!types || types.includes(type ?? 0)))
      .sort((a, b) => a.date.localeCompare(b.date))
      .map((activity) => describeWork(activity, records));
    // A crop without any work has no entry here. It gets an empty list below and stays in the
    // report with its yield.
    const worksByCrop = groupBy(works, ({ activity }) => activity.crop);

    // Two crops on one field in the same year become one entry with both. Each group holds at
    // least one crop, so the first can name the field. Fields are sorted naturally, with "Field 2"
    // before "Field 10".
    return Object.values(groupBy(crops, "field"))
      .map((grown) => ({
        field: records.demand<FieldRecord>("Field", grown[0].field),
        crops: grown.map((crop) => describeCrop(crop, worksByCrop[crop.id] ?? [], visit)),
      }))
      .filter(({ field }) => !groups || groups.includes(field.group ?? 0))
      .sort((a, b) => naturalSort(a.field.name, b.field.name))
      .map(({ field, ...season }) => ({
        ...season,
        field: {
          id: field.id,
          name: String(field.name),
          group: records.get<{ name: string }>("FieldGroup", field.group),
        },
      }));
  },
};
