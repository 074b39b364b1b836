/*
 * Feeds readBoundaries and readArchive with files built in memory and checks the fields or the
 * problem that come out. Most archives come from writeShapefile, so the export is tested against
 * the import too, and repack then damages or swaps single parts of them. KML files are put
 * together from strings. Bad uploads are compared as returned problems, because readBoundaries
 * catches its errors, while readArchive is called directly and throws.
 */
import { strToU8, unzipSync, zipSync } from "fflate";
import type { Polygon } from "geojson";
import { describe, expect, it } from "vitest";
import { square } from "../../../../test/square.ts";
import { writeShapefile } from "../writing/writeShapefile.ts";
import { readArchive } from "./readArchive.ts";
import { readBoundaries } from "./readBoundaries.ts";

/**
 * Every geometry gets the same row. The fixed name "land" is what lets the cases below address
 * "land.shp", "land.dbf" and "land.prj".
 */
const zipFields = (row: Record<string, string | number>, ...geometries: Polygon[]) =>
  writeShapefile({ name: "land", outlines: geometries.map((geometry) => ({ geometry, row })) });

/**
 * Text is turned into UTF-8 bytes first. With the default empty land, nothing can count as known.
 */
const read = (content: Uint8Array | string, name = "fields.zip", land: Polygon[] = []) =>
  readBoundaries({ content: typeof content === "string" ? strToU8(content) : content, land, name });

type Parts = Record<string, Uint8Array>;
/** The archive with its parts changed. */
const repack = (archive: Uint8Array, change: (parts: Parts) => Parts) =>
  zipSync(change(unzipSync(archive)));

const whole = zipFields({ NAME: "Søndre Åker" }, square(-93, 42));

const place = (name: string, shape: string) =>
  `<Placemark><name>${name}</name>${shape}</Placemark>`;
/**
 * Corners are "longitude,latitude" with an optional height, parted by spaces, as KML writes them.
 */
const area = (corners: string) =>
  `<Polygon><outerBoundaryIs><LinearRing><coordinates>${corners}</coordinates></LinearRing></outerBoundaryIs></Polygon>`;
const kml = (...places: string[]) =>
  `<?xml version="1.0"?><kml xmlns="http://www.opengis.net/kml/2.2"><Document>${places.join("")}</Document></kml>`;

describe("uploaded boundaries", () => {
  it("become fields with the names that their programs give them", async () => {
    const named = async (row: Record<string, string | number>) => {
      const found = await read(zipFields(row, square(-93, 42), square(-92, 42)), "Home Place.zip");
      return "newFields" in found ? found.newFields.map(({ name }) => name) : [];
    };
    // readRow brings "FIELD_NAME" down to "fieldname", one of the name columns.
    expect(await named({ FIELD_NAME: "Søndre Åker" })).toEqual(["Søndre Åker", "Søndre Åker"]);
    // With no name column, the name is built from "tractnbr" and "clunumber". The numbers become
    // text on the way.
    expect((await named({ TRACT_NBR: 1204, CLU_NUMBER: 7 }))[0]).toBe("Tract 1204 Field 7");
    // "ACRES" names nothing, so the file's name is used without its ending. The 1 and 2 appear
    // only because the file shows more than one area.
    expect(await named({ ACRES: 12 })).toEqual(["Home Place 1", "Home Place 2"]);
  });

  it("may be drawn by hand: open, in parts, beside places, with a wrong letter", async () => {
    // The first corner isn't repeated at the end and each has a height of 310, so closeRing has
    // both to mend.
    const open = "-93,42,310 -93,42.01,310 -92.99,42.01,310 -92.99,42,310";
    // Replacing 42 by 41 moves the second square a whole degree south. The two can't touch, so
    // joining them must still leave two polygons.
    const parts = `<MultiGeometry>${area(open)}${area(open.replaceAll("42", "41"))}</MultiGeometry>`;
    const pin = "<Point><coordinates>-93,42</coordinates></Point>";
    const found = await read(kml(place("Smith & Sons", parts), place("Gate", pin)), "home.kml");
    // The bare "&" is wrong in XML but must survive parsing. The pin is dropped before shapes are
    // counted, so unusable stays 0.
    expect(found).toMatchObject({ known: 0, newFields: [{ name: "Smith & Sons" }], unusable: 0 });
    const [{ geometry }] = "newFields" in found ? found.newFields : [];
    expect(geometry).toMatchObject({ type: "MultiPolygon", coordinates: { length: 2 } });
  });

  it("are left out where a tenth of them is the farm's already", async () => {
    const neighbour = square(-92.9905, 42);
    // The two equal squares become one before anything is counted, so three shapes give one known
    // and one new. The last starts only 0.0015 degrees west of the neighbour and shares far more
    // with it than the first, which starts 0.0095 west.
    const twice = zipFields({}, square(-93, 42), square(-93, 42), square(-92.992, 42));
    const found = await read(twice, "fields.zip", [neighbour]);
    expect(found).toMatchObject({ known: 1, newFields: { length: 1 } });
  });

  it.each([
    ["a picture", "\x89PNG", "is neither a zip file nor a KML file."],
    ["half an archive", whole.slice(0, 300), "is damaged: it can't be unpacked."],
    ["other files", zipSync({ "a.txt": strToU8("x") }), "holds no shapefile (.shp)."],
    [
      "half a shapefile",
      repack(whole, (parts) => ({ ...parts, "land.shp": parts["land.shp"]!.slice(0, 180) })),
      "is damaged: a part of it is missing.",
    ],
    [
      "a table that claims four billion rows",
      repack(whole, (parts) => {
        // Bytes 4 to 7 of the table's header hold its number of rows. Filled with 255 they read
        // 4,294,967,295, so isWhole finds the table too short before the library trusts that
        // number.
        parts["land.dbf"]!.fill(255, 4, 8);
        return parts;
      }),
      "is damaged: a part of it is missing.",
    ],
    [
      "metres without their projection",
      repack(
        zipFields({}, square(448_000, 4_650_000, 800)),
        ({ "land.prj": _, ...parts }) => parts,
      ),
      "doesn't say how its map was drawn: add its projection file (.prj).",
    ],
    [
      "half a KML file",
      kml(place("A", area("-93,42 -93,43"))).slice(0, 200),
      "is damaged: it is no complete KML file.",
    ],
    [
      "pins alone",
      kml(place("A", "<Point><coordinates>1,2</coordinates></Point>")),
      "shows no areas, only places or paths.",
    ],
    [
      "a county",
      zipFields({}, ...Array.from({ length: 3001 }, (_, index) => square(-93 + index / 50, 42))),
      "shows 3001 new fields. Leave out what isn't your land: 3000 fields can come in at once.",
    ],
  ])("say what is wrong with %s", async (_, content, problem) => {
    // toEqual takes the whole answer, so no counts or fields may come along with a problem.
    expect(await read(content)).toEqual({ problem });
  });

  it("read metres with their projection", async () => {
    const utm =
      'PROJCS["WGS_1984_UTM_Zone_15N",GEOGCS["GCS_WGS_1984",DATUM["D_WGS_1984",SPHEROID["WGS_1984",6378137.0,298.257223563]],PRIMEM["Greenwich",0.0],UNIT["Degree",0.0174532925199433]],PROJECTION["Transverse_Mercator"],PARAMETER["False_Easting",500000.0],PARAMETER["False_Northing",0.0],PARAMETER["Central_Meridian",-93.0],PARAMETER["Scale_Factor",0.9996],PARAMETER["Latitude_Of_Origin",0.0],UNIT["Meter",1.0]]';
    // writeShapefile always states degrees, so its projection has to be replaced for squares in
    // metres. 800 × 800 metres are 640,000 square metres, about 158.1 acres on the map. The scale
    // of 0.9996 makes that nearly 158.3 on the ground, and the check allows half an acre either
    // way.
    const archive = repack(zipFields({}, square(448_000, 4_650_000, 800)), (parts) => ({
      ...parts,
      "land.prj": strToU8(utm),
    }));
    // 800 metres square, as a map in the plane shows it.
    expect(await read(archive)).toMatchObject({
      newFields: [{ acreage: expect.closeTo(158.3, 0) }],
    });
  });
});

describe("an archive", () => {
  it("is refused when it would fill the memory, and can't hide that", () => {
    // Ten files of 31 MB claim 310 MB, above the 300 MB that readArchive allows. Nine would still
    // pass with 279 MB. All ten share this one array.
    const zeros = new Uint8Array(31_000_000);
    const layers = Array.from({ length: 10 }, (_, index) => [`${index}.shp`, zeros]);
    const bomb = zipSync(Object.fromEntries(layers), { level: 1 });
    expect(() => readArchive(bomb, [".shp"])).toThrow(/unpacks to more/);

    const liar = zipSync({ "land.shp": zeros }, { level: 1 });
    // "PK\x01\x02" opens the file's entry in the archive's directory, and its unpacked size stands
    // 24 bytes further on, low byte first. Once it claims 100, only 100 bytes come out, so the
    // size that is counted is also the most that is unpacked.
    const directory = Buffer.from(liar).indexOf("PK\x01\x02");
    new DataView(liar.buffer, liar.byteOffset).setUint32(directory + 24, 100, true);
    expect(readArchive(liar, [".shp"]).get("land.shp")?.length).toBe(100);
  });

  it("gives its files from wherever they claim to lie", () => {
    const archive = zipSync({
      "../../etc/Land.SHP": strToU8("x"),
      "__MACOSX/._Land.shp": strToU8(""),
    });
    // The path stays as it is but for small letters, and the Mac's shadow is skipped although it
    // ends in ".shp" too.
    expect([...readArchive(archive, [".shp"]).keys()]).toEqual(["../../etc/land.shp"]);
  });
});
