/*
 * Tests the contract pages in two ways: the schemas directly, through the resolver that turns
 * their refusals into messages, and the rendered pages, by acting as a user and then looking at
 * the stored records and the address. Each test starts with a freshly opened farm, plants its own
 * crop and changes records through it. Several tests disturb the first save on purpose, to show
 * that repeating it does not store a second record.
 */
import { type Farm, openFarm } from "@test/farm";
import { renderScreen, untilEditable } from "@test/render";
import { screen, waitFor } from "@testing-library/react";
import type { UserEvent } from "@testing-library/user-event";
import { mapValues } from "lodash-es";
import { beforeEach, describe, expect, it, test } from "vitest";
import type { AnyObjectSchema } from "yup";
import "@/collection/graphql/units/registerEnumerations";
import { createResolver } from "@/components/ro-ru/record-form/createResolver";
import { fragmentRouter } from "@/lib/fragment-router";
import { describeMonth, listUnderlyings } from "../../../../server/domains/prices/underlyings";
import { ContractDetails } from "./ContractDetails";
import {
  CashContractSchema,
  FuturesContractSchema,
  OptionsContractSchema,
} from "./contractSchemas";
import { ScaleDetails } from "./scale/ScaleDetails";

/** Its futures are over, so that prices stand still. */
const year = 2020;
let farm: Farm;

// Resets the address as well, so that an expected address cannot be one left over from the test
// before.
beforeEach(async () => {
  farm = await openFarm();
  await farm.signIn();
  fragmentRouter.navigate("");
});

/**
 * Given values are spread last and replace the defaults, which describe a crop with exchange
 * pricing. The opened farm must already know the commodity Corn.
 */
const plan = (values: object = {}) =>
  farm.visit().create("MarketedCrop", {
    ...{ acresPlanted: 100, averageYield: 200, harvestBasis: -0.25, name: "Corn", year },
    commodity: farm.records().list("Commodity", { name: "Corn" })[0]!.id,
    ...values,
  }).id;
/**
 * Waits until the button is there. A name given as text has to match in full, so "Delete" in the
 * dialog is not mistaken for "Delete contract" on the page.
 */
const press = async (user: UserEvent, name: string) =>
  user.click(await screen.findByRole("button", { name }));
const choose = async (user: UserEvent, label: string, option: string) => {
  await user.click(await screen.findByLabelText(label));
  await user.click(await screen.findByRole("option", { name: option }));
};
/**
 * Joins the heading and all figures without spaces between them, which is why the expected texts
 * run together.
 */
const summary = () => screen.getByText("Contract Summary").parentElement?.textContent;

describe("what a form refuses", () => {
  // Runs the schema without rendering a form and keeps only the message of each field. Accepted
  // values give an empty object.
  const explain = (schema: AnyObjectSchema, values: object, context?: object) => {
    const options = { fields: {}, shouldUseNativeValidation: false };
    const { errors } = Object(createResolver(schema)(values, context, options));
    return mapValues(errors, "message");
  };
  // An acceptable contract from which each row departs; the first row, without changes, proves
  // that it passes. It has neither a start of delivery nor a reference contract.
  const cash = {
    ...{ contractDate: "2021-08-11", contractPrice: "12.71", contractStatus: "OPEN" },
    ...{ contractSubtype: "HEDGE_TO_ARRIVE", deliveryEndDate: "2022-10-01", premium: ".07" },
    quantity: "10000",
  };
  const whole = { quantity: "required and must be less than 1000000000" };

  test.each([
    [{}, {}],
    [{ quantity: "0" }, {}],
    [{ quantity: "1000000000" }, whole],
    [{ quantity: "0100" }, whole],
    [{ quantity: "12.5" }, whole],
    [{ quantity: "" }, whole],
    [{ contractPrice: "." }, { contractPrice: "required" }],
    [
      { deliveryStartDate: "2022-10-01" },
      { deliveryStartDate: "must be before delivery end date" },
    ],
    [{ contractPrice: "", contractSubtype: "BASIS" }, { basis: "required" }],
    [
      { contractPrice: "", contractStatus: "CLOSED", contractSubtype: "BASIS" },
      { contractPrice: "required" },
    ],
    [
      { contractPrice: "", contractSubtype: "MIN_MAX" },
      { maxPrice: "required", minPrice: "required" },
    ],
    [
      { contractPrice: "", contractSubtype: "AUTOMATIC" },
      { pricingWindowEnd: "required", pricingWindowStart: "required" },
    ],
  ])("of a cash contract: %o", (changes, errors) => {
    // Lifts the demand for a reference contract. Without it, every row would report the missing
    // month besides its own error.
    const context = { disableExchangePricing: true };
    expect(explain(CashContractSchema, { ...cash, ...changes }, context)).toEqual(errors);
  });

  it("is a contract of the exchange without its month, and a closed one without its end", () => {
    const noMonth = { underlying: "Please select a reference contract" };
    expect(explain(CashContractSchema, cash)).toEqual(noMonth);
    // Serves both schemas: the strike price means nothing to futures and the contract price
    // nothing to options, and neither causes an error. The subtype "X" passes because only its
    // presence is tested.
    const common = {
      ...{ contractDate: "2021-08-11", contractPrice: "5", contractStatus: "CLOSED" },
      ...{ contractSubtype: "X", expirationDate: "2021-12-14", premium: "0", quantity: "5000" },
      strikePrice: "5",
    };
    expect(explain(FuturesContractSchema, common)).toEqual({
      ...noMonth,
      settlementPrice: "required",
    });
    expect(explain(OptionsContractSchema, common)).toEqual({
      ...noMonth,
      revenueImpact: "required",
    });
  });
});

describe("a futures contract", () => {
  // Without a contractId this opens the form for a new contract.
  const open = (cropId: number, contractId?: number) =>
    renderScreen(
      <ContractDetails contractId={contractId} cropId={cropId} kind="futures" year={year} />,
    );

  it.each([
    ["refused", () => farm.refuse("CreateFuturesContract")],
    ["lost", () => farm.loseAnswer("CreateFuturesContract")],
  ])("is stored once when the first answer was %s", async (_, begin) => {
    // The steps are the same for both disturbances: fill in the form, let the first save go wrong,
    // end the disturbance, then save again.
    const cropId = plan();
    const { expirationDate, shortName, symbol } = describeMonth(
      listUnderlyings("ZC", year)[1]!,
      farm.records(),
    );
    const { user } = open(cropId);
    await choose(user, "Contract type", "Short Futures");
    await choose(user, "Reference contract", shortName);
    // Nobody typed this day. Choosing the reference contract wrote it.
    expect(screen.getByLabelText("Expiration date")).toHaveProperty("value", expirationDate);
    await user.type(screen.getByLabelText("Quantity"), "5000");
    await user.type(screen.getByLabelText("Futures price"), "4.30");
    // Starts the disturbance only now, and returns the function that ends it before the second
    // try.
    const relent = begin();
    await press(user, "Save");
    await untilEditable(farm, "CreateFuturesContract");
    relent();
    // A note added between the tries has to reach the record, so the second save must carry the
    // current values and not repeat the first ones.
    await user.type(screen.getByLabelText("Your notes (optional)"), "By phone");
    // A double click sends two presses in quick succession, which must not store two contracts
    // either.
    await user.dblClick(screen.getByRole("button", { name: "Save" }));
    await waitFor(() =>
      expect(fragmentRouter.fragment).toBe(`marketing/${year}/${cropId}/contracts`),
    );
    // Matching against an array also compares its length, so a second contract would fail here.
    // The form's contractSubtype is stored as contractType.
    expect(farm.records().list("FuturesContract", { marketedCrop: cropId })).toMatchObject([
      {
        ...{ contractPrice: 4.3, contractType: "SHORT_FUTURES", expirationDate },
        ...{ notes: "By phone", quantity: 5000, underlying: symbol },
      },
    ]);
  });

  it("shows its settlement once it is closed, and can be deleted", async () => {
    const cropId = plan();
    const { id } = farm.visit().create("FuturesContract", {
      ...{ contractPrice: 4.3, contractStatus: "CLOSED", contractType: "SHORT_FUTURES" },
      ...{ expirationDate: "2020-12-14", marketedCrop: cropId, quantity: 5000 },
      ...{ settlementPrice: 4.8, underlying: "ZCZ20" },
    });
    const { user } = open(cropId, id);
    expect(await screen.findByLabelText("Settlement price")).toHaveProperty("value", "4.8");
    // Nobody can choose that month any more, but it stays the contract's own.
    expect(screen.getByText("Dec 20 Corn")).toBeDefined();
    // The difference is 4.80 - 4.30 = 0.50. A short position loses when the price rises, so 5,000
    // bu come to -$2,500.00.
    expect(summary()).toContain("Difference$0.50Quantity5,000 buTotal gain/loss-$2,500.00");
    // Reopening removes the settlement field without a save, since the form follows the watched
    // status.
    await choose(user, "Status", "Open");
    expect(screen.queryByLabelText("Settlement price")).toBeNull();
    await press(user, "Delete contract");
    await press(user, "Delete");
    await waitFor(() => expect(farm.records().get("FuturesContract", id)).toBeUndefined());
    await waitFor(() => expect(screen.queryByRole("dialog")).toBeNull());
  });

  // No contract was created, so the id 5 matches nothing and the page gives way to the list of
  // contracts.
  it("that there is not leads to the crop's list", async () => {
    const cropId = plan();
    open(cropId, 5);
    await waitFor(() =>
      expect(fragmentRouter.fragment).toBe(`marketing/${year}/${cropId}/contracts`),
    );
  });
});

describe("a cash contract", () => {
  it("of a crop with a price of its own keeps price and fees", async () => {
    // Disabling exchange pricing is what gives this crop a cash form; the plain crop of the next
    // test gets none.
    const cropId = plan({ disableExchangePricing: true, harvestPrice: 4 });
    const { id } = farm.visit().create("CashContract", {
      ...{ basis: -0.3, contractDate: "2020-05-01", contractPrice: 5.2, contractType: "CASH" },
      ...{ deliveryEndDate: "2020-11-01", marketedCrop: cropId, premium: 0.05, quantity: 1000 },
      underlying: "ZCZ20",
    });
    const edit = <ContractDetails contractId={id} cropId={cropId} kind="cash" year={year} />;
    // Only a contract that the program knows already is edited here.
    const first = renderScreen(edit);
    await waitFor(() => expect(fragmentRouter.fragment).toBe(`marketing/${year}/${cropId}`));
    await screen.findByText("Contract Summary");
    first.unmount();

    fragmentRouter.navigate("known");
    renderScreen(edit);
    await screen.findByText("Contract Summary");
    expect(fragmentRouter.fragment).toBe("known");
    // The net price is 5.20 - 0.30 - 0.05 = 4.85: the negative basis is added, and the stored
    // premium of 0.05 is taken off as a fee.
    expect(summary()).toBe(
      "Contract SummaryContract price$5.20Basis-$0.30Fees and adjustments-$0.05Estimated net price$4.85",
    );
  });

  it("of any other crop is listed elsewhere", async () => {
    const cropId = plan();
    renderScreen(<ContractDetails cropId={cropId} kind="cash" year={year} />);
    // The page of the crop itself, not its list of contracts, which would end in "/contracts".
    await waitFor(() => expect(fragmentRouter.fragment).toBe(`marketing/${year}/${cropId}`));
  });
});

describe("a scale ticket", () => {
  it("is logged once, corrected and deleted", async () => {
    const cropId = plan();
    const contractId = farm.visit().create("CashContract", {
      ...{ contractPrice: 5, contractType: "CASH", marketedCrop: cropId, quantity: 1000 },
    }).id;
    const open = (scaleTicketId?: number) =>
      renderScreen(<ScaleDetails {...{ contractId, cropId, scaleTicketId, year }} />);
    // Reads the records anew on each call, so it can be used before and after a change.
    const list = () => farm.records().list("ScaleTicket", { contractId });

    const first = open();
    await first.user.type(await screen.findByLabelText("Date"), "2020-10-05");
    // One digit too many on purpose: 10 is what ends up stored.
    await first.user.type(screen.getByLabelText("Moisture"), "101");
    await first.user.type(screen.getByLabelText("Ticket ID"), "A-7");
    await first.user.type(screen.getByLabelText("Net amount"), "950");
    // Only the answer to the first save is disturbed, and the second goes through after relent.
    const relent = farm.loseAnswer("CreateScaleTicket");
    await press(first.user, "Save");
    await screen.findByRole("button", { name: "Save" });
    relent();
    await press(first.user, "Save");
    await waitFor(() => expect(fragmentRouter.fragment).toBe(`marketing/${year}/${cropId}`));
    // One ticket in spite of two saves. The hyphen of "A-7" is gone from the stored id.
    expect(list()).toMatchObject([{ moisturePercentage: 10, netAmount: 950, ticketId: "A7" }]);
    first.unmount();

    // Opens the stored ticket by its id, which turns the same page into one for editing and
    // deleting.
    const second = open(list()[0]!.id);
    await screen.findByText(`Edit scale ticket for contract #${contractId}`);
    await press(second.user, "Delete ticket");
    await press(second.user, "Delete");
    await waitFor(() => expect(list()).toEqual([]));
  });
});
