/*
 * Checks the plain functions around the activity form, without drawing it: opening a stored or new
 * activity, turning the form into what is sent, validation, and the kinds of work on offer. The
 * tests share the fixtures at the top, whose values are picked so that mixing up two sources shows
 * in the result.
 */
import { expect, it, vi } from "vitest";
import type { ActivityFormData, ActivityKind } from "./ActivityFormData";
import { validate } from "./activityFormValidator";
import { formatActivityData, type WritableActivity } from "./formatActivityData";
import { getCategoryOptions } from "./getCategoryOptions";
import {
  prepareActivityForSave,
  prepareCropData,
  prepareForUpdate,
} from "./prepareActivityForSave";

/**
 * The cast allows a kind with just the properties these functions read.
 */
const kind = (id: number, category: string, isArchived = false) =>
  ({ id, category, isArchived, name: `Kind ${id}` }) as ActivityKind;
/**
 * The archived planting stands before the current one, so a search by category that forgot to
 * leave out archived kinds would find 2 instead of 3.
 */
const kinds = [
  kind(1, "UNKNOWN"),
  kind(2, "PLANTING", true),
  kind(3, "PLANTING"),
  kind(4, "OTHER"),
];

const corn = { id: 3, name: "Corn" };
const field = { id: 8, name: "Home stretch" };
const crop = { id: 7, acreage: 40.5, commodity: corn, cropYear: 2021, field };

/**
 * The crop lacks its field, which lies beside it. The acreage of 20 differs from the crop's 40.5,
 * and the implement and the tractor share id 1, so only __typename can tell them apart.
 */
const activity: WritableActivity = {
  id: 12,
  acreage: 20,
  crop: { id: 7, acreage: 40.5, commodity: corn, cropYear: 2021 },
  date: "2021-04-15",
  field,
  implements: [{ __typename: "Implement", id: 1, name: "Planter" }],
  inputs: [{ id: 5, amount: 12, amountRate: "TOTAL", amountUnit: null, product: { id: 9 } }],
  irrigation: { amount: 5, amountRate: "TOTAL", amountUnit: "ACRE_INCH" },
  notes: "Wet",
  people: [{ id: 6 }],
  status: "DONE",
  tractors: [{ __typename: "Tractor", id: 1, name: "8R" }],
  type: { id: 3 },
};

it("opens a stored activity, and sends it back as it was", () => {
  const { bulkCreateAttributes, form } = formatActivityData(activity);
  // The field has moved into the crop, and the activity's own 20 acres have won over the crop's
  // 40.5.
  expect(bulkCreateAttributes).toEqual([{ acreage: 20, crop }]);
  expect(form).toMatchObject({
    id: 12,
    images: [],
    inputs: [{ id: 5, amount: 12, product: 9 }],
    status: "COMPLETED",
  });

  // The stored input has no unit, and saving would throw without one, so the test adds it as a
  // user would. The typed area "11" comes back as the number 11 with ACRE filled in, while
  // unitType and the image's id are not sent.
  const inputs = [{ ...form.inputs[0], amountUnit: "POUND", area: "11", unitType: "WEIGHT" }];
  const images = [{ filepickerId: "abc", s3Id: "x", id: 4 }];
  expect(prepareActivityForSave({ ...form, images, inputs })).toEqual({
    id: 12,
    date: "2021-04-15",
    images: [{ filepickerId: "abc", s3Id: "x" }],
    implements: [1],
    inputs: [
      {
        id: 5,
        amount: 12,
        amountRate: "TOTAL",
        amountUnit: "POUND",
        area: 11,
        areaUnit: "ACRE",
        product: 9,
      },
    ],
    irrigation: activity.irrigation,
    notes: "Wet",
    people: [6],
    status: "DONE",
    tractors: [1],
    type: 3,
  });
});

it("starts new work with what its opener knows", () => {
  // Half an hour before midnight in local time, a day taken from UTC would already be the next one
  // in zones west of Greenwich.
  vi.useFakeTimers({ now: new Date(2021, 3, 15, 23, 30) });
  const empty = formatActivityData().form;
  expect(empty).toMatchObject({ date: "2021-04-15", people: [], status: "COMPLETED" });
  // The page stays open over night.
  vi.setSystemTime(new Date(2021, 3, 16, 0, 30));
  // The default date is a getter that is read on each call. A value computed once would still give
  // the 15th.
  expect(formatActivityData().form.date).toBe("2021-04-16");
  vi.useRealTimers();

  // Each pair holds what the opener passes and the part of the form it must lead to. A type may be
  // a category, where "PLANTING" finds kind 3, or an id.
  const cases: [Parameters<typeof formatActivityData>[2], Partial<ActivityFormData>][] = [
    [{ date: "2020-12-12" }, { date: "2020-12-12", isWorkOrder: false }],
    [{ isWorkOrder: true }, { isWorkOrder: true, status: "PLANNED" }],
    [{ type: "PLANTING" }, { type: 3 }],
    [{ type: 4 }, { type: 4 }],
  ];
  for (const [defaults, expected] of cases) {
    expect(formatActivityData(null, kinds, defaults).form).toMatchObject(expected);
  }
  // An archived kind is not taken for new work even when asked for by id, and the key is left out
  // altogether.
  expect(formatActivityData(null, kinds, { type: 2 }).form).not.toHaveProperty("type");
  // The kinds may be null, and the crop's whole acreage is the starting value.
  expect(formatActivityData(null, null, { crop }).bulkCreateAttributes).toEqual([
    { acreage: 40.5, crop },
  ]);
});

it("sends typed acres as a number", () => {
  // These are the states a box passes through while typing: emptied text counts as 0, and a
  // trailing point is ignored.
  const crops = ["12.5", "", "5.", 7].map((acreage) => ({ acreage, crop }));
  expect(prepareCropData(crops).map(({ acreage }) => acreage)).toEqual([12.5, 0, 5, 7]);
  expect(prepareForUpdate({ id: 1 }, { acreage: 100, crop })).toEqual({
    id: 1,
    acreage: 100,
    crop: 7,
  });
});

it("lets only a whole form be saved", () => {
  // A valid base, so that each case below fails or passes by its own change alone. Having no
  // inputs is valid.
  const form = { ...formatActivityData().form, date: "2020-01-01", type: 3 };
  const crops = [{ acreage: 5, crop }];
  // A work order needs exactly one person, so none and two both fail. Other work passes with
  // nobody chosen.
  const cases: [Partial<ActivityFormData>, boolean][] = [
    [{}, true],
    [{ date: "" }, false],
    [{ type: null }, false],
    [{ inputs: [{ amount: null }] }, false],
    [{ isWorkOrder: true }, false],
    [{ isWorkOrder: true, people: [1, 2] }, false],
    [{ isWorkOrder: true, people: [1] }, true],
  ];
  for (const [changes, isValid] of cases) {
    // The changes stand on both sides so that a failing case shows which one it was.
    expect([changes, validate({ ...form, ...changes }, crops)]).toEqual([changes, isValid]);
  }
  // The crops are checked apart from the form: there must be at least one, and none may still be
  // in drawing.
  expect(validate(form, [])).toBe(false);
  expect(validate(form, [{ crop, isDrawing: true }])).toBe(false);
});

it("offers an archived kind of work only where it is chosen already", () => {
  const offered = (id?: number) => getCategoryOptions(kinds, id)?.map((option) => option.id);
  expect(offered()).toEqual([3, 4]);
  expect(offered(2)).toEqual([2, 3, 4]);
  // A kind of category UNKNOWN stays out even where it is the chosen one, unlike the archived kind
  // 2 above.
  expect(offered(1)).toEqual([3, 4]);
});
