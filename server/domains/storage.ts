import mapValues from "lodash-es/mapValues.js";
import { isDay } from "../calendar.ts";
import type { Domain, RestResolver } from "../domain.ts";
import { isDerived, isFlag, isText, isTyped } from "../readValues.ts";
import { demandPresent, demandValid } from "../refusal.ts";
import { collection } from "../rest.ts";
import { may } from "../session/rights.ts";
import type { Visit } from "../visit.ts";
import { poundsOf } from "./fields/harvestLoads.ts";
import type { Commodity } from "./fields/yields.ts";
import { findByNode, inventoryNodeOf } from "./inventoryNode.ts";
import { unitsOfMeasure } from "./units.ts";

type Values = Record<string, unknown>;

const textOf = (value: unknown) => String(value ?? "").trim();
const textOrNull = (value: unknown) => textOf(value) || null;

/** Amounts come as numbers, or as the text that was typed. */
const numberOrNull = (value: unknown) => (textOf(value) ? Number(value) : null);

const isWithin = (value: number | null, most: number) =>
  value === null || (value >= 0 && value <= most);

const isName = (name: string) => name.length > 0 && name.length <= 45;

const saveBin = (sent: Values, before: Values = {}) => {
  const values = { ...before, ...sent };
  const bin = {
    name: textOf(values.name),
    capacity: numberOrNull(values.capacity),
    group: textOrNull(values.group),
    rented: values.rented === true,
    notes: textOrNull(values.notes),
  };
  demandValid({ name: isName(bin.name), capacity: isWithin(bin.capacity, 1e11) });
  return bin;
};

const saveBuyer = (sent: Values, before: Values = {}) => {
  const values = { ...before, ...sent };
  const buyer = {
    name: textOf(values.name),
    city: textOrNull(values.city),
    state: textOrNull(values.state),
    county: textOrNull(values.county),
    phone: textOrNull(values.phone),
    notes: textOrNull(values.notes),
    public: values.public === true,
  };
  demandValid({ name: isName(buyer.name) });
  return buyer;
};

/** Bushels, pounds as the oldest loads have them, and what else grain is weighed in. */
const loadUnits = [
  "bu",
  "lbs",
  ...unitsOfMeasure.filter(({ type }) => type === "WEIGHT").map(({ abbr }) => abbr),
];

/** What a buyer pays is for those who may know the farm's sales. */
const maySeePrice = ({ person }: Visit) => may(person, "contracts", "read");

/** What one unit of the load weighs. */
const weighUnit = ({ amountUnit, commodityId }: Values, { records }: Visit) => {
  const commodity = records.get<Commodity>("Commodity", commodityId);
  return commodity ? poundsOf({ amount: 1, amountUnit: textOf(amountUnit) }, commodity) : 0;
};

/**
 * A form without the price sends it back empty, and what its user can't see stays. In another unit the
 * load is worth the same.
 */
const keepPrice = (values: Values, before: Values, visit: Visit): Values => {
  const { amountUnit, price } = before;
  if (!price || values.amountUnit === amountUnit) return { ...values, price };
  const factor = weighUnit(values, visit) / weighUnit(before, visit);
  // So many digits that the way back leads to the same price.
  const converted = Number((Number(price) * factor).toPrecision(8));
  return { ...values, price: Number.isFinite(converted) ? converted : price };
};

const saveLoad = (sent: Values, visit: Visit, before: Values = {}) => {
  const { records } = visit;
  const changed = { ...before, ...sent };
  const values = maySeePrice(visit) ? changed : keepPrice(changed, before, visit);
  const load = {
    date: textOf(values.date),
    commodityId: numberOrNull(values.commodityId),
    amount: numberOrNull(values.amount),
    amountUnit: textOf(values.amountUnit),
    sourceId: numberOrNull(values.sourceId),
    destinationId: numberOrNull(values.destinationId),
    moisture: numberOrNull(values.moisture),
    price: numberOrNull(values.price),
    ticketNumber: textOrNull(values.ticketNumber),
    notes: textOrNull(values.notes),
    personId: numberOrNull(values.personId),
  };
  demandValid({
    amount: Number(load.amount) > 0,
    amount_unit: load.amountUnit === before.amountUnit || loadUnits.includes(load.amountUnit),
    commodity_id: records.get("Commodity", load.commodityId) !== undefined,
    date: isDay(load.date),
    destination_id: load.sourceId !== load.destinationId,
    moisture: isWithin(load.moisture, 100),
  });
  // A bin or a person may have gone since; only a new choice must exist.
  const isKnown = (name: "destinationId" | "personId" | "sourceId", find: typeof findByNode) =>
    !load[name] || load[name] === before[name] || find(load[name], records) !== undefined;
  demandPresent({
    destination_id: isKnown("destinationId", findByNode),
    person_id: isKnown("personId", (id) => records.get("Person", id)),
    source_id: isKnown("sourceId", findByNode),
  });
  return load;
};

type Describe = (record: { id: number }, visit: Visit) => object;

/** Has all answers tell the records in this way. */
const describedBy = (
  describe: Describe,
  resolvers: Record<string, RestResolver>,
): Record<string, RestResolver> =>
  mapValues(
    resolvers,
    (resolve): RestResolver =>
      (visit, call) => {
        const answer = resolve(visit, call);
        return Array.isArray(answer)
          ? answer.map((record) => describe(record, visit))
          : describe(Object(answer), visit);
      },
  );

/** The records that loads name carry the node by which they do. */
const withNode: Describe = (record) => ({
  ...record,
  inventoryNodeId: inventoryNodeOf(record.id),
});

const withKnownPrice: Describe = (load, visit) =>
  maySeePrice(visit) ? load : { ...load, price: null };

/** A load names its bin and its buyer, so whoever reads loads reads those. */
const loads = "scale_tickets";

/** The farm's bins, the buyers of its grain, and the loads between fields, bins and buyers. */
export const storage: Domain = {
  records: {
    Bin: { save: (values, _, before) => saveBin(values, before) },
    GrainBuyer: { save: (values, _, before) => saveBuyer(values, before) },
    Load: { save: saveLoad },
  },
  rest: {
    ...describedBy(
      withNode,
      collection("/api/bins", {
        type: "Bin",
        rights: { read: loads, write: "storage", delete: "storage" },
        values: {
          capacity: isTyped,
          group: isText,
          inventoryNodeId: isDerived,
          name: isText,
          notes: isText,
          rented: isFlag,
        },
      }),
    ),
    ...describedBy(
      withNode,
      collection("/api/buyers", {
        type: "GrainBuyer",
        rights: { read: loads, write: loads, delete: loads },
        values: {
          city: isText,
          county: isText,
          inventoryNodeId: isDerived,
          name: isText,
          notes: isText,
          phone: isText,
          public: isFlag,
          state: isText,
        },
      }),
    ),
    ...describedBy(
      withKnownPrice,
      collection("/api/inventory_transactions", {
        type: "Load",
        rights: { read: loads, write: loads, delete: loads },
        values: {
          amount: isTyped,
          amountUnit: isText,
          commodityId: isTyped,
          date: isDay,
          destinationId: isTyped,
          moisture: isTyped,
          notes: isText,
          personId: isTyped,
          price: isTyped,
          sourceId: isTyped,
          ticketNumber: isText,
        },
      }),
    ),
  },
};
