/*
 * Answers what a field doesn't store itself, computing it anew whenever it is asked for. County,
 * section and township all start from the centre of the outline, and the three land values from
 * one function that first checks whether the person may read finances. The remaining answers look
 * up related records or fill in defaults.
 */
import centerOfMass from "@turf/center-of-mass";
import type { Position } from "geojson";
import { roundDecimal } from "@/lib/decimal";
import type { Resolver } from "../../domain.ts";
import { may } from "../../session/rights.ts";
import { describePlace } from "../../simulation/land/sections.ts";
import type { Visit } from "../../visit.ts";
import { findLandlord } from "../agreements/agreementLand.ts";
import { acresOf, type FieldRecord } from "./fieldRules.ts";

/**
 * A field without geometry has no centre, and so no centroid, county, section or township either.
 */
export const centreOf = ({ geometry }: FieldRecord): Position | undefined =>
  geometry ? centerOfMass(geometry).geometry.coordinates : undefined;

const placeOf = (field: FieldRecord) => {
  const centre = centreOf(field);
  return centre && describePlace(centre);
};

/**
 * No value, a value of 0 and a missing right all give undefined, so the answer doesn't tell which
 * it was.
 */
const landValueOf = (field: FieldRecord, { person }: Visit) => {
  const { landValue, landValueRate } = field;
  if (!landValue || !may(person, "is_financial", "read")) return undefined;
  const acres = acresOf(field);
  // A missing rate counts as per acre: 9400 on 40 acres make a total of 376,000.
  if (landValueRate !== "TOTAL") {
    return { rate: "PER_ACRE", perAcre: landValue, total: roundDecimal(landValue * acres, 2) };
  }
  // Without acres there is nothing to divide by, so the value per acre is null while the total
  // still stands.
  const perAcre = acres ? roundDecimal(landValue / acres, 2) : null;
  return { rate: landValueRate, perAcre, total: landValue };
};

/** What follows from a field's place, its acres and who asks. */
export const fieldResolvers: Record<string, Resolver> = {
  acreage: acresOf,
  centroid: (field) => {
    const coordinates = centreOf(field);
    return coordinates && { type: "Point", coordinates };
  },
  county: (field) => placeOf(field)?.county,
  eligibleCarbonClients: ({ eligibleCarbonClients }) => eligibleCarbonClients ?? [],
  enterprise: (_, __, { records }) => records.demand("Enterprise", records.farm),
  landlord: (field, _, visit) => findLandlord(field, visit),
  landValuePerAcre: (field, _, visit) => landValueOf(field, visit)?.perAcre,
  landValueRate: (field, _, visit) => landValueOf(field, visit)?.rate,
  landValueTotal: (field, _, visit) => landValueOf(field, visit)?.total,
  section: (field) => placeOf(field)?.section,
  source: ({ source }) => source ?? "MANUAL",
  township: (field) => placeOf(field)?.township,
};
