/*
 * Runs the recipe hooks against a test farm that is opened anew before each test. Most tests start
 * with `open`, which renders the hooks and waits for the list, and then compare what the hooks
 * show, what the farm holds and which writes were sent. Nested tests swap `fetch` to act as a
 * server that ignores ingredients sent inside a mix. The last ones call the conversion functions
 * directly.
 */
import type { Farm } from "@test/farm";
import { openSignedInFarm } from "@test/openSignedInFarm";
import { act, renderHook, waitFor } from "@testing-library/react";
import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";
import { marketingClient } from "@/collection/graphql/clients";
import { AuthContextProvider } from "@/context/auth";
import { explainFailure } from "@/lib/ajax";
import { captureException } from "@/lib/errors/report";
import {
  normalizeRecipeRate,
  normalizeRecipeUnit,
  useProductRecipeMutations,
  useProductRecipes,
} from ".";
import { convertRecipeToLegacy } from "./lib/convertRecipeToLegacy";

// Vitest moves this call above the imports, so the code under test gets these spies and a test can
// check what was reported.
vi.mock("@/lib/errors/report", () => ({
  addBreadcrumb: vi.fn(),
  captureException: vi.fn(),
  setTransactionName: vi.fn(),
  setUser: vi.fn(),
}));

let farm: Farm;

beforeEach(async () => {
  farm = await openSignedInFarm();
});

// Cached data and recorded calls would otherwise carry over, and a report made in one test would
// count in the next.
afterEach(async () => {
  await marketingClient.clearStore();
  vi.clearAllMocks();
});

/**
 * Both hooks share one render, so a test sees a write and the list that follows from it in the
 * same result.
 */
const useRecipes = () => {
  const [create, update, destroy] = useProductRecipeMutations();
  return { create, destroy, update, ...useProductRecipes() };
};

const open = async () => {
  const { result } = renderHook(useRecipes, { wrapper: AuthContextProvider });
  await waitFor(() => expect(result.current.loading).toBe(false));
  // The tests pick from three mixes by name, so a shorter list isn't ready for them.
  await waitFor(() => expect(result.current.recipes.length).toBeGreaterThan(2));
  // Looks in `result.current` at each call, so it finds the mix as last rendered. A mix kept in a
  // variable stays as it was.
  const find = (name: string) => result.current.recipes.find((recipe) => recipe.name === name)!;
  return { find, result };
};

/**
 * Searches both product types and takes the first match. A name that neither has makes this throw.
 */
const idOf = (name: string) =>
  ["ChemicalProduct", "FertilizerProduct"].flatMap((type) => farm.records().list(type, { name }))[0]
    .id;

/**
 * Has no id, so it counts as a new ingredient.
 */
const ingredient = (product: string) => ({
  amount: 2,
  amountUnit: "PINT" as const,
  productId: idOf(product),
  rateUnit: "PER_ACRE" as const,
});

/**
 * Lists the writes to mixes and ingredients in the order sent, leaving reads out. "POST
 * /v2.0/api/product_recipes" is shortened to "POST recipes".
 */
const writes = () =>
  farm.requests.flatMap(({ operation }) =>
    /^(DELETE|POST|PUT) .*recipe/.test(operation)
      ? [operation.replace("/v2.0/api/product_", "")]
      : [],
  );

describe("mixes", () => {
  it("come by name, with their products and with today's units", async () => {
    const { result } = await open();
    const [beans, burndown, corn] = result.current.recipes;
    expect([beans.name, burndown.name, corn.name]).toEqual([
      "Bean post",
      "burndown, old sprayer",
      "Corn post",
    ]);
    expect(corn.description).toBe("Mesotrione 4SC, Glyphosate 5.4, Crop Oil Concentrate");
    expect(burndown.ingredients).toMatchObject([
      { amountUnit: "QUART", product: { name: "Glyphosate 5.4" }, rateUnit: "PER_ACRE" },
      { amountUnit: "FLUID_OUNCE", rateUnit: "PER_ACRE" },
      { amountUnit: "GALLON", rateUnit: "TOTAL" },
    ]);
  });

  it("all show though one unit is unknown", async () => {
    const [odd] = farm.records().list("ProductRecipeIngredient", { amountUnit: "gal" });
    // "barrel" is no known unit. It must turn into null and be reported, while the other
    // ingredients keep theirs.
    farm.records().update("ProductRecipeIngredient", odd.id, { amountUnit: "barrel" });
    const { find } = await open();
    expect(find("burndown, old sprayer").ingredients.at(-1)).toMatchObject({ amountUnit: null });
    expect(find("Corn post").ingredients[0].amountUnit).toBe("FLUID_OUNCE");
    expect(captureException).toHaveBeenCalledWith(
      new Error('Unexpected product recipe unit "barrel"'),
    );
  });

  it("are created for the farm, with all that is in them", async () => {
    const { find, result } = await open();
    // The spaces around the name and the lack of an enterprise are intended: the first are trimmed
    // on saving, the second is filled in by `create`.
    const recipe = { ingredients: [ingredient("Atrazine 4L")], name: " Pre " };
    const saved = await act(() => result.current.create(recipe));
    // A single request shows that the ingredients went inside the mix and weren't stored one by
    // one.
    expect(writes()).toEqual(["POST recipes"]);
    expect(saved).toMatchObject({
      enterpriseId: farm.records().farm,
      ingredients: [{ amountUnit: "PINT", productRecipeId: saved.id }],
      name: "Pre",
    });
    // The description needs the new ingredient's product, which may arrive after the list, hence
    // the wait.
    await waitFor(() => expect(find("Pre").description).toBe("Atrazine 4L"));
  });

  it("lose what was taken out of them", async () => {
    const { find, result } = await open();
    const recipe = find("Corn post");
    // `slice(1)` drops the first ingredient, Mesotrione 4SC.
    await act(() => result.current.update({ ...recipe, ingredients: recipe.ingredients.slice(1) }));
    await waitFor(() =>
      expect(find("Corn post").description).toBe("Glyphosate 5.4, Crop Oil Concentrate"),
    );
  });

  it("stay whole when one ingredient is refused", async () => {
    const { find, result } = await open();
    const recipe = find("Corn post");
    const [first, ...others] = recipe.ingredients;
    // The negative amount is what gets refused. The name changes in the same request, so finding
    // "Corn post" with three ingredients afterwards shows that no part of it was stored.
    const ingredients = [...others, { ...first, amount: -1 }];
    const change = result.current.update({ ...recipe, ingredients, name: "Corn" });
    await act(() => expect(change).rejects.toThrow("Unable to save product recipe"));
    expect(find("Corn post").ingredients).toHaveLength(3);
    const unknown = { ...ingredient("Atrazine 4L"), productId: 1 };
    // A new mix has no earlier state to keep, so here the farm must hold none by that name.
    const creation = result.current.create({ ingredients: [unknown], name: "Pre" });
    await act(() => expect(creation).rejects.toThrow());
    expect(farm.records().list("ProductRecipe", { name: "Pre" })).toEqual([]);
  });

  describe("of a server that stores ingredients one by one", () => {
    beforeEach(() => {
      const usual = globalThis.fetch;
      globalThis.fetch = async (address, init = {}) => {
        // Only writes of a mix itself are altered. Ingredient paths read
        // `/product_recipe_components`, which doesn't match, and reads and deletions have no body.
        if (!String(address).includes("/product_recipes") || !init.body)
          return usual(address, init);
        // Without ingredients in the request the answer has none either, which sends `saveRecipe`
        // into `completeRecipe`.
        const { ingredients: _, ...mix } = JSON.parse(String(init.body));
        return usual(address, { ...init, body: JSON.stringify(mix) });
      };
      // Vitest runs a function returned from `beforeEach` after the test, so the usual `fetch` is
      // back for the others.
      return () => {
        globalThis.fetch = usual;
      };
    });

    it("are stored with them all the same", async () => {
      const { find, result } = await open();
      const recipe = find("Corn post");
      const [removed, ...ingredients] = recipe.ingredients;
      await act(() => result.current.update({ ...recipe, ingredients }));
      // The order matters: the mix first, then the ingredients it keeps, and the deletion last,
      // once the others are stored.
      expect(writes()).toEqual([
        `PUT recipes/${recipe.id}`,
        ...ingredients.map(({ id }) => `PUT recipe_components/${id}`),
        `DELETE recipe_components/${removed.id}`,
      ]);
    });

    it("are taken back when an ingredient is missing", async () => {
      const { result } = await open();
      // Only the ingredient fails. The mix has been stored by then, so it has to be deleted again.
      farm.fail("POST /v2.0/api/product_recipe_components", 400);
      const creation = result.current.create({
        ingredients: [ingredient("Atrazine 4L")],
        name: "Pre",
      });
      await act(() => expect(creation).rejects.toThrow("persisting an ingredient"));
      expect(farm.records().list("ProductRecipe", { name: "Pre" })).toEqual([]);
    });
  });

  it("are deleted by themselves or by their id", async () => {
    const { find, result } = await open();
    await act(() => result.current.destroy(find("Corn post")));
    await act(() => result.current.destroy(find("Bean post").id));
    await waitFor(() => expect(result.current.recipes).toHaveLength(1));
    // The three left belong to the remaining mix; those of the two deleted mixes went with them.
    expect(farm.records().list("ProductRecipeIngredient")).toHaveLength(3);

    // A mix without an id must fail before anything is sent, so the count of writes stays the
    // same.
    const requests = writes().length;
    await expect(result.current.destroy({})).rejects.toThrow("Unable to identify recipe id");
    expect(writes()).toHaveLength(requests);
  });

  it("that the server keeps are not reported as deleted", async () => {
    const { find, result } = await open();
    const { id } = find("Corn post");
    // Deletion is tried against an error status here and against `refuse` below; both must reject,
    // and the mix stays listed.
    farm.fail(`DELETE /v2.0/api/product_recipes/${id}`, 403);
    const deletion = result.current.destroy(id);
    await act(() => expect(deletion).rejects.toThrow("Unable to delete"));
    // The same rejected promise is used again, to see that its status leads to a message about
    // missing access.
    await expect(deletion.catch(explainFailure)).resolves.toMatch(/do not have access/);
    farm.refuse(`DELETE /v2.0/api/product_recipes/${id}`);
    await act(() => expect(result.current.destroy(id)).rejects.toThrow("Unable to delete"));
    expect(find("Corn post")).toBeDefined();
  });

  it("that the server declines are not reported as saved", async () => {
    const { result } = await open();
    // The request gets an answer, but one that declines the mix, so `create` must reject instead
    // of returning it as saved.
    farm.refuse("POST /v2.0/api/product_recipes");
    const ingredients = [ingredient("Atrazine 4L")];
    const creation = result.current.create({ ingredients, name: "Pre" });
    await act(() => expect(creation).rejects.toThrow("Unable to save product recipe"));
  });
});

// The mix loses its description and date, and its name is trimmed. Its ingredient is not cast by
// the schema and loses just `created` and `updated`.
it("sends a mix without what only its screens know", () => {
  const recipe = {
    created: "2021-01-01",
    description: "anything",
    enterpriseId: 1,
    id: 2,
    ingredients: [
      {
        amount: 2,
        amountUnit: "SEED" as const,
        created: "2021-01-01",
        enterpriseId: 1,
        id: 3,
        productId: 4,
        productRecipeId: 2,
        rateUnit: "PER_ACRE" as const,
        updated: "2021-01-01",
      },
    ],
    name: " Rye ",
  };
  expect(convertRecipeToLegacy(recipe)).toEqual({
    enterprise_id: 1,
    id: 2,
    ingredients: [
      {
        amount: 2,
        amount_unit: "SEED",
        enterprise_id: 1,
        id: 3,
        product_id: 4,
        product_recipe_id: 2,
        rate_unit: "PER_ACRE",
      },
    ],
    name: "Rye",
  });
});

// Several older spellings may mean one unit, as "ac-in" and "acre-inch" do. The last row is a
// present value, which comes back unchanged.
describe("the units of older records", () => {
  it.each([
    ["100k seed", "SEED_100K"],
    ["1M seed", "SEED_1M"],
    ["ac-in", "ACRE_INCH"],
    ["acre-inch", "ACRE_INCH"],
    ["cubic-foot", "CUBIC_FOOT"],
    ["cwt", "HUNDREDWEIGHT"],
    ["L", "LITER"],
    ["t", "METRIC_TON"],
    ["ton", "TON"],
    ["SEED_10K", "SEED_10K"],
  ])("%s is %s", (text, unit) => expect(normalizeRecipeUnit(text)).toBe(unit));

  it("are refused when nobody knows them", () => {
    expect(normalizeRecipeRate("per-acre")).toBe("PER_ACRE");
    expect(normalizeRecipeRate("total")).toBe("TOTAL");
    // Plain objects inherit `toString`, so a careless lookup would take it for a known key. The
    // `Map` and `Object.hasOwn` don't.
    expect(() => normalizeRecipeRate("toString")).toThrow(
      'Unexpected product recipe rate "toString"',
    );
    expect(() => normalizeRecipeUnit("toString")).toThrow(
      'Unexpected product recipe unit "toString"',
    );
  });
});
