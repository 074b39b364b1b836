/*
 * Runs the list and detail pages for products against a test farm whose records, requests and
 * failures the tests control, and checks the arranging of summaries on its own with fixed data.
 * Before each test the crop year is set and a farm is opened and signed in to, so a test only has
 * to render a page and act on it. Expected values are mostly read from the farm's records rather
 * than written out, and several tests count on the farm holding "Tasselshield", applied but not
 * bought, and "UAN 32%", which has purchases.
 */
import { type Farm, openFarm } from "@test/farm";
import { findWindow, renderScreen } from "@test/render";
import { screen, waitFor, within } from "@testing-library/react";
import { beforeEach, expect, it, test } from "vitest";
import "@/collection/graphql/units/registerEnumerations";
import "@/components/product/purchase/PurchaseFormModal";
import { selectedCropYear } from "@/hooks/cropYear/selectedCropYear";
import { ProductDetailsPage } from "./detail/ProductDetailsPage";
import "./filters/ProductFilterModal";
import { getDefaultFilters } from "./filters/productFilters";
import { arrangeSummaries } from "./list/arrangeSummaries";
import { ProductIndexPage } from "./list/ProductIndexPage";

let farm: Farm;
/** All of its work is done, whatever the day. */
const year = new Date().getFullYear() - 1;

beforeEach(async () => {
  selectedCropYear(year);
  farm = await openFarm();
  await farm.signIn();
});

const button = (name: string | RegExp) => screen.findByRole("button", { name });
/**
 * A product is kept under one of three record types, so all three are searched. An unknown name
 * throws here instead of passing undefined on.
 */
const idOf = (name: string) =>
  ["SeedProduct", "ChemicalProduct", "FertilizerProduct"]
    .flatMap((type) => farm.records().list(type, { name }))
    .at(0)!.id;
/**
 * The row must be the only one whose name matches, or getByRole throws.
 */
const cellsOf = (name: RegExp) =>
  within(screen.getByRole("row", { name }))
    .getAllByRole("cell")
    .map(({ textContent }) => textContent);
/**
 * A row without a td, such as one of headings, gives "", which is why the search below expects a
 * leading empty name.
 */
const rowNames = () =>
  screen.getAllByRole("row").map((row) => row.querySelector("td")?.textContent ?? "");

/**
 * The one cost serves as both unit and total cost. Without a date there are no purchases; with a
 * date but no vendor there is one purchase whose vendor is null.
 */
const summary = (name: string, lastPurchaseDate: string | null, cost: string, vendor?: string) => ({
  costPerUnit: cost,
  costTotal: cost,
  lastPurchaseDate,
  product: { name },
  purchases: lastPurchaseDate ? [{ vendor: vendor ? { name: vendor } : null }] : [],
});
/**
 * The vendors differ in case alone, two products share a date, and the costs are strings, so that
 * "9" would outrank "14.67" if compared as text. Zinc stands before Boron to show that unbought
 * products get sorted by name.
 */
const summaries = [
  summary("Ammonium Sulfate", "2024-04-01", "14.67", "TEST"),
  summary("0-0-50-17S", "2024-04-01", "9", "test"),
  summary("urea", "2024-05-01", "102.5"),
  summary("Zinc", null, "0"),
  summary("Boron", null, "0"),
];

// Unbought products lead in each order. " sULf" is trimmed and matched whatever its case, while "
// es " is trimmed but finds "test" and not "TEST".
test.each([
  [{}, "Boron, Zinc, urea, 0-0-50-17S, Ammonium Sulfate"],
  [{ sortCriteria: "dateAsc" }, "Boron, Zinc, Ammonium Sulfate, 0-0-50-17S, urea"],
  [{ sortCriteria: "totalCost" }, "Boron, Zinc, urea, Ammonium Sulfate, 0-0-50-17S"],
  [{ sortCriteria: "alphabetical" }, "Boron, Zinc, 0-0-50-17S, Ammonium Sulfate, urea"],
  [{ search: " sULf" }, "Ammonium Sulfate"],
  [{ vendor: "TEST" }, "Ammonium Sulfate"],
  [{ vendor: " es " }, "0-0-50-17S"],
])("arranges inputs by %o", (filters, names) => {
  // Laid over the defaults, each case names just the filter it changes.
  const arranged = arrangeSummaries(summaries, { ...getDefaultFilters(), ...filters });
  expect(arranged.map(({ product }) => product.name).join(", ")).toBe(names);
});

it("lists the year's inputs, and lets them be searched and filtered until that is cleared", async () => {
  const { user } = renderScreen(<ProductIndexPage />);
  await screen.findByText("Tasselshield");
  // Kept from before any filter, to compare with once they are cleared.
  const whole = rowNames();
  expect(cellsOf(/^Tasselshield/).slice(2, 4)).toEqual(["Log purchase", "--"]);

  await user.type(screen.getByRole("textbox", { name: "Search" }), "uan");
  await waitFor(() => expect(rowNames()).toEqual(["", "UAN 32%"]));
  await user.click(await button("Filters"));
  const dialog = within(await screen.findByRole("dialog", { name: "Filters" }));
  // The search for "uan" still holds, and UAN 32% is no seed, so both together leave nothing.
  await user.click(dialog.getByText("Seed"));
  await user.click(dialog.getByRole("button", { name: "Apply" }));
  expect(await screen.findByText("No matching purchases")).toBeDefined();
  // The button's name now carries the number of filters set.
  await user.click(await button(/1.*Filter/));
  await user.click(await button("Clear filters"));
  await waitFor(() => expect(rowNames()).toEqual(whole));
  expect(screen.getByRole("textbox", { name: "Search" })).toHaveProperty("value", "");
});

it("opens the form for a product that nobody has bought yet", async () => {
  const { user } = renderScreen(<ProductIndexPage />, { width: 375 });
  // Takes the first such link, so the test relies on Tasselshield leading the list.
  await user.click((await screen.findAllByText("Log purchase"))[0]!);
  const dialog = within(await findWindow());
  expect(await dialog.findByText("Tasselshield")).toBeDefined();
});

it("leads from a product that nobody has bought to the work that took it", async () => {
  const { user } = renderScreen(<ProductIndexPage />);
  await user.click(await screen.findByText("Tasselshield"));
  await waitFor(() => expect(window.location.hash).toMatch(/^#activity\/\d+$/));
  // "#activity/12" splits into "#activity" and "12".
  const id = Number(window.location.hash.split("/")[1]);
  const { inputs } = farm.records().demand("Activity", id);
  expect(JSON.stringify(inputs)).toContain(`"product":${idOf("Tasselshield")}`);
});

it("leaves those alone who have gone on before that work is found", async () => {
  const { user } = renderScreen(<ProductIndexPage />);
  // The answer is held back until release is called, which leaves time to go elsewhere.
  const release = farm.hold("getProductActivities");
  await user.click(await screen.findByText("Tasselshield"));
  // The request must be under way before the address changes, or the test would not reach the case
  // it is about.
  await waitFor(() => expect(farm.requests.at(-1)?.operation).toBe("getProductActivities"));
  window.location.hash = "#fields";
  release();
  // Nothing on the page tells that a jump did not happen, so a fixed time is given for a late one
  // to show itself.
  await new Promise((resolve) => setTimeout(resolve, 200));
  expect(window.location.hash).toBe("#fields");
});

it("says that the inputs can't be read, and reads them again", async () => {
  const relent = farm.fail("getProductPurchaseSummaries");
  const { user } = renderScreen(<ProductIndexPage />);
  await screen.findByText("Your inputs could not be loaded");
  // The failure has to be lifted before the button is pressed, or the second reading would fail as
  // well.
  relent();
  await user.click(await button("Try again"));
  expect(await screen.findByText("Tasselshield")).toBeDefined();
});

it("shows a product's purchases and work, whose amounts and costs add up", async () => {
  const { user } = renderScreen(<ProductDetailsPage productId={idOf("UAN 32%")} />);
  await screen.findByText("Purchases this year");
  const purchases = farm.records().list("ProductPurchase", {
    cropYear: year,
    product: idOf("UAN 32%"),
  });
  // Every purchase is rounded to whole cents before adding: 2.5 at 1.333 counts as 333 cents. The
  // sum is then rounded to dollars, so 123456 cents read "$1,235".
  const total = purchases.reduce(
    (sum, { amountTotal, cost }) => sum + Math.round(Number(amountTotal) * Number(cost) * 100),
    0,
  );
  const dollars = `$${Math.round(total / 100).toLocaleString("en-US")}`;
  expect(screen.getByText("Total cost").previousSibling?.textContent).toBe(dollars);

  await user.click(screen.getAllByText("Edit")[0]!);
  await user.click(await button("Delete"));
  await user.click(await button("Delete purchase"));
  expect(await screen.findByText(`${purchases.length - 1} purchase`)).toBeDefined();
});

it("counts returned goods as money that came back, and tells doses as they were entered", async () => {
  const records = farm.records();
  const product = idOf("Tasselshield");
  // With the rate "TOTAL" the cost stands for the whole purchase, so -2 gallons at 50 give -$50
  // and not -$100.
  records.create("ProductPurchase", {
    ...{ amountTotal: -2, amountUnit: "GALLON", cost: 50, costRate: "TOTAL" },
    ...{ cropYear: year, date: `${year}-07-01`, product, vendor: { name: "Coop" } },
  });
  const [crop] = records.list("Crop", { cropYear: year });
  // The crop's own field is used so that the activity's crop and field belong together. The dose
  // should read 1.5 quarts an acre, neither multiplied by the 10 acres nor turned into the gallons
  // of the purchase.
  records.create("Activity", {
    ...{ acreage: 10, crop: crop.id, date: `${year}-06-30`, field: crop.field, status: "DONE" },
    inputs: [{ amount: 1.5, amountRate: "PER_ACRE", amountUnit: "QUART", id: 1, product }],
  });
  renderScreen(<ProductDetailsPage productId={product} />);
  expect(await screen.findByRole("cell", { name: "-$50" })).toBeDefined();
  expect(screen.getByText("Total cost").previousSibling?.textContent).toBe("-$50");
  expect(await screen.findByRole("cell", { name: "1.5qt/ac" })).toBeDefined();
});

it.each([Number.NaN, 987_654_321])("finds nothing of product %s", async (productId) => {
  renderScreen(<ProductDetailsPage productId={productId} />);
  const text = `No purchases or activities referencing this product were found in ${year}.`;
  expect(await screen.findByText(text)).toBeDefined();
  expect(screen.getByRole("link", { name: "Inputs" })).toBeDefined();
  const asked = farm.requests.filter(({ operation }) => operation === "getProductPurchaseDetail");
  // NaN, which is no usable id, must not be asked for at all; a number that no product has is
  // asked for once.
  expect(asked).toHaveLength(Number.isNaN(productId) ? 0 : 1);
});

it("keeps the page from those who may not read inputs", async () => {
  // Takes the place of the sign-in done before each test, and has to come before the page is
  // rendered.
  await farm.signIn("marketing_advisor");
  renderScreen(<ProductIndexPage />);
  expect(await screen.findByText("You do not have access to this feature.")).toBeDefined();
  expect(screen.getByRole("heading", { name: "Inputs" })).toBeDefined();
});
