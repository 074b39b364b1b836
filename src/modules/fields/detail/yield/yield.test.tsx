/*
 * Checks the yield at two levels: getAverageYieldData alone with plain values, and the whole Yield
 * component against a test farm. The page tests find or create records on the farm, render the
 * component, act as a user and then compare both the screen and the stored crop. Each of them
 * starts from a newly opened farm with somebody signed in. Failures are switched on by a farm
 * method that returns the function to end them.
 */
import { type Farm, openFarm } from "@test/farm";
import { renderScreen } from "@test/render";
import { act, screen, waitFor } from "@testing-library/react";
import { beforeEach, describe, expect, it } from "vitest";
import { useFieldCropMutations } from "@/collection/graphql/fieldCrops";
import { getAverageYieldData } from "./getAverageYieldData";
import { Yield } from "./Yield";

/**
 * The sources carry different amounts, 190, 201 and 182.35, so a result shows which one was
 * picked.
 */
const layer = { created: "2024-10-02T10:00:00Z", details: { avg_moisture: 15, avg_yield: 190 } };
const loads = { source: "3 harvest loads", yieldAmount: 201 };
const declared = { yieldPerAcre: 182.35, yieldStoredAmount: 182.35 };
const undeclared = { yieldPerAcre: null, yieldStoredAmount: null };

describe("a crop's yield", () => {
  // Each row holds a title, the crop, the map, the loads, the expected source and the expected
  // amount. The last row leaves the amount out, so it defaults to undefined: Infinity is dropped
  // while the source stays.
  it.each([
    ["what was declared", declared, layer, loads, "declared yield", 182.35],
    ["the loads", undeclared, layer, loads, "3 harvest loads", 201],
    ["the yield map", undeclared, layer, undefined, "yield data", 190],
    ["nothing", undeclared, undefined, undefined, "yield data", undefined],
    ["nothing without acres", undeclared, layer, { ...loads, yieldAmount: Infinity }, loads.source],
  ])("comes from %s", (_, crop, map, loadsData, source, yieldAmount = undefined) => {
    expect(getAverageYieldData(crop, map, loadsData)).toMatchObject({ source });
    expect(getAverageYieldData(crop, map, loadsData).yieldAmount).toBe(yieldAmount);
  });
});

describe("on the page", () => {
  let farm: Farm;
  const lastYear = new Date().getFullYear() - 1;
  beforeEach(async () => {
    farm = await openFarm();
    await farm.signIn();
  });

  it("can't be changed by people who may only read fields", async () => {
    // Replaces the sign-in from beforeEach before anything is rendered.
    await farm.signIn("contributor");
    const [field] = farm.records().list("Field", { name: "Home Quarter" });
    renderScreen(<Yield fieldId={field?.id} year={lastYear} />);
    // Waits for the yield to be on screen. Without this, the check for missing buttons would pass
    // on a page that is still loading.
    expect(await screen.findByText(/^based on/)).toBeDefined();
    expect(screen.queryByRole("button", { name: /edit|remove|manually/ })).toBeNull();
  });

  it("is declared, corrected and removed, and keeps what was typed when that fails", async () => {
    const [field] = farm.records().list("Field", { name: "Home Quarter" });
    const [crop] = farm.records().list("Crop", { cropYear: lastYear, field: field?.id });
    const { user } = renderScreen(<Yield fieldId={field?.id} year={lastYear} />);
    await user.click(await screen.findByRole("button", { name: "edit" }));
    const input = screen.getByRole<HTMLInputElement>("textbox", { name: "Yield" });
    const save = () => user.click(screen.getByRole("button", { name: "Save" }));

    await user.clear(input);
    await user.type(input, "182.35");
    const accept = farm.refuse("editFieldCrop");
    await save();
    // Save is disabled while the request runs. Once it is enabled again the refused attempt is
    // over, and the typed value can be checked.
    await waitFor(() =>
      expect(screen.getByRole<HTMLButtonElement>("button", { name: "Save" }).disabled).toBe(false),
    );
    expect(input.value).toBe("182.35");
    accept();
    await save();
    await user.click(await screen.findByRole("button", { name: "edit" }));

    // It shows one decimal, and saves what was stored.
    await save();
    // The remove button shows only when the form has closed on a declared yield, so the record is
    // read after the save.
    await screen.findByRole("button", { name: "remove" });
    expect(farm.records().get("Crop", crop?.id)).toMatchObject({ yieldStoredAmount: 182.35 });

    // The farm's books would take a stored 0 for a lost crop.
    await user.click(screen.getByRole("button", { name: "edit" }));
    await user.clear(screen.getByRole("textbox", { name: "Yield" }));
    await user.type(screen.getByRole("textbox", { name: "Yield" }), "0");
    await save();
    // Saving 0 is passed on as null, so the declaration disappears and another source, or none,
    // takes its place.
    await waitFor(() => expect(screen.queryByText(/declared yield/)).toBeNull());
    expect(farm.records().get("Crop", crop?.id)).toMatchObject({ yieldStoredAmount: null });

    // Matches both "set manually" and "set yield manually", whichever the page offers without a
    // declaration.
    await user.click(screen.getByRole("button", { name: /^set/ }));
    await user.clear(screen.getByRole("textbox", { name: "Yield" }));
    await user.type(screen.getByRole("textbox", { name: "Yield" }), "190");
    await save();
    await user.click(await screen.findByRole("button", { name: "remove" }));
    await waitFor(() => expect(screen.queryByText(/declared yield/)).toBeNull());
  });

  // Adds a crop of 10 acres for last year to a field. The given values are spread last, so they
  // can replace these defaults.
  const grow = (values: object) => {
    const records = farm.records();
    const [field] = records.list("Field", { name: "Aunt Ida's" });
    const crop = { acreage: 10, cropYear: lastYear, field: field.id, geometry: null, ...values };
    return { crop: records.create("Crop", crop), fieldId: field.id as number };
  };

  it("follows the crop's acres", async () => {
    const [corn] = farm.records().list("Commodity", { name: "Corn" });
    const { crop, fieldId } = grow({
      ...{ commodity: corn.id, yieldStoredAmount: 200 },
      ...{ yieldStoredRate: "PER_ACRE", yieldStoredUnit: "BUSHEL" },
    });
    renderScreen(<Yield fieldId={fieldId} year={lastYear} />);
    await screen.findByText(/2000.0 bushels/);
    // The stored 200 bushels per acre stay the same while the acres change: 200 × 10 gives 2000,
    // and 200 × 8 gives 1600.
    await act(() => useFieldCropMutations().updateFieldCrop({ acreage: 8, id: crop.id }));
    expect(await screen.findByText(/1600.0 bushels/)).toBeDefined();
  });

  it("can be declared for a crop without a bushel weight", async () => {
    const [unknown] = farm.records().list("Commodity", { name: "Unknown" });
    const { fieldId } = grow({ commodity: unknown.id });
    const { user } = renderScreen(<Yield fieldId={fieldId} year={lastYear} />);
    await user.click(await screen.findByRole("button", { name: "set yield manually" }));
    const input = screen.getByRole("textbox", { name: "Yield" });
    await user.clear(input);
    await user.type(input, "1200");
    await user.click(screen.getByRole("button", { name: "Save" }));
    const amount = await screen.findByText("1200.0");
    // The amount has a span of its own, so the full line is read from its parent. The total is
    // 1200 × 10 acres, and the unit is the crop's own.
    await waitFor(() =>
      expect(amount.parentElement?.textContent).toBe("1200.0 lbs/ac (12000.0 pounds)"),
    );
  });

  it("isn't denied while the yield maps can't be read", async () => {
    const [corn] = farm.records().list("Commodity", { name: "Corn" });
    const { fieldId } = grow({ commodity: corn.id });
    const mend = farm.fail("GetFieldLayers");
    const { user } = renderScreen(<Yield fieldId={fieldId} year={lastYear} />);
    await screen.findByText("The yield could not be loaded.");
    // A failed reading must not look like a field without maps.
    expect(screen.queryByText("Upload Yield")).toBeNull();
    mend();
    await user.click(screen.getByRole("button", { name: "Try again" }));
    // The sentence shares its element with the text between the links, so an exact match would not
    // find it.
    expect(await screen.findByText("No yield for this crop", { exact: false })).toBeDefined();
  });
});
