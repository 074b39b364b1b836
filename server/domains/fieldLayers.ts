/*
 * Lists the layers of fields and draws their pictures on demand. Stored records say little more
 * than type, field and date; descriptions, picture addresses, yield extremes and soils are worked
 * out from the field's shape when asked for. A soil survey that isn't stored is made up as a layer
 * while listing, and its soils follow in the geometry resolver. The addresses given in a layer's
 * details lead back to the REST route, which checks rights again before it draws.
 */
import bbox from "@turf/bbox";
import isInside from "@turf/boolean-point-in-polygon";
// The map library's index needs a browser.
import { calculateAcreage } from "@/lib/map/geometry/acreage";
import { type Area, getArea } from "@/lib/map/geometry/overlay";
import { thinOut } from "@/lib/map/geometry/thinOut";
import type { Domain, RestResolver } from "../domain.ts";
import { between, type Stored } from "../records.ts";
import { notFound } from "../refusal.ts";
import { idOf } from "../rest.ts";
import { demandRight, may } from "../session/rights.ts";
import {
  drawYield,
  getFertilityRange,
  satellitePictures,
  type View,
} from "../simulation/land/pictures.ts";
import { getSoils } from "../simulation/land/soils.ts";
import type { Visit } from "../visit.ts";
import type { CropValues } from "./fields/cropRules.ts";
import type { FieldRecord } from "./fields/fieldRules.ts";

type LayerRecord = Stored<{
  type: string;
  crop?: number;
  date: string;
  field: number;
  details?: { avg_interpolated_yield?: number; [key: string]: unknown };
  geometry?: unknown;
}>;

/** Counts acres; larger fields are neither photographed nor surveyed. */
const LARGEST_FIELD = 1000;
/**
 * One day for all surveys that are made up here. It decides whether they fall within the dates
 * asked for.
 */
const SURVEYED = "2019-09-10";

const yearOf = (date: string) => Number(date.slice(0, 4));

/**
 * Gives nothing when the field has no usable area, which callers must check. Descriptions,
 * drawings and soils start from this same thinned shape, so the corners told for a yield map fit
 * its picture.
 */
const landOf = ({ field }: LayerRecord, { records }: Visit) => {
  const land = getArea(records.get<FieldRecord>("Field", field)?.geometry);
  return land && thinOut(land);
};

/** The survey covers every field, so nobody has to store it. */
const getSoilSurvey = (field: FieldRecord, { records }: Visit): LayerRecord[] => {
  const land = getArea(field.geometry);
  // By its shape: the acres may have been typed.
  const isSurveyed = land && calculateAcreage(land) <= LARGEST_FIELD;
  // A stored survey takes precedence; without this the field would be listed with two.
  const isStored = records
    .related<LayerRecord>("FieldLayer", "field", field.id)
    .some(({ type }) => type === "soil.ssurgo");
  if (!isSurveyed || isStored) return [];
  const moment = `${SURVEYED}T00:00:00.000Z`;
  // Leaves the geometry out on purpose of speed: soils are worked out by the geometry resolver,
  // and only if a request asks for them.
  const layer = {
    // No two records share an id, and no field is a layer.
    id: field.id,
    __typename: "FieldLayer",
    type: "soil.ssurgo",
    date: SURVEYED,
    created: moment,
    updated: moment,
    field: field.id,
  };
  return [layer];
};

/**
 * Keeps one decimal: 152.38 becomes 152.4.
 */
const round = (amount: number) => Math.round(amount * 10) / 10;

/** The ends of a yield map follow from its average: the map shows where in the field they lie. */
const describeYields = ({ date, details }: LayerRecord, land: Area) => {
  const average = details?.avg_interpolated_yield ?? 0;
  // These are shares above or below the norm, and dividing by 1 + mean makes the stored average
  // belong to the field's mean. With an average of 200, least -0.2, mean 0.05 and most 0.15, the
  // ends are 152.4 and 219.
  const { least, mean, most } = getFertilityRange(land, yearOf(date));
  return {
    max_interpolated_yield: round((average * (1 + most)) / (1 + mean)),
    min_interpolated_yield: round((average * (1 + least)) / (1 + mean)),
  };
};

/**
 * Has to match the route at the end of the domain, which reads the id and the picture's name back
 * out of it.
 */
const addressOf = ({ id }: LayerRecord, picture: string) => `/v2.0/field_layers/${id}/${picture}`;

/** What the pictures' own service would tell of them. */
const describe = (layer: LayerRecord, visit: Visit) => {
  const land = landOf(layer, visit);
  if (!land) return {};
  if (layer.type === "satellite.leaf") {
    const kinds = Object.keys(satellitePictures);
    // The keys double as picture names in the address, and drawPicture looks them up under the
    // same names.
    const images = kinds.map((kind) => [kind, { url: addressOf(layer, kind) }]);
    return { images: Object.fromEntries(images) };
  }
  if (layer.type !== "yield.512") return {};
  // The box comes as west, south, east, north, while each corner is told with longitude first.
  const [west, south, east, north] = bbox(land);
  return {
    ...describeYields(layer, land),
    url: addressOf(layer, "yield"),
    top_left: [west, north],
    bottom_right: [east, south],
  };
};

/** What grew where, by the farm's own records. Two crops may share a field. */
const findCrops = ({ date, field }: LayerRecord, { records }: Visit): View["cropAt"] => {
  const crops = records
    .related<CropValues>("Crop", "field", field)
    .filter(({ cropYear }) => cropYear === yearOf(date))
    .map(({ commodity, geometry }) => ({
      area: getArea(geometry),
      name: records.get<{ name: string }>("Commodity", commodity)?.name,
    }));
  // A single crop counts for the whole field, even if it has no shape of its own. With no crop the
  // name is undefined everywhere.
  if (crops.length < 2) return () => crops[0]?.name;
  // Where shapes overlap the first crop wins, and a place outside all of them has no crop.
  return (place) => crops.find(({ area }) => area && isInside(place, area))?.name;
};

const drawPicture = (layer: LayerRecord, picture: string, land: Area, visit: Visit) => {
  if (picture === "yield") return drawYield(land, yearOf(layer.date));
  // Looks at own keys only, so that a name every object inherits, such as "toString", isn't taken
  // for a picture.
  if (!Object.hasOwn(satellitePictures, picture)) throw notFound();
  const view = { cropAt: findCrops(layer, visit), date: layer.date, land };
  return satellitePictures[picture](view);
};

const sendPicture: RestResolver = (visit, call) => {
  const layer = visit.records.demand<LayerRecord>("FieldLayer", idOf(call));
  const land = landOf(layer, visit);
  const { picture = "" } = call.params;
  // The name of the picture decides which right is needed. This comes before the check for land,
  // so a person without the right is refused whether or not the field has a shape.
  demandRight(visit.person, picture === "yield" ? "fields" : "imagery", "read");
  if (!land) throw notFound();
  // Marked private because the answer depends on the person's rights: a browser may keep it for an
  // hour, a shared cache may not.
  return new Response(new Uint8Array(drawPicture(layer, picture, land, visit)), {
    headers: { "Cache-Control": "private, max-age=3600", "Content-Type": "image/png" },
  });
};

/** Pictures, soil surveys and yield maps of the fields. They come from elsewhere: nobody edits them. */
export const fieldLayers: Domain = {
  rights: { read: "fields", write: "fields", delete: "fields" },
  resolvers: {
    Query: {
      getFieldLayers: (_, { field, type, startDate, endDate }, visit) => {
        // A test for dates, used twice: by the list of stored layers and, below, on the surveys
        // that were never in that list.
        const date = between(startDate, endDate);
        // Who may not see the pictures is told of none.
        const maySeePictures = may(visit.person, "imagery", "read");
        const stored = visit.records
          .list<LayerRecord>("FieldLayer", { date, field, type })
          .filter((layer) => maySeePictures || layer.type !== "satellite.leaf");
        // Another type, such as "yield.512", needs no survey. Without a type, stored layers and
        // surveys are both told.
        if (type && type !== "soil.ssurgo") return stored;
        const surveyed = visit.records
          .list<FieldRecord>("Field", { id: field })
          .flatMap((one) => getSoilSurvey(one, visit));
        return [...stored, ...surveyed.filter((layer) => date(layer.date))];
      },
      getLatestSatelliteImages: (_, { fields, imageCount }, { person, records }) => {
        // Refuses outright, where getFieldLayers quietly leaves the pictures out.
        demandRight(person, "imagery", "read");
        // An empty list means the same as none: all fields of the farm.
        const wanted = fields?.length ? fields : records.list("Field").map(({ id }) => id);
        // The count holds for each field, newest first: two fields and an imageCount of 3 give up
        // to six layers.
        return wanted.flatMap((field: number) =>
          records
            .related("FieldLayer", "field", field)
            .filter(({ type }) => type === "satellite.leaf")
            .sort((a, b) => String(b.date).localeCompare(String(a.date)))
            .slice(0, imageCount ?? 1),
        );
      },
    },
    FieldLayer: {
      // Stored details come last and so win over those worked out.
      details: (layer, _, visit) => ({ ...describe(layer, visit), ...layer.details }),
      geometry: (layer, _, visit) => {
        const land = landOf(layer, visit);
        // A stored geometry is handed out as it is. Soils are worked out just for a survey that
        // has none, on a field with land.
        if (layer.geometry || layer.type !== "soil.ssurgo" || !land) return layer.geometry;
        return { type: "FeatureCollection", features: getSoils(land) };
      },
    },
  },
  rest: { "GET /field_layers/:id/:picture": sendPicture },
};
