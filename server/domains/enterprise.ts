/*
 * Creates, changes and removes farms. Wherever a postal code is new, it is turned into a point on
 * the map and that point into a county, and both are kept on the farm's record. Creation lays the
 * given values over a set of defaults, while a later change is checked for lengths and acreage and
 * passes on just what differs.
 */
import { randomUUID } from "node:crypto";
import { usualFeatures } from "@/collection/graphql/enterprise/enterpriseFeatures";
import type { Domain } from "../domain.ts";
import { Records, type StoredRecord } from "../records.ts";
import { invalid } from "../refusal.ts";
import { removeAccount } from "../session/accounts.ts";
import { describePlace } from "../simulation/land/sections.ts";
import type { Store } from "../store.ts";
import type { Visit } from "../visit.ts";
import { locatePostalCode } from "./places.ts";

const middleOfCountry = "39.833333,-98.583333";

const emptyFarm = {
  acreage: null,
  address: null,
  address2: null,
  city: null,
  country: "US",
  features: usualFeatures,
  name: null,
  options: {},
  phone: null,
  postalCode: null,
  state: null,
  timezone: "America/Chicago",
  useType: null,
};

/** The farm's maps open in its town, and its grain is sold in its county, as far as this server knows them. */
const findTown = (postalCode: unknown) => {
  const latlng = locatePostalCode(postalCode) ?? middleOfCountry;
  // The text has latitude first, but describePlace takes longitude first: "39.833333,-98.583333"
  // is looked up as [-98.583333, 39.833333].
  const [latitude, longitude] = latlng.split(",").map(Number);
  return { county: describePlace([longitude, latitude])?.county ?? null, latlng };
};

/** The farm's own record carries the id by which all its other records belong to it. */
export const newFarm = (store: Store, values: Record<string, unknown>) =>
  store.transaction(() => {
    // One id serves twice, as the farm that owns the records and as the id of its Enterprise
    // record. Resolvers find the farm's record by it.
    const farm = store.newId();
    const town = findTown(values.postalCode);
    // Later parts win: a given value replaces the default, the town's value and even the new uuid.
    const record = { ...emptyFarm, ...town, uuid: randomUUID(), ...values };
    new Records(store, farm).create("Enterprise", record, farm);
    return farm;
  });

export const removeFarm = ({ records, services }: Visit) => {
  // The accounts have to go first, since the people who lead to them are among the records deleted
  // next.
  for (const { id } of records.list("Person")) removeAccount(services.store, id);
  services.store.run("delete from records where farm = ?", records.farm);
  services.store.run("delete from files where farm = ?", records.farm);
  services.store.run("delete from imports where farm = ?", records.farm);
};

const longest: Record<string, number> = {
  address: 100,
  address2: 100,
  city: 100,
  country: 2,
  name: 100,
  phone: 100,
  postalCode: 10,
  state: 2,
};

const check = (values: Record<string, unknown>) => {
  const errors: Record<string, string> = {};
  // Errors are gathered over all fields before anything is thrown, so one answer names each of
  // them. Null counts as an empty text and passes.
  for (const [field, limit] of Object.entries(longest)) {
    if (String(values[field] ?? "").length > limit) errors[field] = "max-length";
  }
  // Zero acres are refused, while null stands for an acreage not given and passes.
  if (typeof values.acreage === "number" && values.acreage <= 0) errors.acreage = "min";
  if (Object.keys(errors).length) throw invalid(errors);
  return values;
};

const saveFarm = (values: Record<string, unknown>, _: Visit, before?: StoredRecord) => {
  check(values);
  // The stored code steps in only when none was sent. A null was sent, so it counts as a change if
  // a code was stored.
  const { postalCode = before?.postalCode } = values;
  if (postalCode === before?.postalCode) return values;
  // A county or latlng sent along with the new code wins over the one found by it.
  return { ...findTown(postalCode), ...values };
};

export const enterprise: Domain = {
  rights: { read: "everybody", write: "zuvu_info", delete: "zuvu_info" },
  records: { Enterprise: { save: saveFarm } },
  resolvers: {
    Query: {
      currentEnterprise: (_, __, { records }) => records.demand("Enterprise", records.farm),
    },
    Mutation: {
      updateEnterprise: (_, args, visit) => ({
        ok: true,
        enterprise: visit.change("Enterprise", visit.records.farm, args.enterprise),
      }),
    },
    Enterprise: {
      // Summed anew at each request, with fields of unknown acreage counting as 0.
      totalAcreage: (_, __, { records }) =>
        records.list("Field").reduce((acres, { acreage }) => acres + Number(acreage ?? 0), 0),
    },
  },
};
