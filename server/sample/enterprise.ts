import { newFarm, usualFeatures } from "../domains/enterprise.ts";
import type { Store } from "../store.ts";

/** Farms around Nevada in Story County, in the middle of Iowa. */
const county = {
  id: 19169,
  name: "Story",
  fips: "19169",
  stateName: "Iowa",
  stateFips: "19",
  stateAbbr: "IA",
};

export const plantFarm = (store: Store) =>
  newFarm(store, {
    acreage: 2140,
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
