/** Who buys grain around the farm. */
export interface Elevator {
  /**
   * Seeds the drift of the basis and ends the phone number, so it has to be unique and at most 99.
   */
  id: number;
  name: string;
  fullName: string;
  acceptsOfferDelivery: boolean;
  address: string;
  city: string;
  state: string;
  zip: string;
  /** The county's FIPS code. */
  county: string;
  latitude: number;
  longitude: number;
  phone: string;
  /** What it usually pays beside the futures price, in dollars a unit, by the symbol of the crops that it buys. */
  basis: Readonly<Record<string, number>>;
}

/**
 * Told apart by position alone: zip and county are both strings of five digits, so the compiler
 * would not notice them swapped. Latitude comes first, unlike in a GeoJSON position.
 */
type Place = readonly [
  address: string,
  city: string,
  zip: string,
  county: string,
  latitude: number,
  longitude: number,
];

/**
 * Fills in the state that all share and derives the rest from the arguments: number 4 gets the
 * full name "Colo Grain & Feed - Colo" and a phone number that ends in 04.
 */
const open = (
  id: number,
  name: string,
  place: Place,
  basis: Elevator["basis"],
  acceptsOfferDelivery = false,
): Elevator => {
  const [address, city, zip, county, latitude, longitude] = place;
  return {
    id,
    name,
    fullName: `${name} - ${city}`,
    acceptsOfferDelivery,
    address,
    city,
    state: "IA",
    zip,
    county,
    latitude,
    longitude,
    phone: `515-555-02${String(id).padStart(2, "0")}`,
    basis,
  };
};

/**
 * The keys of each basis decide for which crops listBids returns bids: number 3 has ZC alone, so
 * another symbol gives an empty list. The tests rely on the first entry buying ZC but not KE.
 */
export const elevators: readonly Elevator[] = [
  open(
    1,
    "Heartland Cooperative",
    ["720 Sixth Street", "Nevada", "50201", "19169", 42.0189, -93.4561],
    { ZC: -0.24, ZS: -0.52, ZO: -0.35 },
    true,
  ),
  open(
    2,
    "Brantwick",
    ["1400 Grain Road", "Ames", "50010", "19169", 42.0271, -93.5828],
    { ZC: -0.21, ZS: -0.46, ZW: -0.55 },
    true,
  ),
  open(
    3,
    "Skunk River Ethanol",
    ["59511 W Lincoln Highway", "Nevada", "50201", "19169", 42.0221, -93.5104],
    { ZC: -0.09 },
  ),
  open(4, "Colo Grain & Feed", ["310 Main Street", "Colo", "50056", "19169", 42.0172, -93.3147], {
    ZC: -0.28,
    ZS: -0.57,
    ZO: -0.3,
  }),
  open(
    5,
    "Boone Valley Elevator",
    ["918 W Mamie Eisenhower Avenue", "Boone", "50036", "19015", 42.0601, -93.8995],
    { ZC: -0.23, ZS: -0.5, ZW: -0.6 },
  ),
  open(
    6,
    "Jewell Soy Processing",
    ["600 Railroad Street", "Jewell", "50130", "19079", 42.3069, -93.6402],
    { ZS: -0.31 },
    true,
  ),
  open(
    7,
    "Iowa River Grain",
    ["2207 Governor Road", "Marshalltown", "50158", "19127", 42.0276, -92.9021],
    { ZC: -0.2, ZS: -0.44 },
  ),
  open(
    8,
    "Des Moines Terminal",
    ["1925 E County Line Road", "Des Moines", "50320", "19153", 41.5243, -93.5797],
    { ZC: -0.16, ZS: -0.36, ZW: -0.42 },
  ),
];
