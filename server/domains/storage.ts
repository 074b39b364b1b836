import type { Domain, RestResolver } from "../domain.ts";
import { demandValid } from "../refusal.ts";
import { collection } from "../rest.ts";
import { inventoryNodeOf } from "./inventoryNode.ts";

type Values = Record<string, unknown>;

const textOf = (value: unknown) => String(value ?? "").trim();
const textOrNull = (value: unknown) => textOf(value) || null;

/** Amounts come as numbers, or as the text that was typed. */
const numberOrNull = (value: unknown) => (textOf(value) ? Number(value) : null);

const isWithin = (value: number | null, most: number) =>
  value === null || (value >= 0 && value <= most);

const isName = (name: string) => name.length > 0 && name.length <= 45;

const isDay = (text: string) =>
  /^\d{4}-\d{2}-\d{2}$/.test(text) && new Date(text).toJSON()?.startsWith(text) === true;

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

const saveLoad = (sent: Values, before: Values = {}) => {
  const values = { ...before, ...sent };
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
    amountUnit: load.amountUnit !== "",
    commodityId: Number.isInteger(load.commodityId),
    date: isDay(load.date),
    destinationId: load.sourceId !== load.destinationId,
    moisture: isWithin(load.moisture, 100),
  });
  return load;
};

const addNode = <Record extends { id: number }>(record: Record) => ({
  ...record,
  inventoryNodeId: inventoryNodeOf(record.id),
});

/** The records that loads name carry the node by which they do. */
const withNodes = (resolvers: Record<string, RestResolver>): Record<string, RestResolver> =>
  Object.fromEntries(
    Object.entries(resolvers).map(([route, resolve]) => [
      route,
      (visit, call) => {
        const answer = resolve(visit, call);
        return Array.isArray(answer) ? answer.map(addNode) : addNode(Object(answer));
      },
    ]),
  );

/** A load names its bin and its buyer, so whoever reads loads reads those. */
const loads = "scale_tickets";

/** The farm's bins, the buyers of its grain, and the loads between fields, bins and buyers. */
export const storage: Domain = {
  records: {
    Bin: { save: (values, _, before) => saveBin(values, before) },
    GrainBuyer: { save: (values, _, before) => saveBuyer(values, before) },
    Load: { save: (values, _, before) => saveLoad(values, before) },
  },
  rest: {
    ...withNodes(
      collection("/api/bins", "Bin", { read: loads, write: "storage", delete: "storage" }),
    ),
    ...withNodes(
      collection("/api/buyers", "GrainBuyer", { read: loads, write: loads, delete: loads }),
    ),
    ...collection("/api/inventory_transactions", "Load", {
      read: loads,
      write: loads,
      delete: loads,
    }),
  },
};
