/*
 * Runs CropFormModal against a test farm and checks what the form offers, when it can be saved and
 * what reaches onSave. Each test seeds its records first, then calls open, which renders Screen
 * and waits until the form is ready. The farm and the onSave mock are shared variables that are
 * renewed before each test.
 */
import { type Farm, openFarm } from "@test/farm";
import { findWindow, renderScreen } from "@test/render";
import { screen, waitFor } from "@testing-library/react";
import type { UserEvent } from "@testing-library/user-event";
import { beforeEach, expect, it, vi } from "vitest";
import { useFieldData } from "@/collection/graphql/fields";
import type { BasicFieldFragment } from "@/collection/graphql/generated";
import { type CropDefaults, CropFormModal } from ".";

const thisYear = new Date().getFullYear();
/**
 * Two years let a test open the form in one without crops and then switch to one where a crop was
 * seeded.
 */
const allYears = [thisYear + 2, thisYear].map((year) => ({ label: String(year), value: year }));

let farm: Farm;
const onSave = vi.fn();

beforeEach(async () => {
  // Earlier calls have to go, because tests read the first call or expect exactly one.
  onSave.mockReset();
  farm = await openFarm();
  await farm.signIn();
});

/**
 * Takes the first record of that name, and throws if there is none, so a wrong name fails at once.
 */
const find = (type: string, name: string) => farm.records().list(type, { name })[0].id;

interface Opening {
  names: string[];
  crop?: Partial<CropDefaults>;
}

/**
 * Renders nothing until the fields have been read, as the modal takes its starting values from
 * them.
 */
const Screen = ({ names, crop }: Opening) => {
  const { fields } = useFieldData();
  return (
    fields && (
      <CropFormModal
        allYears={allYears}
        crop={{ cropYear: thisYear, ...crop }}
        fields={fields.filter(({ name }) => names.includes(name))}
        onDelete={vi.fn()}
        onSave={onSave}
      />
    )
  );
};

const open = async (opening: Opening, width?: number) => {
  const { user } = renderScreen(<Screen {...opening} />, { width });
  await findWindow();
  // The dialog appears before its commodities can be chosen; a click made earlier would hit a
  // disabled input.
  await waitFor(() => expect(commodity()).toHaveProperty("disabled", false));
  return user;
};

/**
 * Gives null instead of throwing when the input is missing, which the phone test relies on.
 */
const area = () => screen.queryByRole("textbox", { name: "Crop area" });
const commodity = () => screen.getByRole("combobox", { name: "Commodity" });
const saveButton = () => screen.getByRole("button", { name: "Save crop" });
const mapButton = () => screen.getByRole("button", { name: "Draw crop area on map" });
/**
 * Covers the native attribute and the ARIA one. A missing element yields undefined, which equals
 * neither true nor false, so it can't pass as enabled.
 */
const isDisabled = (element: HTMLElement | null) =>
  element?.matches(":disabled, [aria-disabled=true]");
const choose = async (user: UserEvent, name: string) => {
  await user.click(commodity());
  await user.click(screen.getByRole("option", { name }));
};

it("offers the whole field and what doesn't grow there yet", async () => {
  const id = find("Field", "Pond Field");
  // Three decimals show the rounding of the starting acreage: 80.456 becomes 80.46.
  farm.records().update("Field", id, { acreage: 80.456 });
  farm
    .visit()
    .create("Crop", { commodity: find("Commodity", "Oats"), cropYear: thisYear, field: id });
  // Opens two years after the seeded crop, so Oats can still be chosen.
  const user = await open({ names: ["Pond Field"], crop: { cropYear: thisYear + 2 } });
  expect(screen.getByRole("dialog", { name: `Add ${thisYear + 2} crop` })).toBeTruthy();
  expect(area()).toHaveProperty("value", "80.46");
  expect([saveButton(), mapButton(), area()].map(isDisabled)).toEqual([true, false, false]);

  await choose(user, "Oats");
  expect(isDisabled(saveButton())).toBe(false);
  // Holding back the answer shows that saving is blocked while the new year's crops are unknown,
  // and not only after a conflict is found.
  const release = farm.hold("GetFieldCrops");
  await user.selectOptions(screen.getByLabelText("Harvest year"), `${thisYear}`);
  expect(isDisabled(saveButton())).toBe(true);
  release();
  await screen.findByText("Choose a commodity");
  expect(isDisabled(saveButton())).toBe(true);
  // Oats grow there in this year, so the second choice has no effect and the demand stays.
  await choose(user, "Oats");
  expect(screen.getByText("Choose a commodity")).toBeTruthy();
});

it("saves nothing while it can't tell what grows already", async () => {
  const user = await open({ names: ["Pond Field"], crop: { cropYear: thisYear + 2 } });
  await choose(user, "Oats");
  // The request keeps failing until relent is called, so the error can be seen before the retry
  // succeeds.
  const relent = farm.fail("GetFieldCrops");
  await user.selectOptions(screen.getByLabelText("Harvest year"), `${thisYear}`);
  await screen.findByText(`The crops of ${thisYear} could not be loaded.`);
  expect(isDisabled(saveButton())).toBe(true);
  relent();
  await user.click(screen.getByRole("button", { name: "Try again" }));
  await waitFor(() => expect(isDisabled(saveButton())).toBe(false));
  expect(screen.queryByRole("alert")).toBeNull();
});

it("lets an edited crop keep its commodity", async () => {
  const commodityId = find("Commodity", "Oats");
  const field = find("Field", "Pond Field");
  const { id } = farm.visit().create("Crop", { commodity: commodityId, cropYear: thisYear, field });
  const user = await open({
    names: ["Pond Field"],
    crop: { id, acreage: 12, commodity: { id: commodityId } },
  });
  // Saves without any edit: the crop's own record must not count as a conflict with itself.
  await user.click(saveButton());
  expect(onSave).toHaveBeenCalledExactlyOnceWith(
    expect.objectContaining({ acreage: 12, commodityId, id }),
  );
});

it("adds to several fields what some of them grow already", async () => {
  const field = find("Field", "Pond Field");
  // Only Pond Field grows Oats, so the commodity can still be chosen and the save covers the other
  // two fields.
  farm.visit().create("Crop", { commodity: find("Commodity", "Oats"), cropYear: thisYear, field });
  const user = await open({ names: ["Pond Field", "Home Quarter", "The Half"] });
  expect([area(), mapButton()].map(isDisabled)).toEqual([true, true]);
  expect(area()).toHaveProperty("value", "");
  await choose(user, "Oats");
  await user.click(saveButton());
  const [crop] = onSave.mock.calls[0];
  expect(crop.acreage).toBeUndefined();
  expect(crop.fields.map(({ name }: BasicFieldFragment) => name)).toEqual([
    "Home Quarter",
    "The Half",
  ]);

  // Removing two of three fields leaves Home Quarter alone, and the empty area is filled with that
  // field's acreage.
  await user.click(screen.getByRole("button", { name: /^Remove The Half/ }));
  await user.click(screen.getByRole("button", { name: /^Remove Pond Field/ }));
  expect(area()).toHaveProperty(
    "value",
    String(farm.records().list("Field", { name: "Home Quarter" })[0].acreage),
  );
});

it("spares a phone the area of several fields", async () => {
  // A width of 375 counts as mobile, where the disabled area input is left out instead of shown
  // empty.
  await open({ names: ["Pond Field", "Home Quarter"] }, 375);
  expect(area()).toBeNull();
});
