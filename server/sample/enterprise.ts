/*
 * Enters the farm itself, with fixed details and one feature beyond the usual ones, and returns
 * what newFarm gives, with which plantSample then opens the farm's records.
 */
import { usualFeatures } from "@/collection/graphql/enterprise/enterpriseFeatures";
import { newFarm } from "../domains/enterprise.ts";
import { county } from "../simulation/land/sections.ts";
import type { Store } from "../store.ts";

export const plantFarm = (store: Store) =>
  newFarm(store, {
    acreage: 2580,
    address: "24107 270th Street",
    city: "Nevada",
    county,
    features: [...usualFeatures, "zenthra_plus"],
    latlng: "42.0226,-93.4523",
    name: "Halvorsen Farms",
    phone: "515-555-0110",
    postalCode: "50201",
    state: "IA",
    useType: "FARMER",
  });
