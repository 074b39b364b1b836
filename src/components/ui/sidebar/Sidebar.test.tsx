/*
 * Runs the sidebar against a test farm with three planted fields, and reads the crop pills as a
 * user would see them. The width class is a variable that the mocked body style returns, so a test
 * changes it and then fires a resize.
 */
import { type Farm, openFarm } from "@test/farm";
import { renderScreen } from "@test/render";
import { act, screen, waitFor } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { Sidebar } from ".";

const year = new Date().getFullYear() + 2;
const onChange = vi.fn();
let farm: Farm;
let widthClass = '"lg"';

/**
 * Takes the first record of that name, and throws if there is none.
 */
const find = (type: string, name: string) => farm.records().list(type, { name })[0].id;
const plant = (field: string, commodity: string) =>
  farm.visit().create("Crop", {
    commodity: find("Commodity", commodity),
    cropYear: year,
    field: find("Field", field),
  });

beforeEach(async () => {
  onChange.mockReset();
  // Kept before the spy replaces it, or the mock would call itself without end.
  const readStyle = window.getComputedStyle;
  // Only a pseudo-element of the body gets the made-up content; other reads return the real style.
  vi.spyOn(window, "getComputedStyle").mockImplementation((element, part) =>
    Object.assign(readStyle(element), element === document.body && part && { content: widthClass }),
  );
  farm = await openFarm();
  await farm.signIn();
  plant("Pond Field", "Soybeans");
  plant("Home Quarter", "Corn");
  plant("The Half", "Corn");
  return () => vi.restoreAllMocks();
});

const pills = () =>
  screen
    .getAllByRole("button", { name: /^(All|Corn|Soy)/ })
    .map((pill) => pill.firstChild?.textContent);
const pill = (name: string) => screen.findByRole("button", { name: new RegExp(`^${name}`) });

it("filters by what grows in the year, and folds on a narrow screen", async () => {
  const corn = find("Commodity", "Corn");
  const filters = { commodity_id: corn, people: [3] };
  const { user } = renderScreen(<Sidebar filterState={filters} onChange={onChange} year={year} />);
  await user.click(await pill("Corn"));
  // Corn grows in two fields but is offered once.
  expect(pills()).toEqual(["All Crops", "Corn", "Soybeans"]);
  // Pressing the crop that is already chosen reports nothing.
  expect(onChange).not.toHaveBeenCalled();
  await user.click(await pill("All Crops"));
  // The people filter isn't the sidebar's own, and has to come back unchanged.
  expect(onChange).toHaveBeenCalledExactlyOnceWith({ commodity_id: null, people: [3] });

  widthClass = '"sm"';
  act(() => void window.dispatchEvent(new Event("resize")));
  await user.click(await screen.findByRole("button", { name: "Filter..." }));
  expect(await pill("Corn")).toBeTruthy();
});

it("drops a commodity that doesn't grow in the year", async () => {
  // The test before leaves the narrow width behind in this shared variable.
  widthClass = '"lg"';
  // Nobody has planted oats, so the filter is cleared without a click.
  const filters = { commodity_id: find("Commodity", "Oats") };
  renderScreen(<Sidebar filterState={filters} onChange={onChange} year={year} />);
  await waitFor(() => expect(onChange).toHaveBeenCalledExactlyOnceWith({ commodity_id: null }));
});
