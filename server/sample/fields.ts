/*
 * Lays out the farm's land. Two tables name groups and their fields, and list the parcels of each
 * field; the parcels' outlines give boundary, acreage and irrigation. Three single fields follow
 * that don't belong to a group. A large farm then takes free parcels in widening rings around the
 * home place until it has its full number of fields.
 */
import type { MultiPolygon, Polygon } from "geojson";
// The map library's index needs a browser.
import { calculateAcreage } from "@/lib/map/geometry/acreage";
import { getParcels, type Parcel } from "../simulation/land/parcels.ts";
import { describePlace, locate, type Section } from "../simulation/land/sections.ts";
import type { Sample } from "./sample.ts";

/** Land that the family names, rents and works as one. */
const groups = [
  { name: "Home Place", fsaZuvu: "4127", landValue: 11_800, isTiled: true, isProven: true },
  { name: "Creek Bottom", fsaZuvu: "4127", landValue: 9_400 },
  { name: "North Farm", fsaZuvu: "4981", landValue: 10_900, isTiled: true },
  { name: "Larson Trust", fsaZuvu: "5306", isRented: true, isTiled: true },
  { name: "Nelson Estate", fsaZuvu: "5318", isRented: true },
];

/** Of each group its fields, each with the parcels that it consists of. */
const plots: Record<string, Record<string, string[]>> = {
  "Home Place": {
    "Home Quarter": ["14-8-SW"],
    "East Quarter": ["14-8-SE"],
    "Pond Field": ["15-8-SE"],
    "The Half": ["14-9-S"],
    "North Eighty": ["16-8-S.NW"],
    Schoolhouse: ["16-8-N.NW"],
    "Orchard Forty": ["16-7-SW.NW"],
    "Windmill Forty": ["16-7-SE.NW"],
    "Long Eighty": ["16-7-N.NW"],
  },
  "Creek Bottom": {
    "Both Banks": ["12-7-SE", "12-7-SE-2"],
    "Willow Bend": ["12-8-NW"],
    "Skunk Flats": ["12-9-SW-2"],
  },
  "North Farm": {
    "Depot Field": ["16-10-N.NW"],
    "Prairie Corner": ["16-10-SW.NW"],
    "Timber Forty": ["16-10-SE.NW"],
    "Town Line": ["14-10-W.NW"],
    "Ridge Eighty": ["14-10-E.NW"],
    "North Pivot": ["15-11-SE"],
  },
  "Larson Trust": {
    "Larson Eighty": ["15-9-W.NE"],
    "Larson Lane": ["15-9-E.NE"],
    "Larson Hollow": ["15-9-N.SE"],
    "Larson South": ["15-9-S.SE"],
  },
  "Nelson Estate": {
    "Nelson West": ["13-7-W.NE"],
    "Nelson East": ["13-7-E.NE"],
    "Nelson South": ["13-7-N.SE"],
    "Church Road": ["13-7-S.SE"],
  },
};

/**
 * The id starts with the section's column and row: "12-7-SE-2" is sought in column 12, row 7. The
 * other parts turn into NaN and are dropped. A misspelt id throws, so no field is planted without
 * its land.
 */
const findParcel = (id: string): Parcel => {
  const [column, row] = id.split("-").map(Number);
  const parcel = getParcels({ column, row }).find((one) => one.id === id);
  if (!parcel) throw new Error(`No parcel ${id}`);
  return parcel;
};

/**
 * Needs at least one parcel. A single one keeps its polygon; several are put side by side as they
 * are, without melting their common edges.
 */
const join = ([first, ...others]: Parcel[]): Polygon | MultiPolygon => {
  if (!others.length) return first.geometry;
  const coordinates = [first, ...others].map(({ geometry }) => geometry.coordinates);
  return { type: "MultiPolygon", coordinates };
};

/** The boundary of a field, and what goes with it. */
const coverParcels = (parcels: Parcel[]) => {
  const geometry = join(parcels);
  // Only the first parcel is asked for a circle, and a field with a circle counts as irrigated.
  const [{ circle }] = parcels;
  return {
    acreage: calculateAcreage(geometry),
    geometry,
    geometricCircumference: circle ?? null,
    isIrrigated: circle !== undefined,
  };
};

/** What the insurance knows of a field. */
const proveYields = ({ random, records, store }: Sample) =>
  Object.entries({ Corn: [181, 204], Soybeans: [51, 61] }).map(([name, [least, most]]) => ({
    id: store.newId(),
    commodity: records.list("Commodity", { name })[0].id,
    yieldPerAcre: random.whole(least, most),
  }));

const plantGroups = (sample: Sample) => {
  const { records, random } = sample;
  for (const { name, ...land } of groups) {
    // Rented land has no value in the table, so its value and the rate are both null.
    const { fsaZuvu, isProven, isRented = false, isTiled = false, landValue } = land;
    const group = records.create("FieldGroup", { name });
    // Every group needs an entry of the same name in plots; without one this throws.
    for (const [field, parcels] of Object.entries(plots[name])) {
      records.create("Field", {
        ...coverParcels(parcels.map(findParcel)),
        name: field,
        group: group.id,
        eligibleCarbonClients: isTiled ? ["indigo", "nori"] : ["regrow", "ostrand"],
        fsaZuvu,
        fsaTract: `${random.whole(10_200, 11_900)}`,
        isRented,
        isTiled,
        landValue: landValue ?? null,
        landValueRate: landValue ? "PER_ACRE" : null,
        notes: "",
        productionHistory: isProven ? proveYields(sample) : [],
      });
    }
  }
};

/** What doesn't fit the pattern: no group, only a place, and not even that. */
const plantSingles = ({ records }: Sample) => {
  // Its parcel is also listed by hand in plantCounty, so the two ids must change together.
  records.create("Field", {
    ...coverParcels([findParcel("10-8-SE")]),
    name: "South Pivot",
    group: null,
    leafFieldId: "5b0f3c1e-6a4f-4a57-9d0e-0c6f1f1b7a21",
    notes: "Pivot runs clockwise. Shut the well valve at the road before moving it.",
    provider: "JOHN_DEERE",
    source: "LEAF",
  });
  // A point has no area to measure, so the acreage is given. The fractions place it within the
  // section.
  records.create("Field", {
    name: "Seed Plot",
    acreage: 6.5,
    geometry: { type: "Point", coordinates: locate({ column: 14, row: 8 }, 0.6, 0.93) },
    group: null,
    provider: "CLIMATE",
    source: "LEAF",
  });
  // Has no outline at all, so whatever goes through the fields must allow for a null geometry.
  records.create("Field", {
    name: "Aunt Ida's",
    acreage: 22.5,
    geometry: null,
    group: null,
    notes: "New this year. The boundary is still to be drawn.",
  });
};

/** The sections around the home place, ring by ring. */
function* lookAround(): Generator<Section> {
  // Column and row of the section in the middle.
  const [column, row] = [14, 9];
  // Never ends by itself; whoever loops over it has to stop.
  for (let reach = 0; ; reach++) {
    for (let x = -reach; x <= reach; x++) {
      for (let y = -reach; y <= reach; y++) {
        // Keeps only the rim of the square, so no section comes twice: 1 at reach 0, then 8, then
        // 16.
        if (Math.max(Math.abs(x), Math.abs(y)) === reach)
          yield { column: column + x, row: row + y };
      }
    }
  }
}

/**
 * Counts all fields, also those planted before the county.
 */
const largeFarm = 1200;

/** Rents the county, parcel by parcel, for a farm that puts every screen to the test. */
const plantCounty = ({ records }: Sample) => {
  // Parcels that already belong to a field. Without this the same land would be planted twice.
  const taken = new Set(["10-8-SE", ...Object.values(plots).flatMap(Object.values).flat()]);
  const groupIds = new Map<string, number>();
  const findGroup = (name: string) => {
    // A township's group is created when its first field turns up, and found again for the others.
    const id = groupIds.get(name) ?? records.create("FieldGroup", { name }).id;
    groupIds.set(name, id);
    return id;
  };
  // The tables and the singles make 29 fields, so 1,171 are added.
  let count = records.list("Field").length;
  for (const section of lookAround()) {
    const place = describePlace(locate(section, 0.5, 0.5));
    // Outside the county there is no township to name a field after, so running out of land stops
    // the planting.
    if (!place) throw new Error("The county is too small for this farm");
    const { township, section: number } = place;
    for (const parcel of getParcels(section)) {
      if (taken.has(parcel.id)) continue;
      // Checked before a field is created, so the farm ends at exactly 1,200. Returning also ends
      // the endless rings.
      if (count === largeFarm) return;
      // Drops column and row and keeps the rest for the name: "S.NW" becomes "S of NW", and "SE-2"
      // becomes "SE 2".
      const [, , ...part] = parcel.id.split("-");
      records.create("Field", {
        ...coverParcels([parcel]),
        name: `${township.name} ${number.name} ${part.join(" ").replace(".", " of ")}`,
        group: findGroup(`${township.name} Township`),
      });
      count++;
    }
  }
};

/** The fields in their groups. */
export const plantFields = (sample: Sample) => {
  // The county comes last because it counts the fields that are there.
  plantGroups(sample);
  plantSingles(sample);
  if (sample.size === "large") plantCounty(sample);
};
