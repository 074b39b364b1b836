/*
 * Drives the whole imagery dashboard as a user would, against a test farm and a simulated viewport
 * that are opened anew before each test. The tests cover pictures that load only near the window,
 * the filter dialog, a failed reading and the cases without controls. Records, failures and roles
 * that differ from the default have to be set before the dashboard is drawn, because it reads them
 * from then on.
 */
import { type Farm, openFarm } from "@test/farm";
import { renderScreen } from "@test/render";
import { openViewport } from "@test/viewport";
import { screen, within } from "@testing-library/react";
import { beforeEach, expect, it } from "vitest";
import { Dashboard } from "./Dashboard";
import "./filters/FilterModal";

let farm: Farm;
let viewport: ReturnType<typeof openViewport>;

beforeEach(async () => {
  viewport = openViewport();
  farm = await openFarm();
  await farm.signIn();
});

const draw = (width?: number) =>
  renderScreen(<Dashboard screenName="Satellite Imagery" />, { width });
const button = (name: string | RegExp) => screen.findByRole("button", { name });
/**
 * Undefined means that the card has no image layer at all, which is how the tests tell that a
 * picture isn't loaded.
 */
const getPicture = (card: HTMLElement) =>
  card.querySelector(".leaflet-image-layer")?.getAttribute("src");

it("shows each field's picture near the window, in the chosen colours, and opens it", async () => {
  const { user } = draw();
  const [creek, pond] = [
    await screen.findByRole("article", { name: "Both Banks" }),
    screen.getByRole("article", { name: "Pond Field" }),
  ];
  // The card is there, but nothing has brought it near the window yet.
  expect(getPicture(creek)).toBeUndefined();
  // First the card comes near, then its map.
  const show = async (card: HTMLElement) => {
    await viewport.show(card);
    await viewport.show(card);
  };
  await show(creek);
  // The end of the address tells the colouring. The "$" matters, as "/NDVI" also begins
  // "/NDVI_relative".
  expect(getPicture(creek)).toMatch(/\/NDVI$/);
  expect(getPicture(pond)).toBeUndefined();

  await user.click(await button("Max NDVI"));
  expect(getPicture(creek)).toMatch(/\/NDVI_relative$/);
  // Pond Field first comes near after the colours were changed, so it must start with the new
  // ones.
  await show(pond);
  expect(getPicture(pond)).toMatch(/\/NDVI_relative$/);

  // A card that leaves the window gives its picture up again.
  await viewport.hide(creek);
  expect(getPicture(creek)).toBeUndefined();

  await user.click(within(pond).getByRole("button", { name: "Open map" }));
  expect(window.location.hash).toMatch(/^#map\/\d+\/layers\?type=imagery&id=\d+$/);
});

it("applies filters, order and kind together, and says when nothing is left", async () => {
  const { user } = draw(375);
  const choose = async (label: string, option: string) =>
    user.selectOptions(await screen.findByLabelText(label), option);
  // Level 2 headings are the field groups, so they show whether the pictures are grouped.
  const groups = async () =>
    (await screen.findAllByRole("heading", { level: 2 })).map(({ textContent }) => textContent);

  await user.click(await button(/Filter/));
  await choose("Sort by", "fieldName");
  await user.click(await button("Clear all filters"));
  // Group headings are back although "fieldName" was chosen just before: clearing the filters
  // drops that order too.
  expect((await groups())[0]).toMatch(/^Creek Bottom3 fields/);

  await user.click(await button(/Filter/));
  await choose("Sort by", "fieldName");
  // The group's name can also stand in a heading of the page, so only text in a label is accepted.
  await user.click(await screen.findByText("Creek Bottom", { selector: "label *, label" }));
  await user.click(await button("Apply filters"));
  // The names come in alphabetical order and from one group, which proves that order and filter
  // were applied together.
  const cards = screen.getAllByRole("article").map((card) => card.getAttribute("aria-label"));
  expect(cards).toEqual(["Both Banks", "Skunk Flats", "Willow Bend"]);

  await user.click(await button(/Filter/));
  await user.click(await screen.findByText("Irrigated"));
  await user.click(await button("Apply filters"));
  await screen.findByText("No matching Satellite Imagery");
  // By now two filters are set, a group and "Irrigated", and a button must show that number.
  await button(/2/);
});

it("says that the pictures could not be read, and reads them again", async () => {
  // The failure lasts until the returned function is called, so the first reading fails and the
  // retry succeeds.
  const mend = farm.fail("GetLatestSatelliteImages");
  const { user } = draw();
  const retry = await button("Try again");
  // A failed reading must not pass for a farm without pictures, which shows "Coming soon".
  expect(screen.queryByText("Coming soon")).toBeNull();
  mend();
  await user.click(retry);
  await screen.findByRole("article", { name: "Both Banks" });
});

it.each([
  ["a farm without pictures", "admin", "Coming soon"],
  ["people who may not see them", "service_provider", "You do not have access to this feature."],
] as const)("shows no controls to %s", async (_, role, message) => {
  // Signs in again, in place of the default sign-in made before each test.
  await farm.signIn(role);
  const records = farm.records();
  // The pictures are removed for both roles, so the second case also proves that missing access is
  // told before missing pictures.
  for (const { id } of records.list("FieldLayer")) records.remove("FieldLayer", id);
  draw();
  await screen.findByText(message);
  expect(screen.queryByRole("button", { name: /Filter|NDVI/ })).toBeNull();
});
