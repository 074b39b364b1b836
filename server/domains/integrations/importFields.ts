import bbox from "@turf/bbox";
import booleanPointInPolygon from "@turf/boolean-point-in-polygon";
import centerOfMass from "@turf/center-of-mass";
import type { Polygon } from "geojson";
import type { MutationCreateFieldFromMachineDataArgs } from "@/collection/graphql/generated";
// The map library's index needs a browser.
import { getArea } from "@/lib/map/geometry/overlay";
import { getParcels } from "../../simulation/land/parcels.ts";
import { describePlace, findSections } from "../../simulation/land/sections.ts";
import type { Visit } from "../../visit.ts";
import type { FieldRecord, FieldValues } from "../fields/fieldRules.ts";
import { notify } from "../notify.ts";
import { demandConnected } from "./connections.ts";

const areApart = (parcel: Polygon, { geometry }: FieldRecord) => {
  const land = getArea(geometry ?? null);
  return (
    !land ||
    (!booleanPointInPolygon(centerOfMass(parcel), land) &&
      !booleanPointInPolygon(centerOfMass(land), parcel))
  );
};

/** Counts square miles: the provider knows what lies around one of the farm's fields. */
const NEAR = 9;
const KNOWN = 2;

/** Land beside the farm's own that the machines have worked too. */
const findBoundaries = (fields: FieldRecord[]) => {
  const home = fields.find(({ geometry }) => getArea(geometry ?? null));
  if (!home?.geometry) return [];
  const sections = findSections(bbox(home.geometry), NEAR) ?? [];
  return sections
    .flatMap(getParcels)
    .filter(({ geometry }) => fields.every((field) => areApart(geometry, field)))
    .slice(0, KNOWN);
};

export const createFieldFromMachineData = (
  _: unknown,
  { provider }: MutationCreateFieldFromMachineDataArgs,
  visit: Visit,
) => {
  const { name } = demandConnected(provider, visit.records);
  const boundaries = findBoundaries(visit.records.list<FieldValues>("Field"));
  for (const { geometry, part } of boundaries) {
    const place = describePlace(centerOfMass(geometry).geometry.coordinates);
    const fieldName = `Section ${place?.section.name ?? "?"} ${part}`;
    visit.create("Field", { geometry, name: fieldName, provider, source: "LEAF" });
  }
  notify(visit, `Your field boundaries from ${name} are here`, `New fields: ${boundaries.length}.`);
  return { ok: true };
};
