/*
 * Answers read-only calls about land as REST responses. Outlines and past crops start from a
 * geometry in the call and demand the right to read fields. The two picture routes work without a
 * geometry: each turns its path into a view measured in map tiles, by column, row and zoom, and
 * hands it to the same drawing step, which checks the zoom and answers with an SVG.
 */
import bbox from "@turf/bbox";
import centerOfMass from "@turf/center-of-mass";
import type { Domain, RestResolver } from "../domain.ts";
import { invalid } from "../refusal.ts";
import { demandRight } from "../session/rights.ts";
import { getCropIn } from "../simulation/land/cropHistory.ts";
import { drawGround, type GroundView, TILE_SIZE } from "../simulation/land/drawGround.ts";
import { getParcels, type Parcel } from "../simulation/land/parcels.ts";
import { findSections } from "../simulation/land/sections.ts";
import { readGeometry } from "./readGeometry.ts";

/** Counts square miles: no screen shows outlines of so much land at once. */
const LARGEST_VIEW = 900;
const YEARS_SEEN = 10;
/** The zoom at which a map shows single rows of corn. */
const CLOSEST = 24;
/** Counts pixels. */
const LARGEST_PICTURE = 1280;

/** Neither outlines nor the ground ever change. */
const keptForADay = { "Cache-Control": "private, max-age=86400" };

const toFeature = ({ id, geometry }: Parcel) => ({
  type: "Feature",
  properties: { id },
  geometry,
});

const sendOutlines: RestResolver = ({ person }, call) => {
  demandRight(person, "fields", "read");
  const [west, south, east, north] = bbox(readGeometry(call));
  // Nothing comes back when the box covers more than the limit, and that is refused rather than
  // answered with an empty list.
  const sections = findSections([west, south, east, north], LARGEST_VIEW);
  if (!sections) throw invalid({ geometry: "too large" });
  // Sections can reach beyond the view, so their parcels are checked again, box against box. A
  // shared edge counts as in view.
  const isInView = ({ geometry }: Parcel) => {
    const [left, bottom, right, top] = bbox(geometry);
    return left <= east && right >= west && bottom <= north && top >= south;
  };
  return Response.json(sections.flatMap(getParcels).filter(isInView).map(toFeature), {
    headers: keptForADay,
  });
};

/** Stands in for satellite pictures where no map service is set up. */
const drawPicture = (view: GroundView) => {
  // Written as a negation so that NaN is refused too: NaN <= 24 is false, whereas a test for zoom
  // > 24 would let it pass.
  if (!(view.zoom <= CLOSEST)) throw invalid({ zoom: "off the map" });
  const picture = drawGround(view);
  if (!picture) throw invalid({ zoom: "too far away" });
  return new Response(picture, { headers: { ...keptForADay, "Content-Type": "image/svg+xml" } });
};

const sendGround: RestResolver = (_visit, { params }) => {
  const [zoom, x, y] = [params.zoom, params.x, params.y].map(Number);
  // A zoom has 2 ** zoom tiles each way, so at zoom 3 the places run from 0 to 7.
  const isOnMap = [x, y].every(
    (place) => Number.isInteger(place) && place >= 0 && place < 2 ** zoom,
  );
  if (!isOnMap || !Number.isInteger(zoom)) throw invalid({ zoom: "off the map" });
  // A view is given by its middle: tile 5 spans 5 to 6, so its middle is 5.5.
  const middle = { column: x + 0.5, row: y + 0.5 };
  return drawPicture({ ...middle, zoom, width: TILE_SIZE, height: TILE_SIZE });
};

/** A picture around a place: "longitude,latitude,zoom" and "450x250". */
const sendGroundAround: RestResolver = (_visit, { params }) => {
  const [longitude, latitude, zoom] = params.place.split(",").map(Number);
  const [width, height] = params.size.split("x").map(Number);
  const isPicture = [width, height].every((length) => length > 0 && length <= LARGEST_PICTURE);
  // Mercator rows run off to infinity at the poles, hence the bound. A latitude that is no number
  // fails the comparison and is refused as well.
  if (!isPicture || !(Math.abs(latitude) < 85)) throw invalid({ size: "no picture" });
  // At zoom 2, longitude -90 gives 90 / 360 * 4 = column 1, and the equator gives row 2. Rows
  // count from the north.
  const column = ((longitude + 180) / 360) * 2 ** zoom;
  const mercator = Math.asinh(Math.tan((latitude * Math.PI) / 180));
  const row = ((1 - mercator / Math.PI) / 2) * 2 ** zoom;
  return drawPicture({ column, row, zoom, width, height });
};

const listCropsSeen: RestResolver = ({ person, records }, call) => {
  demandRight(person, "fields", "read");
  const place = centerOfMass(readGeometry(call)).geometry.coordinates;
  const commodities = records.list<{ name: string }>("Commodity");
  const thisYear = new Date().getFullYear();
  return Array.from({ length: YEARS_SEEN }, (_, index) => {
    // Starts with last year and goes back: in 2026 the list runs from 2025 to 2016.
    const year = thisYear - 1 - index;
    const name = getCropIn(place, year);
    return {
      commodityId: commodities.filter((one) => one.name === name).map(({ id }) => id),
      ignore: name === "Fallow",
      name,
      year,
    };
  });
};

/** What is known of any land: its outlines, its looks, and what satellites saw growing there. */
export const land: Domain = {
  rest: {
    "GET /cdl": listCropsSeen,
    "GET /clus": sendOutlines,
    "GET /ground/:place/:size": sendGroundAround,
    "GET /ground/:zoom/:x/:y": sendGround,
  },
};
