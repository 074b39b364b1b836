import { county } from "../land/sections.ts";

const inIowa = (name: string, fips: string): typeof county => ({
  ...county,
  id: Number(fips),
  name,
  fips,
});

/** The farm's own county and those around it. */
export const counties = [
  county,
  inIowa("Boone", "19015"),
  inIowa("Hamilton", "19079"),
  inIowa("Hardin", "19083"),
  inIowa("Jasper", "19099"),
  inIowa("Marshall", "19127"),
  inIowa("Polk", "19153"),
];
