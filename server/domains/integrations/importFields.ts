/*
 * Turns the land that a provider's machines have worked into fields of the farm. The farm's home
 * point and the provider decide which parcels are looked at; the caller's filter and a book of the
 * land already there then narrow them down, and what is left is stored as fields. The mutation
 * does this for a connected provider and tells the outcome.
 */
import centerOfMass from "@turf/center-of-mass";
import type { Position } from "geojson";
import type { MutationCreateFieldFromMachineDataArgs } from "@/collection/graphql/generated";
import type { Parcel } from "../../simulation/land/parcels.ts";
import { describePlace } from "../../simulation/land/sections.ts";
import { getWorkedLand } from "../../simulation/machines/workedLand.ts";
import type { Visit } from "../../visit.ts";
import { createLandBook } from "../boundaries/createLandBook.ts";
import { listLand, tellOutcome } from "../boundaries/importBoundaries.ts";
import { centreOf } from "../fields/fieldResolvers.ts";
import type { FieldValues } from "../fields/fieldRules.ts";
import {
  type Connection,
  demandConnected,
  findConnection,
  type Integration,
} from "./connections.ts";

/** The farm's oldest field, or its town. */
const locateFarm = ({ records }: Visit): Position => {
  // Fields without a centre are passed over, so the first one that has a centre counts.
  const centre = records.list<FieldValues>("Field").map(centreOf).find(Boolean);
  const { latlng } = records.demand<{ latlng: string }>("Enterprise", records.farm);
  // The text holds latitude first, but a GeoJSON position starts with longitude: "41.9,-93.4"
  // becomes [-93.4, 41.9].
  return centre ?? latlng.split(",").map(Number).reverse();
};

/** A provider always knows the same land, wherever the farm's first field lies by now. */
const findHome = (integration: Integration, visit: Visit) => {
  const connection = findConnection(integration.id, visit.records);
  // A home that was kept earlier wins over today's fields. Without a connection there is nowhere
  // to keep one, so it is worked out at every call.
  if (!connection || connection.home) return connection?.home ?? locateFarm(visit);
  const home = locateFarm(visit);
  visit.records.update<Connection>("Connection", connection.id, { home });
  return home;
};

const addField = (
  { circle, geometry, id, part }: Parcel,
  { provider }: Integration,
  visit: Visit,
) => {
  const place = describePlace(centerOfMass(geometry).geometry.coordinates);
  visit.create("Field", {
    geometricCircumference: circle ?? null,
    geometry,
    leafFieldId: id,
    name: `Section ${place?.section.name ?? "?"} ${part}`,
    provider,
    source: "LEAF",
  });
};

/** Makes fields of the land that the provider's machines have worked and the farm doesn't have yet. */
export const takeInLand = (
  integration: Integration,
  visit: Visit,
  isWanted = (_: Parcel) => true,
) => {
  const land = getWorkedLand(findHome(integration, visit), integration.provider).filter(isWanted);
  // The book is made before the first field is added, from the land the farm had until then.
  const book = createLandBook(listLand(visit));
  const newLand = land.filter(({ geometry }) => !book.holds(geometry));
  for (const parcel of newLand) addField(parcel, integration, visit);
  // Of 12 wanted parcels with 9 new ones, 3 are known; land still holds all 12.
  return { known: land.length - newLand.length, land, newFields: newLand.length };
};

export const createFieldFromMachineData = (
  _: unknown,
  { provider }: MutationCreateFieldFromMachineDataArgs,
  visit: Visit,
) => {
  const integration = demandConnected(provider, visit.records);
  tellOutcome(visit, integration.name, takeInLand(integration, visit));
  return { ok: true };
};
