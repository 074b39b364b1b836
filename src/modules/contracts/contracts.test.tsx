/*
 * Tests the contracts page from the screen down to the stored records: each test renders the page
 * on a fresh farm, acts as a user would and compares what is shown or stored. `sell` prepares
 * contracts, and `stored` and `listStored` read them back past the screen. Some tests also hold,
 * refuse or lose a request, or change records behind the page's back, to see that nothing is
 * doubled, skipped or overwritten.
 */
import { type Farm, openFarm } from "@test/farm";
import { renderScreen, untilEditable } from "@test/render";
import { openViewport } from "@test/viewport";
import { screen, waitFor, within } from "@testing-library/react";
import type { UserEvent } from "@testing-library/user-event";
import { beforeEach, describe, expect, it } from "vitest";
import "@/collection/graphql/units/registerEnumerations";
import { fragmentRouter } from "@/lib/fragment-router";
import type { CashValues } from "../../../server/domains/contracts/contractRecords.ts";
// Windows come late the first time.
import "./actions/AssignToCropModal";
import { ContractsPage } from "./ContractsPage";
import "./filters/ContractFilterModal";
import "./form/ContractFormModal";
import "./lines/ContractsPricingAndDeliveryModal";
import "./lines/ScaleTicketModal";

/**
 * Replaced before each test, so the helpers below read it when they are called.
 */
let farm: Farm;
/** Only contracts of the tests. */
beforeEach(async () => {
  farm = await openFarm();
  await farm.signIn();
  // The router is shared by the tests of this module and carries search and order in its address,
  // so each test starts from a bare one.
  fragmentRouter.navigate("contracts");
  for (const { id } of farm.records().list("CashContract"))
    farm.records().remove("CashContract", id);
});

/**
 * Needs a commodity of that name in the farm's records; without one, reading `id` throws.
 */
const commodityOf = (name: string) => farm.records().list("Commodity", { name })[0]!.id;
/**
 * Given values are spread last and win over the defaults: `sell({ cropYear: 2026 })` still has
 * 1000 units at 4.5.
 */
const sell = (values: Partial<CashValues> = {}) =>
  farm.visit().create("CashContract", {
    ...{ basis: -0.3, commodity: commodityOf("Corn"), contractDate: "2024-05-01" },
    ...{ contractPrice: 4.5, contractType: "CASH", cropYear: 2024, quantity: 1000, ...values },
  }).id;
/**
 * Reads the record itself, so a check doesn't depend on what the page has kept in memory.
 */
const stored = (id: number) => farm.records().get<CashValues>("CashContract", id);
const listStored = () => farm.records().list<CashValues>("CashContract");

/**
 * Waits for the button, and throws if several match, so the name has to be unique on the screen at
 * that moment.
 */
const press = async (user: UserEvent, name: string | RegExp) =>
  user.click(await screen.findByRole("button", { name }));
/**
 * The field must be there already, as `getBy` doesn't wait; the options are awaited because they
 * come after the click.
 */
const choose = async (user: UserEvent, label: string, option: string) => {
  await user.click(screen.getByLabelText(label));
  await user.click(await screen.findByRole("option", { name: option }));
};
/**
 * Goes up to the `tbody` rather than the `tr`, so that queries also reach the details and the form
 * that open beneath a row.
 */
const findRow = async (text: string) => {
  const cell = await screen.findByText(text);
  return within(cell.closest("tbody")!);
};

describe("the list", () => {
  // In the order of the screen, and an empty array rather than an error when there are none.
  const numbers = () => screen.queryAllByText(/^N\d+$/).map(({ textContent }) => textContent);

  it("grows while somebody scrolls, also after a deletion", async () => {
    // Counts down, so N1 is created last and expected at the top.
    for (let number = 40; number > 0; number -= 1) sell({ contractNumber: `N${number}` });
    const viewport = openViewport();
    const { user } = renderScreen(<ContractsPage />);
    await screen.findByText("N1");
    expect(numbers()).toHaveLength(15);
    await viewport.show();
    await waitFor(() => expect(numbers()).toHaveLength(30));

    await user.click((await findRow("N20")).getByRole("button", { name: "More options" }));
    await press(user, "Delete");
    // The menu's entry only asks; this button confirms.
    await press(user, "Delete contract");
    await waitFor(() => expect(screen.queryByRole("dialog")).toBeNull());
    expect(numbers()).toHaveLength(29);
    await viewport.show();
    // Just one contract is added here, which fills the second fifteen again after the deletion.
    // The next step brings the last nine, 39 in all.
    await waitFor(() => expect(numbers()).toHaveLength(30));
    await viewport.show();
    await waitFor(() => expect(numbers()).toHaveLength(39));
    // Compares the order too: a contract skipped and another doubled could still give the right
    // count.
    expect(numbers()).toEqual(
      Array.from({ length: 40 }, (_, index) => `N${index + 1}`).filter((text) => text !== "N20"),
    );
  });

  it("is whole further down when somebody else has deleted a contract meanwhile", async () => {
    for (let number = 40; number > 0; number -= 1) sell({ contractNumber: `N${number}` });
    const viewport = openViewport();
    renderScreen(<ContractsPage />);
    await screen.findByText("N1");
    const [first] = farm.records().list("CashContract", { contractNumber: "N1" });
    // Removed while the page still shows it. The former sixteenth contract is now the fifteenth,
    // so reading on from position 16 would skip N16.
    farm.records().remove("CashContract", first!.id);
    await viewport.show();
    await waitFor(() =>
      expect(numbers()).toEqual(Array.from({ length: 30 }, (_, index) => `N${index + 2}`)),
    );
  });

  it("keeps search and order in its address, and filters go with another search", async () => {
    // Both numbers contain 12, but `findByText` compares whole texts by default, so "12" finds
    // only the second.
    sell({ buyer: "ACME", contractNumber: "0012" });
    sell({ buyer: "Coop", contractNumber: "12" });
    const { user } = renderScreen(<ContractsPage query={{ buyers: ["ACME"] }} />);
    await screen.findByText("0012");
    expect(screen.queryByText("12")).toBeNull();
    await press(user, /BUYER/);
    await waitFor(() => expect(fragmentRouter.fragment).toContain("orderBy=BUYER"));
    await user.type(screen.getByRole("textbox"), "12");
    await screen.findByText("12");
    // The filter for ACME is gone, which is why Coop's contract could appear, while the order has
    // stayed.
    expect(fragmentRouter.fragment).toBe(
      "contracts?contractNumber=12&orderBy=BUYER&sortDirection=asc",
    );
    await press(user, "Clear all");
    // The order goes as well, not only the search.
    await waitFor(() => expect(fragmentRouter.fragment).toBe("contracts"));
    expect(screen.getByRole("textbox")).toHaveProperty("value", "");
  });

  it("marks the former contracts while others are asked for", async () => {
    sell({ buyer: "ACME", contractNumber: "N1" });
    const { user } = renderScreen(<ContractsPage />);
    // Kept for the whole test: the mark has to change on this very element, with the former
    // contracts still in it.
    const list = (await screen.findByText("N1")).closest("[aria-busy]");
    expect(list?.ariaBusy).toBe("false");
    // Holds the answer back until `release` is called, so the busy state can't pass unseen.
    const release = farm.hold("listCashContracts");
    await press(user, /BUYER/);
    expect(list?.ariaBusy).toBe("true");
    release();
    await waitFor(() => expect(list?.ariaBusy).toBe("false"));
  });

  it("says what to do when it is empty", async () => {
    renderScreen(<ContractsPage />);
    await screen.findByText("You haven’t added any contracts yet");
  });
});

describe("a new contract", () => {
  // Leaves the form filled in but unsaved, so that each case can choose how the first attempt
  // fails.
  const fillIn = async () => {
    const { user } = renderScreen(<ContractsPage />);
    await press(user, "Add contract");
    await screen.findByRole("dialog", { name: "Add cash contract" });
    await user.click(screen.getByLabelText("Commodity"));
    const corn = await screen.findByRole("option", { name: "Corn" });
    // Checked only once Corn is there; before the options have come, a missing Fallow would prove
    // nothing.
    expect(screen.queryByRole("option", { name: "Fallow" })).toBeNull();
    await user.click(corn);
    await choose(user, "Crop Year", "2026");
    await user.type(screen.getByLabelText("Booked Date"), "2026-05-04");
    await choose(user, "Contract Type", "Basis");
    await user.type(screen.getByLabelText("Quantity Contracted"), "10000");
    return user;
  };

  it.each([
    ["refused", () => farm.refuse("CreateCashContract")],
    ["lost", () => farm.loseAnswer("CreateCashContract")],
  ])("is stored once when the first answer was %s, and then priced", async (_, begin) => {
    const user = await fillIn();
    // `begin` starts the failure and returns the function that ends it.
    const relent = begin();
    await press(user, "Save & Add Pricing");
    await untilEditable(farm, "CreateCashContract");
    relent();
    // Typed after the failed attempt, so a stored A7 shows that the second one sent the current
    // values.
    await user.type(screen.getByLabelText("Contract Number"), "A7");
    // The double click tests that a hasty user doesn't store the contract twice.
    await user.dblClick(screen.getByRole("button", { name: "Save & Add Pricing" }));

    const dialog = within(
      await screen.findByRole("dialog", { name: "Add Pricing & Delivery" }, { timeout: 5000 }),
    );
    // `toMatchObject` compares the length of arrays too, so a second contract would fail here.
    expect(listStored()).toMatchObject([{ contractNumber: "A7", quantity: 10_000 }]);
    await user.type(dialog.getByLabelText("Delivery Start Date"), "2026-10-01");
    await user.type(dialog.getByLabelText("Delivery End Date"), "2026-10-31");
    await user.type(dialog.getByLabelText("Quantity Priced"), "3000");
    await user.type(dialog.getByLabelText("Futures Price"), "4.5");
    await user.dblClick(dialog.getByRole("button", { name: "Save" }));
    await screen.findByText("3,000 bu");
    expect(farm.records().list("Priceline", { contractId: listStored()[0]!.id })).toMatchObject([
      { deliveryEndDate: "2026-10-31", deliveryStartDate: "2026-10-01", futuresPrice: 4.5 },
    ]);
  });
});

describe("an edited contract", () => {
  it("keeps what the form doesn't show, and what somebody else has changed meanwhile", async () => {
    const id = sell({ contractNumber: "A1", notes: "Call first", premium: 0.05 });
    const { user } = renderScreen(<ContractsPage />);
    const row = await findRow("A1");
    await user.click(row.getByRole("button", { name: "Details" }));
    await press(user, "Edit Details");
    // Happens after the page has read the contract, which it still knows with a basis of -0.3.
    // Writing all the old values back on saving would undo this change.
    farm.visit().change("CashContract", id, { basis: -0.25, buyer: "ACME" });
    const quantity = await screen.findByLabelText("Quantity Contracted");
    await user.clear(quantity);
    await user.type(quantity, "1200");
    await press(user, "Save");
    // The button returns when the form has closed, so the record is read after the save.
    await screen.findByRole("button", { name: "Edit Details" });
    // Basis and buyer come from the other visit, price, notes and premium from the beginning, and
    // only the 1200 from the form.
    expect(stored(id)).toMatchObject({
      ...{ basis: -0.25, buyer: "ACME", contractPrice: 4.5, notes: "Call first", premium: 0.05 },
      quantity: 1200,
    });
  });

  it("keeps its place and its form when the list is read anew after a lost answer", async () => {
    for (let number = 20; number > 0; number -= 1) sell({ contractNumber: `N${number}` });
    const viewport = openViewport();
    const { user } = renderScreen(<ContractsPage />);
    await screen.findByText("N1");
    // N18 lies beyond the first fifteen, so its row exists only after this step.
    await viewport.show();
    const row = await findRow("N18");
    await user.click(row.getByRole("button", { name: "Details" }));
    await press(user, "Edit Details");
    const quantity = await screen.findByLabelText("Quantity Contracted");
    await user.clear(quantity);
    await user.type(quantity, "1200");
    const connect = farm.disconnect("EditCashContract");
    const countReadings = () =>
      farm.requests.filter(({ operation }) => operation === "listCashContracts").length;
    // Taken just before saving, so that only the readings caused by the lost answer are counted.
    const before = countReadings();
    await press(user, "Save");
    // The first page, and then as many as there were.
    await waitFor(() => expect(countReadings()).toBe(before + 2));
    await waitFor(() => expect(screen.getAllByText(/^N\d+$/)).toHaveLength(20));
    // A form that was unmounted and built anew would leave this field detached, even if the new
    // one showed the same value.
    expect(quantity.isConnected).toBe(true);
    expect(quantity).toHaveProperty("value", "1200");
    connect();
    await press(user, "Save");
    await screen.findByRole("button", { name: "Edit Details" });
    // The other contracts have the default of 1000, so 1200 can only come from this edit.
    expect(listStored().map((contract) => contract.quantity)).toContain(1200);
  });

  it("is saved by its own form while another is open", async () => {
    const first = sell({ contractNumber: "A1" });
    const second = sell({ contractNumber: "A2" });
    const { user } = renderScreen(<ContractsPage />);
    // Both forms stay open, so their labels and buttons exist twice, and only queries within a row
    // can tell them apart. Typing appends: A1 becomes A1x.
    for (const number of ["A1", "A2"]) {
      const row = await findRow(number);
      await user.click(row.getByRole("button", { name: "Details" }));
      await user.click(await row.findByRole("button", { name: "Edit Details" }));
      await user.type(await row.findByLabelText("Contract Number"), "x");
    }
    const row = await findRow("A2");
    await user.click(row.getByRole("button", { name: "Save" }));
    await waitFor(() => expect(stored(second)).toMatchObject({ contractNumber: "A2x" }));
    expect(stored(first)).toMatchObject({ contractNumber: "A1" });
    // `getByLabelText` throws while two fields match, so this also waits until the second form has
    // closed. The one left still holds its unsaved text.
    await waitFor(() =>
      expect(screen.getByLabelText("Contract Number")).toHaveProperty("value", "A1x"),
    );
  });
});

describe("what is delivered", () => {
  it("is logged ticket by ticket beside the open contract, once it has a marketing crop", async () => {
    const [plan] = farm.records().list<{ year: number }>("MarketedCrop", { name: "Corn" });
    // Takes the year of the plan, so that contract and crop agree in year as well as in grain.
    const id = sell({ contractNumber: "A1", cropYear: plan!.year });
    const { user } = renderScreen(<ContractsPage />);
    await user.click((await findRow("A1")).getByRole("button", { name: "Details" }));
    await press(user, "Assign a marketing crop to log deliveries");
    const dialog = within(await screen.findByRole("dialog", { name: "Assign to Marketing Crop" }));
    await user.click(await dialog.findByRole("combobox"));
    await user.click(await screen.findByRole("option", { name: "Corn" }));
    await user.click(dialog.getByRole("button", { name: "Save" }));

    for (const [ticket, amount] of [
      ["T1", "900"],
      ["T2", "150"],
    ] as const) {
      await press(user, "Log scale ticket");
      await user.type(await screen.findByLabelText("Date"), "2024-10-05");
      await user.type(screen.getByLabelText("Ticket ID"), ticket);
      await user.type(screen.getByLabelText("Net amount"), amount);
      await press(user, "Save");
      // Waits for the ticket in the list before the next one is begun.
      await screen.findByText(`#${ticket}`);
    }
    const delivered = screen.getByText("Quantity Delivered").parentElement;
    // 900 + 150 = 1,050. The text is searched, not compared whole, because the parent also holds
    // the label.
    await waitFor(() => expect(delivered?.textContent).toContain("1,050"));

    await user.click(screen.getByText("#T1"));
    await press(user, "Delete ticket");
    await press(user, "Delete");
    await waitFor(() => expect(screen.queryByText("#T1")).toBeNull());
    expect(farm.records().list("ScaleTicket", { contractId: id })).toHaveLength(1);
    // The details have stayed open through both tickets and the deletion.
    expect(screen.getByRole("button", { name: "Edit Details" })).toBeDefined();
  });
});

describe("a contract without a plan", () => {
  it("is assigned to one for its grain, by a second try if need be", async () => {
    const [plan] = farm.records().list<{ commodity: number; year: number }>("MarketedCrop", {
      name: "Corn",
    });
    const id = sell({ contractNumber: "A1", cropYear: plan!.year });
    const { user } = renderScreen(<ContractsPage />);
    await user.click((await findRow("A1")).getByRole("button", { name: "More options" }));
    await press(user, "Assign to marketing crop");
    const dialog = within(await screen.findByRole("dialog", { name: "Assign to Marketing Crop" }));
    await user.click(await dialog.findByRole("combobox"));
    await user.click(await screen.findByRole("option", { name: "Corn" }));
    // Used for both tries, so the dialog has to stay open after the refusal.
    const save = dialog.getByRole("button", { name: "Save" });
    const relent = farm.refuse("EditCashContract");
    await user.click(save);
    await untilEditable(farm, "EditCashContract");
    relent();
    await user.click(save);
    // Basis and quantity are compared as well, since assigning a crop must leave the other values
    // alone.
    await waitFor(() =>
      expect(stored(id)).toMatchObject({ basis: -0.3, marketedCrop: plan!.id, quantity: 1000 }),
    );
  });
});
