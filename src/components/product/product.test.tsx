/*
 * Exercises choosing, creating, editing and deleting products through rendered React components,
 * against a farm that is opened and signed in to again before each test. A small host component
 * holds the rows of the chooser and passes each change to a shared spy, from which the tests read
 * the latest rows. Requests are cut off, refused or held back through the farm, and what was
 * stored is read from its records. The table of schema cases renders nothing, but runs behind the
 * same set-up.
 */
import { type Farm, openFarm } from "@test/farm";
import { renderScreen } from "@test/render";
import { screen, waitFor, within } from "@testing-library/react";
import type { UserEvent } from "@testing-library/user-event";
import { useState } from "react";
import { beforeEach, expect, it, test, vi } from "vitest";
import { Products } from "@/collection/products";
import { ActivityInputChooser } from "@/components/activity/form/ActivityInputChooser";
import { validateSchema } from "@/lib/validation";
import { ProductInputModal } from "./editor/ProductInputModal";
import "@/components/product_recipe/RecipeCrud";
import { type ProductRow, PurchaseInputChooser } from ".";
import { PurchaseInputSchema } from "./schemas";

/**
 * Assigned anew before each test. The helpers below read it when they are called, not when they
 * are defined.
 */
let farm: Farm;
const onChange = vi.fn();
beforeEach(async () => {
  // The spy outlives the single test, and `rows` reads its last call: uncleared, it would still
  // give the rows of the test before.
  onChange.mockClear();
  farm = await openFarm();
  await farm.signIn();
});

/**
 * Gives each reported list back to the chooser as `inputs`, so that one step of a test builds on
 * the last.
 */
const Inputs = ({ isPurchase = false }) => {
  const [rows, setRows] = useState<ProductRow[]>([]);
  const change = (next: ProductRow[]) => {
    onChange(next);
    setRows(next);
  };
  const Chooser = isPurchase ? PurchaseInputChooser : ActivityInputChooser;
  return <Chooser inputs={rows} onChange={change} />;
};
/**
 * Reads the last reported change, not the screen. Before the first change there is no last call,
 * and the list counts as empty.
 */
const rows = (): ProductRow[] => onChange.mock.lastCall?.[0] ?? [];
const button = (name: string) => screen.getByRole("button", { name });
/**
 * Waits for a text inside the opened list, so that a test doesn't look for tabs or options too
 * early.
 */
const openProducts = async (user: UserEvent) => {
  await user.click(screen.getByRole("combobox", { name: "Input" }));
  await screen.findByText("products used by you");
};
/**
 * Searches the three record types in turn and takes the first match. A name that none of them has
 * gives undefined, not an error.
 */
const productNamed = (name: string) =>
  ["SeedProduct", "ChemicalProduct", "FertilizerProduct"]
    .flatMap((type) => farm.records().list(type, { name }))
    .at(0);

test.each([
  [{ amount: 0 }, "amount", "Amount of 0 is not allowed"],
  [{ amount: 10_000_000 }, "amount", "Amount is too large"],
  [{ cost: 0 }, "cost", "Cost must be more than 0"],
  [{ cost: 10.005 }, "cost", "Cost is an invalid currency amount"],
  [{ product: undefined }, "product", "Input is a required field"],
  [{ amount: -1 }, "amount", undefined],
])("checks a purchase with %o", (changes, field, message) => {
  // Each case overrides one field of an ordinary row. `product: undefined` replaces the 3 as well,
  // since a spread also copies keys whose value is undefined. An amount of -1 expects no error, so
  // the rule against 0 is no lower limit.
  const row = { amount: 5, amountUnit: "POUND", cost: 10.5, costRate: "TOTAL", product: 3 };
  expect(validateSchema(PurchaseInputSchema, { ...row, ...changes }).errors[field]).toBe(message);
});

it("takes a seed in its own unit, and half-typed numbers", async () => {
  const { user } = renderScreen(<Inputs />);
  await user.click(await screen.findByRole("button", { name: "Add input" }));
  await openProducts(user);
  await user.click(screen.getByRole("tab", { name: "SEED" }));
  // The options of the tab come late, so the first one is taken only after the wait.
  await waitFor(() => expect(screen.getAllByRole("option").length).toBeGreaterThan(1));
  const [option] = screen.getAllByRole("option");
  await user.click(option!);
  await waitFor(() => expect(rows()[0]?.product).toBeGreaterThan(0));
  // No unit was chosen in this test, so it must have come with the seed.
  expect(rows()[0]?.amountUnit).not.toBe("");

  const amount = screen.getByLabelText("Amount");
  await user.type(amount, "1.");
  // "1." is on its way to a number such as 1.5. A field that rewrote its text from the parsed
  // value would drop the point before the next digit.
  expect(amount).toHaveProperty("value", "1.");
  await user.clear(amount);
  await user.tab();
  expect(screen.getByText("Amount is a required field")).toBeDefined();

  const area = screen.getByLabelText(/^Application area/);
  await user.type(area, ".5");
  // While it is being typed the area stays the text ".5", and it brings a unit along although none
  // was chosen.
  expect(rows()[0]).toMatchObject({ area: ".5", areaUnit: "ACRE" });
  await user.clear(area);
  await user.type(area, ".");
  await user.tab();
  // A lone point is no number. Once the field is left the area becomes null and takes its unit
  // with it, so the row holds no unit without an area.
  expect(rows()[0]).toMatchObject({ area: null, areaUnit: null });
  await user.click(button("Remove"));
  expect(rows()).toEqual([]);
});

it("offers the usual units of a liquid first", async () => {
  const { user } = renderScreen(<Inputs />);
  await user.click(await screen.findByRole("button", { name: "Add input" }));
  await openProducts(user);
  await user.type(screen.getByRole("combobox", { name: "Input" }), "Tasselshield");
  await user.click(await screen.findByRole("option", { name: /Tasselshield/ }));
  await user.click(await screen.findByRole("combobox", { name: "Unit" }));
  const [first, second] = await screen.findAllByRole("option");
  // The text of an option is the unit's name followed by its short form. Only the first two places
  // are fixed here, not the order behind them.
  expect([first?.textContent, second?.textContent]).toEqual(["ounce fl oz", "pint pt"]);
});

it("says when products could not be read, and reads them with the next search", async () => {
  // Cut off before anything is rendered, so that even the first search fails.
  const reconnect = farm.disconnect("searchProducts");
  const { user } = renderScreen(<Inputs />);
  await user.click(await screen.findByRole("button", { name: "Add input" }));
  const search = screen.getByRole("combobox", { name: "Input" });
  await user.click(search);
  await screen.findByText(/could not be loaded/);

  reconnect();
  // Typing alone must bring the products back: the list is neither closed nor opened again in
  // between.
  await user.type(search, "urea");
  expect(await screen.findAllByRole("option", { name: /Urea/ })).not.toHaveLength(0);
});

// None of the typed texts occurs in the name of the product, so the match must come from its
// description. They are in lower case, so capitals must not matter either.
it.each([
  ["halden", "H102-14", "Halden Corn Seed"],
  ["corn seed", "H102-14", "Halden Corn Seed"],
  ["corvane", "Beanline Duo", "Corvane Herbicide"],
])("finds by maker and crop: %s", async (text, name, description) => {
  const { user } = renderScreen(<Inputs />);
  await user.click(await screen.findByRole("button", { name: "Add input" }));
  await openProducts(user);
  await user.type(screen.getByRole("combobox", { name: "Input" }), text);
  // The name becomes a pattern as it stands, so a new case with characters such as "(" or "+"
  // would need them escaped.
  const option = await screen.findByRole("option", { name: new RegExp(name) });
  expect(option.textContent).toContain(description);
});

it("leaves a product in its place while the server looks for others", async () => {
  const { user } = renderScreen(<Inputs />);
  await user.click(await screen.findByRole("button", { name: "Add input" }));
  await openProducts(user);
  // Held only after the list has opened, as the products shown there had to be answered first.
  const search = farm.hold("searchProducts");
  // Forgets the requests made so far, so that the one awaited below belongs to the typed text.
  farm.requests.length = 0;
  await user.type(screen.getByRole("combobox", { name: "Input" }), "H108");
  await waitFor(() => expect(farm.requests).toHaveLength(1));
  // The search is still unanswered at this point, so the option must be one that was known before.
  await user.click(screen.getByRole("option", { name: /^H108-27/ }));
  expect(rows()[0]?.product).toBe(productNamed("H108-27")?.id);
  search();
});

it("describes a fertilizer that is missing, and uses it at once", async () => {
  const { user } = renderScreen(<Inputs isPurchase />);
  await user.click(await screen.findByRole("button", { name: "Add input" }));
  await openProducts(user);
  await user.click(button("Create a custom input"));
  const form = within(await screen.findByRole("dialog", { name: "Add Product" }));
  await user.selectOptions(form.getByLabelText("Type"), "Fertilizer");
  await user.type(form.getByLabelText("Fertilizer Name"), "Barn mix");
  await user.selectOptions(form.getByLabelText("Unit Type"), "Weight");
  await user.type(form.getByLabelText("Percent Nitrogen (N)"), "150");
  expect(form.getByText("Must be between 0 and 100")).toBeDefined();
  await user.clear(form.getByLabelText("Percent Nitrogen (N)"));
  // "4,6" must be refused, not quietly read as 46 or 4.6.
  await user.type(form.getByLabelText("Percent Nitrogen (N)"), "4,6");
  expect(form.getByText("This field must be a number")).toBeDefined();
  await user.clear(form.getByLabelText("Percent Nitrogen (N)"));
  await user.type(form.getByLabelText("Percent Nitrogen (N)"), "46");
  await user.click(form.getByRole("button", { name: "Save Fertilizer" }));
  // The two messages belong to phosphate and potash. Giving one percentage demands the others: the
  // fertilizer of the next test is stored with none at all.
  expect(form.getAllByText("This field is required")).toHaveLength(2);

  await user.type(form.getByLabelText("Percent Phosphate (P)"), "50");
  await user.type(form.getByLabelText("Percent Potash/Potassium (K)"), "10");
  await user.click(form.getByRole("button", { name: "Save Fertilizer" }));
  // 46 + 50 + 10 = 106, and each of the three fields carries the message.
  expect(form.getAllByText("Total percentage cannot exceed 100")).toHaveLength(3);
  // Takes the 0 off the 50, which leaves 46 + 5 + 10 = 61. Changing one field must clear the
  // message from all three.
  await user.type(form.getByLabelText("Percent Phosphate (P)"), "{Backspace}");
  expect(form.queryByText("Total percentage cannot exceed 100")).toBeNull();
  await user.click(form.getByRole("button", { name: "Save Fertilizer" }));
  // The new product goes into the row without being searched for.
  await waitFor(() => expect(rows()[0]?.product).toBe(productNamed("Barn mix")?.id));
  expect(await screen.findByText("Barn mix")).toBeDefined();
});

it("keeps a stored product in the form until it can be chosen", async () => {
  const { user } = renderScreen(<Inputs />);
  await user.click(await screen.findByRole("button", { name: "Add input" }));
  await openProducts(user);
  await user.click(button("Create a custom input"));
  const form = within(await screen.findByRole("dialog", { name: "Add Product" }));
  await user.selectOptions(form.getByLabelText("Type"), "Fertilizer");
  await user.type(form.getByLabelText("Fertilizer Name"), "Pit lime");
  await user.selectOptions(form.getByLabelText("Unit Type"), "Weight");
  // Only reading the product back fails. It is created all the same, as the single record at the
  // end shows.
  const reconnect = farm.disconnect("getProduct");
  const save = form.getByRole("button", { name: "Save Fertilizer" });
  await user.click(save);
  // The button is free again once the attempt is over, so the row is checked after the failure and
  // not during the save.
  await waitFor(() => expect(save).toHaveProperty("disabled", false));
  expect(rows()[0]?.product).toBeUndefined();

  reconnect();
  await user.click(save);
  await waitFor(() => expect(rows()[0]?.product).toBe(productNamed("Pit lime")?.id));
  // The second save has to go on with the record of the first. Two records would mean that the
  // fertilizer was created again.
  expect(farm.records().list("FertilizerProduct", { name: "Pit lime" })).toHaveLength(1);
});

it("adds all products of a mix behind those that are there", async () => {
  const [mix] = farm.records().list("ProductRecipe");
  const ingredients = farm.records().list("ProductRecipeIngredient", { productRecipeId: mix!.id });
  const { user } = renderScreen(<Inputs />);
  await user.click(await screen.findByRole("button", { name: "Add input" }));
  await user.click(await screen.findByRole("button", { name: /Add mix/ }));
  await user.click(await screen.findByText(String(mix!.name)));
  // The empty row from "Add input" stays in front, without a product. The ingredients follow in
  // the order of their records, each with its own amount and rate unit.
  expect(rows().map(({ amount, amountRate, product }) => [product, amount, amountRate])).toEqual([
    [undefined, null, ""],
    ...ingredients.map((each) => [each.productId, each.amount, each.rateUnit]),
  ]);
});

it("says under its entry what can't be changed any more", async () => {
  const values = { name: "Barn mix", public: false, type: "FERTILIZER", unitType: "WEIGHT" };
  const { id } = farm.records().create("FertilizerProduct", values);
  // A purchase that points to the product is what fixes its unit type.
  farm.records().create("ProductPurchase", { product: id });
  // The records were created directly in the farm, so the collection is read again before the
  // modal is given the id.
  await Products.fetch();
  const { user } = renderScreen(<ProductInputModal id={id} onFinish={() => {}} />);
  await user.selectOptions(await screen.findByLabelText("Unit Type"), "Volume");
  await user.click(button("Save Fertilizer"));
  await screen.findByText("This can't be changed while purchases or uses exist");
  // Changing the refused field takes its message away, without another save.
  await user.selectOptions(screen.getByLabelText("Unit Type"), "Weight");
  expect(screen.queryByText(/can't be changed/)).toBeNull();
});

it("reads a density with commas between its thousands", async () => {
  const { user } = renderScreen(<ProductInputModal onFinish={() => {}} />);
  await user.selectOptions(await screen.findByLabelText("Type"), "Fertilizer");
  await user.type(screen.getByLabelText("Fertilizer Name"), "Heavy");
  await user.selectOptions(screen.getByLabelText("Unit Type"), "Weight");
  // A comma counts only where it parts thousands: "12,5" is refused, while "1,250.50" is stored as
  // 1250.5.
  await user.type(screen.getByLabelText("Density"), "12,5");
  await screen.findByText("This field must be a number");
  await user.clear(screen.getByLabelText("Density"));
  await user.type(screen.getByLabelText("Density"), "1,250.50");
  await user.click(button("Save Fertilizer"));
  // A function, so that each try of the wait below reads the records again.
  const stored = () => farm.records().list("FertilizerProduct", { name: "Heavy" });
  await waitFor(() => expect(stored()).toMatchObject([{ density: 1250.5 }]));
});

it("says that a product can't be deleted", async () => {
  const values = { name: "Barn mix", public: false, type: "FERTILIZER", unitType: "WEIGHT" };
  const { id } = farm.records().create("FertilizerProduct", values);
  await Products.fetch();
  const onFinish = vi.fn();
  const { user } = renderScreen(<ProductInputModal id={id} onFinish={onFinish} />);
  // Two failures follow each other, first a refusal and then no answer, and each has its own
  // message. The question stays open through both, since its button is pressed again each time.
  const relent = farm.refuse(`DELETE /v2.0/api/products/${id}`);
  await user.click(await screen.findByRole("button", { name: "Delete" }));
  // "Delete" opens the question and "DELETE" confirms it. A name given as a string is matched with
  // its capitals, which keeps the two buttons apart.
  await user.click(await screen.findByRole("button", { name: "DELETE" }));
  await screen.findByText("This could not be done. Please try again.");
  relent();
  const reconnect = farm.disconnect(`DELETE /v2.0/api/products/${id}`);
  await user.click(button("DELETE"));
  await screen.findByText(/^There was no answer/);
  // Neither failure may end the form as though the product were gone.
  expect(onFinish).not.toHaveBeenCalled();
  reconnect();
  await user.click(button("DELETE"));
  await waitFor(() => expect(onFinish).toHaveBeenCalled());
});
