/*
 * Drives the whole page of profit and loss against a simulated farm, from reading and correcting
 * to filtering, logging and refused access. Each test opens its own farm, plants records through a
 * visit, renders the page and then acts as a user would. Refusals, held answers and lost
 * connections are switched on at the farm and ended by calling the function it returned. The last
 * test draws InlineEditInput alone, without a farm.
 */
import { type Farm, openFarm } from "@test/farm";
import { renderScreen } from "@test/render";
import { render, screen, waitFor, within } from "@testing-library/react";
import userEvent from "@testing-library/user-event";
import { beforeEach, describe, expect, it, onTestFinished, vi } from "vitest";
import "@/collection/graphql/units/registerEnumerations";
import "@/components/finance/log";
import { selectedCropYear } from "@/hooks/cropYear/selectedCropYear";
import { settleGivenUp } from "@/lib/ajax";
import { EventChannel } from "@/lib/channel";
import { InlineEditInput } from "./fields/InlineEditInput";
import "./fields/OrganizeCropModal";
import "./filters/CropFilterModal";
import { ProfitAndLossPage } from "./ProfitAndLossPage";

let farm: Farm;
/** Before the sample farm's own records, with prices that stand still. */
const year = 2015;

/** Two fields of corn, one of which is organized, and one of oats. */
const plant = () => {
  const visit = farm.visit();
  const [corn] = visit.records.list("Commodity", { name: "Corn" });
  const [oats] = visit.records.list("Commodity", { name: "Oats" });
  // Without a yield the crop gets no stored rate or unit either, as with the oats on "Stony".
  const grow = (name: string, commodity: number, acreage: number, yieldStoredAmount?: number) => {
    const field = visit.create("Field", { name, acreage }).id;
    const rest = { acreage, yieldStoredRate: "PER_ACRE", yieldStoredUnit: "BUSHEL" };
    visit.create("Crop", {
      ...{ commodity, cropYear: year, field },
      ...(yieldStoredAmount && { ...rest, yieldStoredAmount }),
    });
    return field;
  };
  const field = grow("Big", corn.id, 100, 180);
  grow("Small", corn.id, 50, 100);
  grow("Stony", oats.id, 10);
  // Just "Big" belongs to this plan, so its card is "Yellow corn" while "Small" stays under
  // "Corn". At a price of 4, 100 acres with 180 bushels each bring 72,000.
  visit.create("MarketedCrop", {
    ...{ acresPlanted: 100, averageYield: 170, commodity: corn.id, fields: [field], year },
    ...{ disableExchangePricing: true, harvestPrice: 4, name: "Yellow corn" },
  });
};

// The year is set anew each time because one of the tests switches it.
beforeEach(async () => {
  selectedCropYear(year);
  farm = await openFarm();
  await farm.signIn();
});

const open = () => renderScreen(<ProfitAndLossPage screenName="Profit & Loss" />);
const card = async (name: string) => within(await screen.findByRole("region", { name }));
/**
 * Reads the figure together with its label, in the order of the page: revenue, costs, profit.
 * Tests that take a single entry by index rely on that order.
 */
const totals = () =>
  screen.getAllByText(/^Total /).map((label) => label.parentElement?.textContent);

describe("the page of profit and loss", () => {
  it("corrects a yield, also after a refusal and a change of mind", async () => {
    plant();
    const { user } = open();
    const corn = await card("Yellow corn");
    expect(totals()).toEqual([
      "$ 72,000.00Total revenue",
      "$ 0.00Total costs",
      "$ 72,000.00Total profit",
    ]);

    await user.click(corn.getByRole("button", { name: "Edit" }));
    const input = corn.getByRole("textbox");
    expect(input).toHaveProperty("value", "180");
    await user.clear(input);
    // Saving an empty input must do nothing: the form stays open, and the same input takes the 200
    // typed next.
    await user.click(corn.getByRole("button", { name: "Save" }));
    await user.type(input, "200");
    const accept = farm.refuse("EditCropYield");
    await user.click(corn.getByRole("button", { name: "Save" }));
    // The input is disabled during the save, so its return to enabled marks the end of the refused
    // try. The typed 200 has to survive it.
    await waitFor(() => expect(input).toHaveProperty("disabled", false));
    expect(input).toHaveProperty("value", "200");

    accept();
    const arrive = farm.hold("EditCropYield");
    await user.click(corn.getByRole("button", { name: "Save" }));
    await expect.poll(() => farm.requests.at(-1)?.operation).toBe("EditCropYield");
    // Cancels while the answer is held back. The answer arrives afterwards and must not bring in
    // the 200, so the next edit starts from 180 again.
    await user.click(corn.getByRole("button", { name: "Cancel" }));
    await settleGivenUp();
    arrive();
    await user.click(corn.getByRole("button", { name: "Edit" }));
    expect(corn.getByRole("textbox")).toHaveProperty("value", "180");
    await user.clear(corn.getByRole("textbox"));
    await user.type(corn.getByRole("textbox"), "200");
    await user.click(corn.getByRole("button", { name: "Save" }));
    // The selector limits the match to elements inside a table cell. The total follows once the
    // page has new figures: 100 acres times 200 bushels times 4 is 80,000.
    expect(await corn.findByText("200.00 bu / ac", { selector: "td *" })).toBeTruthy();
    await waitFor(() => expect(totals()[0]).toBe("$ 80,000.00Total revenue"));
  });

  it("organizes a field into a marketing plan that somebody else has changed meanwhile", async () => {
    plant();
    const { user } = open();
    await user.click((await card("Corn")).getByRole("button", { name: "Organize crop" }));
    const dialog = within(await screen.findByRole("dialog", { name: "Organize crop" }));
    await user.type(await dialog.findByRole("combobox"), "yel");
    await user.click(await dialog.findByText("Select"));

    // Somebody else adds "Stony" after the dialog has read the plan, so the dialog knows of one
    // field while the farm has two. A save that sent the old list plus "Small" would drop "Stony".
    const [plan] = farm.records().list("MarketedCrop", { year });
    const [stony] = farm.records().list("Field", { name: "Stony" });
    const fields = [...(plan.fields as number[]), stony.id];
    farm.visit().change("MarketedCrop", plan.id, { fields });

    const warn = vi.fn();
    onTestFinished(EventChannel.getChannel("toast").on("warn", warn));
    // The first try fails on the lost connection and must warn exactly once. The dialog stays open
    // with its choice, so the second Save needs no new selection.
    const reconnect = farm.disconnect("MarketedCrop");
    await user.click(dialog.getByRole("button", { name: "Save" }));
    await waitFor(() => expect(warn).toHaveBeenCalledOnce());
    reconnect();
    await user.click(dialog.getByRole("button", { name: "Save" }));

    // "Small" was the only field on the "Corn" card, so the card goes away once it is organized.
    // The plan then holds "Big", "Stony" and "Small", and 50 acres times 100 bushels times 4 add
    // 20,000 to the 72,000.
    await waitFor(() => expect(screen.queryByRole("region", { name: "Corn" })).toBeNull());
    expect(farm.records().get("MarketedCrop", plan.id)?.fields).toHaveLength(3);
    expect(totals()[0]).toBe("$ 92,000.00Total revenue");
  });

  it("narrows the cards, and leaves the totals", async () => {
    plant();
    const { user } = open();
    await card("Oats");
    // Taken before any filter is set, to show that the totals keep counting every card.
    const whole = totals();
    await user.click(screen.getByRole("button", { name: "Filters" }));
    const dialog = within(await screen.findByRole("dialog", { name: "Filter Profit & Loss" }));
    await user.click(dialog.getByText("Oats"));
    await user.click(dialog.getByRole("button", { name: "Apply filters" }));
    const names = () => screen.getAllByRole("region").map((one) => one.getAttribute("aria-label"));
    expect(names()).toEqual(["Oats"]);
    expect(totals()).toEqual(whole);
    expect(screen.getByRole("button", { name: /1.*Filter$/ })).toBeTruthy();

    // The search works on top of the filter: with only oats let through, "corn" finds nothing. The
    // longer timeout leaves room for the search to take effect.
    await user.type(screen.getByRole("textbox", { name: "Search" }), "corn");
    expect(await screen.findByText("No matching items", {}, { timeout: 3000 })).toBeTruthy();
    await user.click(screen.getByRole("button", { name: /Filter$/ }));
    // Clearing the filters has to empty the search as well, or the cards would stay hidden.
    await user.click(await screen.findByRole("button", { name: "Clear all filters" }));
    expect(names().length).toBeGreaterThan(1);
    expect(screen.getByRole("textbox", { name: "Search" })).toHaveProperty("value", "");
  });

  // Nothing is planted here, so the grain is sold without a field: 500 at 4 with a basis of 0
  // makes 2,000. With no figure per acre, describeFigures gives a phone the whole amount instead.
  it.each([1280, 375])("tells what old grain has brought, %s pixels wide", async (width) => {
    const [oats] = farm.records().list("Commodity", { name: "Oats" });
    farm.visit().create("CashContract", {
      ...{ basis: 0, commodity: oats.id, contractPrice: 4, contractType: "CASH" },
      ...{ cropYear: year, quantity: 500 },
    });
    renderScreen(<ProfitAndLossPage screenName="Profit & Loss" />, { width });
    const sold = await card("Oats");
    expect(sold.getAllByText("$ 2,000.00")).toHaveLength(2);
    expect(sold.getAllByText("$2,000")).toHaveLength(2);
  });

  it("logs an expense of the whole farm from its card", async () => {
    plant();
    farm.visit().create("FinancialAccount", { accountType: "EXPENSE", name: "Fuel" });
    const { user } = open();
    await user.click(await screen.findByRole("button", { name: "Log other expenses" }));
    const dialog = within(await screen.findByRole("dialog", { name: `Log ${year} expense` }));
    const save = dialog.getByRole("button", { name: "Log expense" });
    await user.click(dialog.getByRole("combobox"));
    await user.click(await dialog.findByText("Fuel"));
    await user.type(dialog.getByLabelText("Date"), `${year}-04-01`);
    await user.type(dialog.getByLabelText("Amount"), "12.50");
    // Account, date and amount are not enough: the button stays disabled until the expense is
    // allocated, here to the entire business.
    expect(save).toHaveProperty("ariaDisabled", "true");
    await user.click(dialog.getByLabelText("Entire business (overhead)"));
    await user.click(save);

    const expenses = await card("Other expenses (overhead)");
    expect(await expenses.findByText("$12.50")).toBeTruthy();
    expect(totals()[1]).toBe("$ 12.50Total costs");
  });

  it("invites to keep records where there are none, and says when they can't be read", async () => {
    const { user } = open();
    expect(
      await screen.findByRole("heading", { name: /^Get started by creating crops/ }),
    ).toBeTruthy();

    plant();
    // Planting comes after the page has found nothing, and the change of year makes it read again,
    // this time in vain. The query is mended and the year set back before the retry, so the retry
    // can find the oats.
    const mend = farm.fail("GetProfitAndLossForYear");
    selectedCropYear(year - 1);
    const retry = await screen.findByRole("button", { name: "Try again" });
    mend();
    selectedCropYear(year);
    await user.click(retry);
    expect(await card("Oats")).toBeTruthy();
  });

  it("is only for those who may see money", async () => {
    await farm.signIn("manager");
    open();
    expect(await screen.findByText("You do not have access to this feature.")).toBeTruthy();
    // Hiding the figures is not enough: without access the page must not even request them.
    expect(farm.requests.filter(({ operation }) => /ProfitAndLoss/.test(operation))).toEqual([]);
  });
});

// After the save, 120 covers the value of 100 that the parent still passes. Passing 120 and then
// 100 again must show 100, which fails if the saved amount outlives the first change of value.
it("shows a corrected figure only until the farm tells another one", async () => {
  const draw = (value: number) => (
    <InlineEditInput onSave={async () => {}} unit="bu" value={value} />
  );
  const { rerender } = render(draw(100));
  await userEvent.click(screen.getByRole("button", { name: "Edit" }));
  await userEvent.clear(screen.getByRole("textbox"));
  await userEvent.type(screen.getByRole("textbox"), "120");
  await userEvent.click(screen.getByRole("button", { name: "Save" }));
  await screen.findByText("120.00 bu");
  rerender(draw(120));
  rerender(draw(100));
  expect(screen.getByText("100.00 bu")).toBeDefined();
});
