/*
 * Hangs two files on one field and a text on the first lease agreement. The content goes to
 * keepFile, and the records hold only the handle that it returns, with a name and a few details.
 * Fields, people and agreements must be planted before.
 */
import bbox from "@turf/bbox";
// The map library's index needs a browser.
import { getArea } from "@/lib/map/geometry/overlay";
import type { FieldRecord } from "../domains/fields/fieldRules.ts";
import { keepFile } from "../domains/files.ts";
import { drawField } from "../pictures/drawField.ts";
import type { Sample } from "./sample.ts";

const soilTest = `Sample,Depth (in),pH,Organic matter (%),P (ppm),K (ppm)
1,6,6.4,4.1,24,171
2,6,6.1,3.8,19,158
3,6,7.6,5.9,11,142
4,6,6.7,3.2,31,189
`;

/**
 * The text starts at the margin because any indentation would end up in the file.
 */
const lease = `Cash rent lease

Landlord: Larson Family Trust
Tenant: Halvorsen Farms
Rent: $262 an acre, due on March 1 and December 1
The tenant keeps up fences, waterways and tile outlets.
`;

/** Drains in parallel lines, a main along the west side. */
const drawTileMap = ({ geometry }: FieldRecord) => {
  // Gives nothing for a field without an area, and a map can't be drawn of that.
  const land = getArea(geometry);
  if (!land) throw new Error("No field to draw tile on");
  const [west] = bbox(land);
  // Returns a colour as red, green and blue for a place on the land.
  return drawField(land, ([longitude, latitude]) => {
    const isMain = longitude - west < 0.00012;
    // The pattern repeats every 1/2600 of a degree, roughly 43 metres, and the first 18% of each
    // step is drain. This counts on latitudes north of the equator: a negative remainder would
    // always be below 0.18.
    const isDrain = (latitude * 2600) % 1 < 0.18;
    return isMain || isDrain ? [32, 84, 147] : [238, 232, 213];
  });
};

/** A few files that somebody once attached to a field, and a lease's own text. */
export const plantFieldFiles = ({ store, records, moment }: Sample) => {
  const people = records.list("Person");
  const find = (name: string) => records.list<FieldRecord>("Field", { name })[0];
  const attach = (field: FieldRecord, files: { name: string; type: string; content: Buffer }[]) => {
    // The first file is 40 days old, the next 115; moment counts hours, hence the 24. Each file
    // has another user, so there must be as many people as files.
    const attachments = files.map((file, index) => ({
      id: store.newId(),
      created: moment(-24 * (40 + 75 * index)),
      filepickerId: keepFile(store, records.farm, file).handle,
      name: file.name,
      size: file.content.length,
      user: people[index].id,
    }));
    records.update("Field", field.id, { attachments });
  };
  const home = find("Home Quarter");
  attach(home, [
    { name: "Soil tests.csv", type: "text/csv", content: Buffer.from(soilTest) },
    { name: "Tile map.png", type: "image/png", content: drawTileMap(home) },
  ]);
  const contract = { name: "Lease.txt", type: "text/plain", content: Buffer.from(lease) };
  const [agreement] = records.list("LeaseAgreement");
  const { handle, name } = keepFile(store, records.farm, contract);
  // Unlike a field's attachment, this one carries its own url, made from the handle.
  const file = { id: store.newId(), filepickerId: handle, name, url: `/v2.0/files/${handle}` };
  records.update("LeaseAgreement", agreement.id, { attachments: [file] });
};
