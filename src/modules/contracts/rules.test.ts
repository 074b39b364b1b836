/*
 * Checks the contract forms' schemas, the suggested cash price, the reading of the list's address
 * and the preset delivery dates. The schema cases go through `explain`, which runs the forms' own
 * resolver and keeps just the message of each faulty field. Most tables hold small changes to one
 * valid record, so that a row shows what its change alone brings about. The other tests call the
 * plain functions directly, the last of them under a faked clock.
 */
import { mapValues } from "lodash-es";
import { describe, expect, it, test, vi } from "vitest";
import type { AnyObjectSchema } from "yup";
import { createResolver } from "@/components/ro-ru/record-form/createResolver";
import { parse } from "@/lib/query-string";
import "@/lib/validation/registerValidation";
import { getPresetDates } from "./filters/deliveryPresets";
import { ImportedCashContractSchema, ManualCashContractSchema } from "./form/cashContractSchemas";
import { getCashPricePlaceholderText, PriceLinesFormSchema } from "./lines/priceLinesSchema";
import { getCurrentFilterCount, readContractsQuery } from "./list-state/contractsQuery";

/**
 * The base contract below uses 1, so a case about commodities that are not exchange traded has to
 * switch to 2.
 */
const commodities: Record<number, object> = {
  1: { isExchangeTraded: true },
  2: { isExchangeTraded: false },
};

/** What the form would say, by its rows. */
const explain = (schema: AnyObjectSchema, values: object, opened?: object) => {
  // `opened` stands for the record as it was when the form opened. Cases that leave it out are
  // judged without an earlier state.
  const context = { getCommodityById: (id: number) => commodities[id], opened };
  const options = { fields: {}, shouldUseNativeValidation: false };
  // The result is read without awaiting it, so the schemas have to validate synchronously. A
  // promise has no `errors`, and `mapValues` would turn that into {}, as if all values were fine.
  const { errors } = Object(createResolver(schema)(values, context, options));
  return mapValues(errors, "message");
};

describe("a cash contract", () => {
  // Quantities are texts, as typed into a form. Buyer and contract number are left out on purpose
  // of the first case, which shows that the manual schema does without them.
  const contract = {
    ...{ commodityId: 1, contractDate: "2024-05-01", contractStatus: "OPEN", contractType: "CASH" },
    ...{ cropYear: 2024, quantity: "100" },
  };
  // 10 + 95 = 105 is more than 100. The same sentence is expected at all three quantities, as
  // changing any of them may put it right.
  const tooMuch =
    "Quantity Canceled (10) and Quantity Delivered (95) must be less than or equal to Quantity Contracted (100)";

  // Each row holds the changes and the full set of errors, so it also shows that no other field
  // complains. 0.1 + 0.2 gives 0.30000000000000004 in floating point, yet must pass against 0.3: a
  // bare comparison of the sum would refuse it. A missing buyer passes, but one of blanks does
  // not.
  test.each([
    [{}, {}],
    [{ quantityCanceled: "10", quantityDelivered: "90" }, {}],
    [{ quantity: "0.3", quantityCanceled: "0.1", quantityDelivered: "0.2" }, {}],
    [
      { quantityCanceled: "10", quantityDelivered: "95" },
      { quantity: tooMuch, quantityCanceled: tooMuch, quantityDelivered: tooMuch },
    ],
    [{ quantity: "" }, { quantity: "Quantity Contracted is a required field" }],
    [{ quantity: "0" }, { quantity: "Quantity Contracted must be greater than 0" }],
    [{ buyer: " " }, { buyer: "Buyer is a required field" }],
    [
      { contractStatus: "PENDING" },
      {
        contractStatus:
          "Status must be one of the following values: CLOSED, OPEN, UNFILLED, UNPRICED",
      },
    ],
    [
      { commodityId: 2, contractType: "BASIS" },
      {
        commodityId:
          "Non-exchange traded commodities can only use Cash, Spot, or Other contract types",
        contractType:
          "Contract Type can only be Cash, Spot, or Other for non-exchange traded commodities",
      },
    ],
  ])("with %o", (changes, errors) => {
    expect(explain(ManualCashContractSchema, { ...contract, ...changes })).toEqual(errors);
  });

  it("that got more than was sold is judged once its quantities are changed", () => {
    // Stored numbers and null stand against the form's texts: 100 and "100", null and "", 102.5
    // and "102.5" have to count as unchanged.
    const opened = { quantity: 100, quantityCanceled: null, quantityDelivered: 102.5 };
    const values = { ...contract, buyer: "ACME", quantityCanceled: "", quantityDelivered: "102.5" };
    expect(explain(ManualCashContractSchema, values, opened)).toEqual({});
    // 102.5 is still more than 101, and as a quantity now differs from the opened one, the rule
    // applies again and marks all three fields.
    const changed = { ...values, quantity: "101" };
    expect(Object.keys(explain(ManualCashContractSchema, changed, opened))).toHaveLength(3);
  });

  it("that was stored without a quantity can be changed elsewhere", () => {
    // The same "0" is refused in the table above, where no opened record is given. Here it equals
    // the stored 0 and passes.
    const values = { ...contract, buyer: "ACME", quantity: "0" };
    expect(explain(ManualCashContractSchema, values, { quantity: 0 })).toEqual({});
  });

  it("from its buyer knows more, and may be of another type", () => {
    // AUTOMATIC brings no error of its own. The three expected ones are fields that the base
    // contract lacks and that the manual schema lets pass.
    const errors = explain(ImportedCashContractSchema, { ...contract, contractType: "AUTOMATIC" });
    expect(Object.keys(errors).sort()).toEqual(["buyer", "contractNumber", "quantityDelivered"]);
  });
});

describe("a pricing line", () => {
  const line = {
    ...{ deliveryEndDate: "2024-11-01", deliveryStartDate: "2024-10-01" },
    ...{ quantityPriced: "100", quantityUnit: "BUSHEL" },
  };
  // Also expected when the end date is null: the start date then complains along with the missing
  // end.
  const order = "Delivery Start Date must be on or before Delivery End Date";

  // The second row sits on the limits: both dates on the same day, a negative basis with two
  // decimals and a cash price with four. One more day or decimal is refused further down, and a
  // futures price, unlike a basis, may not be negative.
  test.each([
    [{}, {}],
    [{ deliveryStartDate: "2024-11-01", basis: "-1.23", cashPrice: "1.1234" }, {}],
    [
      { deliveryStartDate: "2024-11-02" },
      {
        deliveryEndDate: "Delivery End Date must be on or after Delivery Start Date",
        deliveryStartDate: order,
      },
    ],
    [
      { deliveryEndDate: null },
      { deliveryEndDate: "Delivery End Date is a required field", deliveryStartDate: order },
    ],
    [{ basis: "1.231" }, { basis: "Basis must be a valid dollar amount" }],
    [{ basis: "-" }, { basis: "Basis is invalid" }],
    [{ cashPrice: "1.12345" }, { cashPrice: "Cash Price must have 4 or less decimal places" }],
    [{ futuresPrice: "-1" }, { futuresPrice: "Futures Price must be greater than or equal to 0" }],
    [{ quantityPriced: "" }, { quantityPriced: "Quantity Priced is a required field" }],
  ])("with %o", (changes, errors) => {
    expect(explain(PriceLinesFormSchema, { ...line, ...changes })).toEqual(errors);
  });

  // The suggestion is basis plus futures price, rounded to cents: -0.35 + 4.1225 = 3.7725 gives
  // 3.77, and 4.125 goes up to 4.13. An empty text adds nothing, while a lone "-" is no number and
  // leaves the bare "0.00".
  test.each([
    [{ basis: "-0.35", futuresPrice: "4.1225" }, "Suggested cash price: $3.77"],
    [{ basis: "-0.25", futuresPrice: "" }, "Suggested cash price: $-0.25"],
    [{ basis: "", futuresPrice: "4.125" }, "Suggested cash price: $4.13"],
    [{ basis: "-", futuresPrice: "4" }, "0.00"],
  ])("suggests for %o %s", (typed, text) => {
    expect(getCashPricePlaceholderText(typed)).toBe(text);
  });
});

describe("the list's address", () => {
  it("is read as far as it makes sense", () => {
    // The two spellings of ACME become one once trimmed, and the empty buyer is dropped. 10 and 9
    // are sorted as numbers, since as texts "10" would come first. The unknown order and the
    // unreadable day turn into undefined, which `toEqual` treats like a missing property.
    const address =
      "buyers[0]= ACME &buyers[1]=ACME&buyers[2]=&commodities=10&commodities=9&cropYears=x&contractNumber=0012&orderBy=NAME&deliveryEndDate=soon";
    expect(readContractsQuery(parse(address))).toEqual({
      ...{ buyers: ["ACME"], commodities: [9, 10], contractNumber: "0012" },
      ...{ cropYears: [], marketedCrops: [] },
    });
  });

  // The second row counts 2 + 1 + 2 values and 1 for the delivery, which makes 6. In the third,
  // both days together count once, beside the status.
  test.each([
    [{}, 0],
    [{ buyers: ["A", "B"], commodities: [1], cropYears: [1, 2], deliveryStartDate: "x" }, 6],
    [{ contractStatus: "OPEN", deliveryEndDate: "x", deliveryStartDate: "x" } as const, 2],
  ])("with %o holds %i filters", (filters, count) => {
    expect(getCurrentFilterCount(filters)).toBe(count);
  });

  it("goes back six months to a day that there was", () => {
    // Months count from 0, so this is 31 August. Six months earlier would be 31 February, which
    // plain `Date` arithmetic carries over into March; expected is the last day of February, the
    // 29th in 2024.
    vi.useFakeTimers({ now: new Date(2024, 7, 31, 15) });
    expect(getPresetDates("last6months")).toEqual({
      ...{ deliveryEndDate: "2024-08-31", deliveryStartDate: "2024-02-29" },
    });
    vi.useRealTimers();
  });
});
