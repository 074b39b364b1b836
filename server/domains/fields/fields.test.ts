/*
 * Asks the server's GraphQL queries and mutations about fields and crops, as a signed-in person,
 * and compares the answers with what the records then hold. Each test opens its own farm, so
 * changes don't reach the next one. Where a state is needed that no form could send, tests write
 * to the records or a visit directly. Refusals are compared as the full list of fields named
 * wrong, so a second complaint fails the test as well.
 */
import { beforeEach, describe, expect, it, test } from "vitest";
import { calculateAcreage } from "@/lib/map/geometry/acreage";
import { type Farm, openFarm } from "../../../test/farm.ts";
import { ask } from "../../../test/requests.ts";
import { Records } from "../../records.ts";
import type { FieldRecord } from "./fieldRules.ts";

let farm: Farm;

beforeEach(async () => {
  farm = await openFarm();
  await farm.signIn();
});

/**
 * Reads the records anew on each call, so it shows what a mutation has just stored.
 */
const fieldNamed = (name: string) => farm.records().list<FieldRecord>("Field", { name })[0];
const commodityNamed = (name: string) => farm.records().list("Commodity", { name })[0].id;

/**
 * West, south and side are in degrees. The first corner is repeated at the end, because a GeoJSON
 * ring has to be closed.
 */
const square = (west: number, south: number, side = 0.01) => ({
  type: "Polygon",
  coordinates: [
    [
      [west, south],
      [west + side, south],
      [west + side, south + side],
      [west, south + side],
      [west, south],
    ],
  ],
});

const createField = (field: object) =>
  ask(
    `mutation ($field: CreateFieldInput!) { createField(field: $field) { ok field {
      id acreage centroid county { name } section { name } township { name range }
      group { id } source eligibleCarbonClients attachments { id } crops { id }
    } } }`,
    { field },
  );

const updateField = (field: object) =>
  ask(
    `mutation ($field: UpdateFieldInput!) { updateField(field: $field) { ok field {
      id group { id } geometricCircumference landValuePerAcre landValueTotal landValueRate
      attachments { id created name size user { firstName } }
      productionHistory { id commodity { name } yieldPerAcre }
    } } }`,
    { field },
  );

const createCrop = (crop: object) =>
  ask(
    `mutation ($crop: CreateFieldCropInput!) { createFieldCrop(crop: $crop) { ok crop {
      id acreage geometry status
    } } }`,
    { crop },
  );

const updateCrop = (crop: object) =>
  ask(
    `mutation ($crop: UpdateFieldCropInput!) { updateFieldCrop(crop: $crop) { crop {
      acreage geometry yield yieldPerAcre yieldTotal yieldUnit yieldStoredAmount yieldStoredUnit
    } } }`,
    { crop },
  );

/**
 * An accepted request gives an empty list, so a test that expects a refusal fails on it rather
 * than passing unnoticed.
 */
const wrongFields = ({ errors }: { errors?: { extensions: { fields: object } }[] }) =>
  Object.keys(errors?.[0].extensions.fields ?? {});

/**
 * Longitude jumps between -93 and -92.99 while latitude creeps up by 0.00001 a step, which makes
 * 2000 points without a crossing so far.
 */
const zigzag = Array.from({ length: 2000 }, (_, index) => [
  -93 + (index % 2) / 100,
  42 + index / 1e5,
]);
/**
 * The closing edge runs from the last point, at the top right, back to the first at the bottom
 * left, and so cuts across the strands between them.
 */
const scribble = { type: "Polygon", coordinates: [[...zigzag, zigzag[0]]] };

describe("a field", () => {
  it("is measured and placed when it is new", async () => {
    // No acreage is sent. Only a new field then gets the one measured from its outline.
    const { data } = await createField({ name: "Fair Ground", geometry: square(-93.43, 41.98) });
    expect(data.createField.field).toMatchObject({
      acreage: 227.6,
      centroid: { type: "Point" },
      county: { name: "Story" },
      township: { name: "Nevada", range: "T83N R22W" },
      section: { name: "21" },
      group: null,
      source: "MANUAL",
      attachments: [],
    });
  });

  // The outlines fail in different ways: a line is no allowed type, a ring of one point encloses
  // nothing, and 95 is beyond the highest latitude.
  it.each([
    [{ name: " " }, "name"],
    [{ acreage: -1 }, "acreage"],
    [{ geometry: { type: "LineString", coordinates: [] } }, "geometry"],
    [{ geometry: { type: "Polygon", coordinates: [[[0, 0]]] } }, "geometry"],
    [{ geometry: square(-93, 95) }, "geometry"],
    [{ geometry: scribble }, "geometry"],
    [
      { geometricCircumference: { type: "Feature", geometry: square(1, 1) } },
      "geometricCircumference",
    ],
  ])("is refused with %j", async (values, wrong) => {
    // The name and the 4 acres are valid, so only the value under test can be named.
    const answer = await createField({ name: "Wrong", acreage: 4, ...values });
    expect(wrongFields(answer)).toEqual([wrong]);
  });

  it("takes no group, commodity or attachment of another farm", async () => {
    const { id } = fieldNamed("Willow Bend");
    // The same store, seen as another farm, gives ids that exist but don't belong to the farm that
    // asks.
    const others = new Records(farm.store, 1);
    const group = others.create("FieldGroup", { name: "Theirs" });
    const commodity = others.create("Commodity", { name: "Theirs" });
    expect(wrongFields(await updateField({ id, fieldGroupId: group.id }))).toEqual([
      "fieldGroupId",
    ]);
    const productionHistory = [{ commodityId: commodity.id, yieldPerAcre: 4 }];
    expect(wrongFields(await updateField({ id, productionHistory }))).toEqual([
      "productionHistory",
    ]);
    // A foreign attachment id isn't refused. It comes without a creation date, so it is taken for
    // a new upload and gets an id of its own.
    const attachments = [{ id: group.id, filepickerId: "x", name: "Plan" }];
    const { data } = await updateField({ id, attachments });
    expect(data.updateField.field.attachments[0].id).not.toBe(group.id);
  });

  it("keeps the rows of its production history by commodity", async () => {
    const { id } = fieldNamed("Willow Bend");
    const save = async (...yields: [name: string, yieldPerAcre: number][]) => {
      const productionHistory = yields.map(([name, yieldPerAcre]) => ({
        commodityId: commodityNamed(name),
        yieldPerAcre,
      }));
      return updateField({ id, productionHistory });
    };
    const first = await save(["Corn", 180], ["Soybeans", 55]);
    const rows = first.data.updateField.field.productionHistory;
    const second = await save(["Soybeans", 57]);
    // The list that is sent replaces the old one, so corn is gone. Soybeans keep their row's id,
    // which is found by commodity and not by position.
    expect(second.data.updateField.field.productionHistory).toEqual([
      { ...rows[1], yieldPerAcre: 57 },
    ]);
    // A commodity may occur once only, and its yield must be above 0.
    expect(wrongFields(await save(["Corn", 180], ["Corn", 181]))).toEqual(["productionHistory"]);
    expect(wrongFields(await save(["Corn", 0]))).toEqual(["productionHistory"]);
  });

  it("is no circle any more once it was drawn anew", async () => {
    const { id, geometry, geometricCircumference } = fieldNamed("South Pivot");
    // The outline is compared by its contents, so a form that sends it back unchanged doesn't cost
    // the field its circle.
    const same = await updateField({ id, geometry, name: "Pivot" });
    expect(same.data.updateField.field.geometricCircumference).toEqual(geometricCircumference);
    const redrawn = await updateField({ id, geometry: square(-93.5, 41.9) });
    expect(redrawn.data.updateField.field.geometricCircumference).toBeNull();
  });

  it("goes with its crops and layers, and stays when its group goes", async () => {
    const { id, group } = fieldNamed("The Half");
    await ask(`mutation { deleteFieldGroup(groupId: ${group}) { ok } }`);
    expect(fieldNamed("The Half").group).toBeNull();
    await ask(`mutation { deleteFields(fieldIds: [${id}]) { ok } }`);
    // Crops and layers are looked up by the id of the field that is gone, so leftovers would show
    // here.
    const records = farm.records();
    expect([
      records.list("Crop", { field: id }),
      records.list("FieldLayer", { field: id }),
    ]).toEqual([[], []]);
  });
});

describe("who may not", () => {
  it("change the land can only look at it", async () => {
    await farm.signIn("contributor");
    const { errors } = await createField({ name: "Mine", acreage: 1 });
    expect(errors[0].extensions.status).toBe(403);
    // Reading stays open to a contributor: the refused field isn't among the 29.
    expect((await ask("{ getFields { name } }")).data.getFields).toHaveLength(29);
  });

  it("see the farm's finances neither sees nor clears what land is worth", async () => {
    const { id } = fieldNamed("Willow Bend");
    await farm.signIn("manager");
    // A form that was never shown the land value sends it back as null. Both finance values are
    // dropped before saving, so the stored ones stay.
    const { data } = await updateField({ id, landValue: null, landValueRate: null });
    // These nulls only say that the manager isn't told; the next line shows that the value is
    // still there.
    expect(data.updateField.field).toMatchObject({ landValuePerAcre: null, landValueRate: null });
    expect(fieldNamed("Willow Bend").landValue).toBe(9400);
  });

  it.each([
    ["admin", "Ida Moe"],
    ["manager", null],
    ["contributor", null],
    ["service_provider", null],
    ["marketing_advisor", null],
  ] as const)("read agreements isn't told whose land it is: %s", async (role, landlord) => {
    const { id } = farm.visit().create("Field", { acreage: 40, isRented: true, name: "Moe's" });
    const year = new Date().getFullYear();
    const names = { firstName: "Ida", lastName: "Moe" };
    // The lease runs in the current year only, so the field is rented at the moment of asking,
    // whenever the test runs.
    const lease = { ...names, endYear: year, fields: [id], startYear: year };
    const terms = [{ amount: 250, baseRentRate: "PER_ACRE", termType: "BASE_RENT" }];
    farm.visit().create("LeaseAgreement", { ...lease, terms });
    await farm.signIn(role);
    const { data } = await ask("{ getFields { id landlord } }");
    expect(data.getFields).toContainEqual({ id, landlord });
  });
});

describe("a crop", () => {
  // Neither acreage nor geometry is sent by default, so the crop covers its field. The year 2024
  // counts as past, which matters when the field changes its size.
  const plant = async (values: object = {}) => {
    const fieldId = fieldNamed("Willow Bend").id;
    return createCrop({ fieldId, commodityId: commodityNamed("Oats"), cropYear: 2024, ...values });
  };

  it("covers its field until a part is drawn for it", async () => {
    const { id, acreage, geometry } = fieldNamed("Willow Bend");
    const past = (await plant()).data.createFieldCrop.crop;
    const cropYear = new Date().getFullYear();
    const whole = (await plant({ cropYear })).data.createFieldCrop.crop;
    expect(whole).toMatchObject({ acreage, geometry, status: "CONFIRMED" });
    // Fewer acres than the field's, without an outline, are kept as a part yet to be drawn. With
    // as many acres as the field, the crop would cover it.
    const undrawn = (await plant({ acreage: 20, geometry: null })).data.createFieldCrop.crop;
    expect(undrawn).toMatchObject({ acreage: 20, geometry: null });

    const part = square(-93.45, 41.98, 0.001);
    const drawn = await updateCrop({ id: undrawn.id, acreage: 2.3, geometry: part });
    expect(drawn.data.updateFieldCrop.crop).toMatchObject({ acreage: 2.3, geometry: part });

    const moved = square(-93.5, 41.9);
    // An existing field isn't measured again when its outline moves, so the new acreage is sent
    // along. The change of acres is what makes the field look for crops to stretch.
    await updateField({ id, acreage: 227.9, geometry: moved });
    const readCrop = async (cropId: number) => {
      const { data } = await ask(`{ getFieldCrop(cropId: ${cropId}) { acreage geometry } }`);
      return data.getFieldCrop;
    };
    // The acres were updated on the crop itself, while the outline is read from the field.
    expect(await readCrop(whole.id)).toEqual({ acreage: 227.9, geometry: moved });
    // Only the acres are compared: a past crop keeps those, but having no outline of its own it
    // still shows the field's new one.
    expect((await readCrop(past.id)).acreage).toBe(acreage);
    expect(await readCrop(undrawn.id)).toEqual({ acreage: 2.3, geometry: part });
  });

  // A missing field is refused before the other checks, which need its acres. A point will do for
  // a field but not for a crop.
  it.each([
    [{ fieldId: 5 }, "fieldId"],
    [{ commodityId: 5 }, "commodityId"],
    [{ cropYear: 20255 }, "cropYear"],
    [{ acreage: -3 }, "acreage"],
    [{ geometry: { type: "Point", coordinates: [1, 1] } }, "geometry"],
  ])("is refused with %j", async (values, wrong) => {
    expect(wrongFields(await plant(values))).toEqual([wrong]);
  });

  // On 10 acres of oats at 32 pounds a bushel, 1600 pounds in total are 50 bushels, or 5 an acre.
  // One ton an acre is 2000 pounds, so 62.5 bushels an acre and 625 in all. A bare 80 is taken as
  // bushels an acre, and null clears amount, rate and unit together.
  it.each([
    [{ yield: 1600, yieldRate: "TOTAL", yieldUnit: "POUND" }, [50, 5, 50, "BUSHEL"]],
    [{ yield: 1, yieldRate: "PER_ACRE", yieldUnit: "TON" }, [62.5, 62.5, 625, "BUSHEL"]],
    [{ yield: 80 }, [80, 80, 800, "BUSHEL"]],
    [{ yield: null, yieldRate: null, yieldUnit: null }, [null, null, null, null]],
  ])("tells a yield of %j in its usual unit", async (sent, expected) => {
    const { id } = (await plant({ acreage: 10, geometry: null })).data.createFieldCrop.crop;
    const { crop } = (await updateCrop({ id, ...sent })).data.updateFieldCrop;
    expect([crop.yield, crop.yieldPerAcre, crop.yieldTotal, crop.yieldUnit]).toEqual(expected);
  });

  it("keeps the weight of its yield when it turns out to be of another kind", async () => {
    const { id } = (await plant({ acreage: 10, geometry: null })).data.createFieldCrop.crop;
    const oats = farm.records().get("Crop", id)?.commodity;
    await updateCrop({ id, yield: 80 });
    // The new commodity has no bushel weight, so 80 bushels are stored as 80 × 32 = 2560 pounds,
    // still per acre.
    const fallow = await updateCrop({ id, commodityId: -2 });
    expect(fallow.data.updateFieldCrop.crop).toMatchObject({ yield: 2560, yieldUnit: "POUND" });
    // The stored 2560 pounds stay as they are. Oats are told in bushels, so reading divides by 32
    // again and gives 80.
    const again = await updateCrop({ id, commodityId: oats });
    expect(again.data.updateFieldCrop.crop).toMatchObject({ yield: 80, yieldUnit: "BUSHEL" });
  });

  it("without a bushel weight spoils no other crop's answer", async () => {
    const field = fieldNamed("Willow Bend").id;
    const weightless = { defaultYieldUnit: "TON", bushelSize: null, name: "Hemp" };
    const commodity = farm.records().create("Commodity", weightless).id;
    const yields = { yieldStoredAmount: 5, yieldStoredRate: "PER_ACRE", yieldStoredUnit: "BUSHEL" };
    // Written straight to the records, since saving a crop refuses bushels for a commodity without
    // a bushel weight.
    farm.records().create("Crop", { commodity, field, cropYear: 1999, acreage: 5, ...yields });
    farm
      .records()
      .create("Crop", { commodity: commodityNamed("Corn"), field, cropYear: 1999, ...yields });
    const { data, errors } = await ask("{ getFieldCrops(years: [1999]) { yieldTotal } }");
    // The failed total arrives as null, and null > 0 is false. The corn crop has no acreage of its
    // own and uses the field's.
    expect(
      data.getFieldCrops.map(({ yieldTotal }: { yieldTotal: number }) => yieldTotal > 0),
    ).toEqual([false, true]);
    expect(errors).toHaveLength(1);
  });

  it("was planted when the latest planting says so", async () => {
    const crop = (await plant()).data.createFieldCrop.crop;
    const readDates = async () => {
      const field = fieldNamed("Willow Bend").id;
      const { data } = await ask(
        `{ getFieldCrops(fields: [${field}], years: [2024], activityTypeCategories: [PLANTING]) {
          id plantingDate
        } }`,
      );
      // The field has other crops too, so only the one under test is kept.
      const found = data.getFieldCrops.filter(({ id }: { id: number }) => id === crop.id);
      return found.map(({ plantingDate }: { plantingDate: string }) => plantingDate);
    };
    // Without planting work or a stored date the crop isn't found at all, so the list is empty
    // rather than holding a null.
    expect(await readDates()).toEqual([]);
    const [type] = farm.records().list("ActivityType", { category: "PLANTING" });
    const log = (date: string, status = "DONE") =>
      farm.visit().create("Activity", { crop: crop.id, date, status, type: type.id });
    const first = log("2024-04-20");
    // Later than the finished planting, but only planned, so it must not count.
    log("2024-06-01", "PLANNED");
    expect(await readDates()).toEqual(["2024-04-20"]);
    const again = log("2024-05-11");
    expect(await readDates()).toEqual(["2024-05-11"]);
    // Changing or removing work has to show in the crop's answer at once, since the date is
    // derived from the work and not copied to the crop.
    farm.visit().change("Activity", again.id, { date: "2024-05-12" });
    expect(await readDates()).toEqual(["2024-05-12"]);
    for (const { id } of [first, again]) farm.visit().remove("Activity", id);
    expect(await readDates()).toEqual([]);
  });

  it("is found by the work it has seen", async () => {
    const { data } = await ask(
      "{ getFieldCrops(activityTypeCategories: [PLANTING]) { plantingDate } }",
    );
    expect(data.getFieldCrops).not.toEqual([]);
    // The filter accepts logged planting or a stored planting date, and the answer draws on the
    // same two, so a crop that is found always has a date.
    expect(data.getFieldCrops).not.toContainEqual({ plantingDate: null });
  });
});

test("the sample farm's acres are those of its outlines", () => {
  const drawn = farm
    .records()
    .list<FieldRecord>("Field")
    .filter(({ geometry }) => geometry?.type.endsWith("Polygon"));
  // Holds for Polygon and MultiPolygon alike; a field that is a mere point is left out. The count
  // also keeps the loop below from passing on an empty list.
  expect(drawn).toHaveLength(27);
  for (const { acreage, geometry = null } of drawn)
    expect(calculateAcreage(geometry)).toBe(acreage);
});
