/*
 * Runs the crop form against a sample farm and checks what ends up in its records, not just what
 * is on the screen. One test edits a stored plan twice and expects the original back. The others
 * fill in a new plan through `plan`, then make the farm refuse a request and look at which crops
 * were stored and which warnings came. The farm is opened anew before each test, while the `warn`
 * mock is shared.
 */
import { type Farm, openFarm } from "@test/farm";
import { openSignedInFarm } from "@test/openSignedInFarm";
import { renderScreen } from "@test/render";
import { screen, waitFor } from "@testing-library/react";
import { beforeEach, describe, expect, it, vi } from "vitest";
import { marketedCropRequests } from "@/collection/graphql/marketing";
import { EventChannel } from "@/lib/channel";
import { CropForm } from "./CropForm";

/** Nothing grows on the sample farm by then. */
const year = new Date().getFullYear() + 2;
const warn = vi.fn();

let farm: Farm;
beforeEach(async () => {
  // The last test compares the complete list of warnings, so calls from an earlier test must not
  // remain.
  warn.mockClear();
  farm = await openFarm();
  await farm.signIn();
  return EventChannel.getChannel("toast").on("warn", warn);
});

const acresOf = (name: string) =>
  farm.records().list<{ acreage: number }>("Field", { name })[0]!.acreage;
/**
 * Nothing else is planted in that year, so this lists just the crops that saving the form has
 * made.
 */
const grown = () => farm.records().list("Crop", { cropYear: year });

/**
 * Fills in a valid new plan but doesn't save it, so that a test can first change values or set up
 * a refusal.
 */
const plan = async () => {
  const onSaveSuccess = vi.fn();
  const { user } = renderScreen(
    <CropForm marketedCrop={{ year }} onClose={() => {}} onSaveSuccess={onSaveSuccess} />,
  );
  await user.type(await screen.findByLabelText("Name"), "Oats");
  const commodity = screen.getByLabelText("Commodity");
  // The chooser is disabled while its options load, and typing into a disabled box would be lost.
  await waitFor(() => expect(commodity).toHaveProperty("disabled", false));
  await user.type(commodity, "Oats");
  await user.click(await screen.findByRole("option", { name: "Oats" }));
  const fields = screen.getByLabelText("Fields (optional)");
  await waitFor(() => expect(fields).toHaveProperty("disabled", false));
  // Enter picks the field that matches the typed name; the form keeps it from submitting.
  for (const name of ["Pond Field", "Schoolhouse"]) await user.type(fields, `${name}{Enter}`);
  await user.type(screen.getByLabelText("Average yield"), "80");
  await user.type(screen.getByLabelText(/Amount/), "300");
  // This box appears because the chosen fields don't grow oats yet.
  await user.click(await screen.findByLabelText("Create crops on fields"));
  const save = screen.getByRole("button", { name: "Save" });
  return { onSaveSuccess, save: () => user.click(save), user };
};

it("goes to a budget price and back, and leaves the plan as it was", async () => {
  farm = await openSignedInFarm();
  const [stored] = farm.records().list("MarketedCrop", { name: "Corn", year: year - 2 });
  // Saving may give the record a new time of change, so any text will do there.
  const corn = { ...stored!, updated: expect.any(String) };
  const edit = async () => {
    const crop = await marketedCropRequests.read(corn.id);
    const onSaveSuccess = vi.fn();
    const { unmount, user } = renderScreen(
      <CropForm marketedCrop={crop!} onClose={() => {}} onSaveSuccess={onSaveSuccess} />,
    );
    await user.click(await screen.findByLabelText(/^Use budget price/));
    // The first click leaves exchange pricing and brings up the price box. The second click, on
    // the plan stored by then, returns to it and the box is gone, so nothing is typed.
    const price = screen.queryByLabelText(/Budget price/);
    if (price) await user.type(price, "4.5");
    await user.click(screen.getByRole("button", { name: "Save" }));
    await waitFor(() => expect(onSaveSuccess).toHaveBeenCalledOnce());
    unmount();
    return farm.records().get("MarketedCrop", corn.id);
  };
  const budget = { disableExchangePricing: true, harvestPrice: 4.5 };
  expect(await edit()).toEqual({ ...corn, ...budget });
  // Has to follow the first edit, since it starts from what that one stored.
  expect(await edit()).toEqual(corn);
});

describe("a plan for fields that don't grow the crop yet", () => {
  it("takes their acres until others are typed, and gives each field the crop once", async () => {
    const { onSaveSuccess, save, user } = await plan();
    const acres = screen.getByLabelText<HTMLInputElement>("Crop acres");
    const sum = acresOf("Pond Field") + acresOf("Schoolhouse");
    expect(Number(acres.value)).toBeCloseTo(sum, 1);
    await user.clear(acres);
    await user.type(acres, "90.5");
    // Backspace takes away Schoolhouse, the last one chosen, and Town Line replaces it. The sum
    // changes, but the typed 90.5 has to stay.
    await user.type(screen.getByLabelText("Fields (optional)"), "{Backspace}Town Line{Enter}");
    expect(acres.value).toBe("90.5");

    // The first save fails at the plan itself. Saving again must not plant twice: two fields give
    // two crops, not four.
    const relent = farm.refuse("CreateMarketedCrop");
    await save();
    await waitFor(() => expect(warn).toHaveBeenCalled());
    relent();
    await save();
    await waitFor(() => expect(onSaveSuccess).toHaveBeenCalledOnce());
    expect(grown()).toHaveLength(2);
    expect(onSaveSuccess.mock.calls[0]?.[0]).toMatchObject({ acresPlanted: 90.5, name: "Oats" });
  });

  it("is stored without the crops when these are refused, and says so", async () => {
    const { onSaveSuccess, save } = await plan();
    // Stays refused to the end, so no crop can be made while the plan itself still goes through.
    farm.refuse("CreateFieldCrop");
    await save();
    await waitFor(() => expect(onSaveSuccess).toHaveBeenCalledOnce());
    expect(grown()).toEqual([]);
    expect(warn.mock.calls).toEqual([
      [{ message: "Some field crops were not successfully created" }],
    ]);
  });
});
