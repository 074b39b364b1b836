/*
 * Tests the explorer as a whole, from the container that reads a field down to the map, its
 * controls and its gallery. A test plants layers on a field of the farm or uses those it has,
 * opens the field and reads the outcome from the document, down to the images and paths on the
 * map. Navigation is replaced by a stub, so another field is shown by rendering the container with
 * another id.
 */
import { type Farm, openFarm } from "@test/farm";
import { renderScreen } from "@test/render";
import { screen, waitFor } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { History } from "@/lib/history";
import type { QueryParams } from "@/lib/query-string";
import { LayersContainer } from "./LayersContainer";

// The container rewrites the address as soon as it knows the field's geometry, and the real method
// would change the location that the tests share.
vi.spyOn(History, "navigate").mockReturnValue(false);

let farm: Farm;
beforeEach(async () => {
  farm = await openFarm();
  await farm.signIn();
});

const idOf = (name: string): number => farm.records().list("Field", { name })[0].id;

/** Replaces all layers of a field. */
const plant = (name: string, ...layers: object[]) => {
  // Changes only what the farm will answer, so it has to run before the field is opened. Called
  // without layers, it leaves the field with none.
  const records = farm.records();
  const field = idOf(name);
  for (const { id } of records.related("FieldLayer", "field", field)) {
    records.remove("FieldLayer", id);
  }
  // The ids come back in the order of the layers, so the first one belongs to the first day given.
  return layers.map((layer) => records.create("FieldLayer", { field, ...layer }).id);
};

/**
 * The 85 percent of usable data are what the card turns into "approximately 15% clouds", as 100 -
 * 85 = 15.
 */
const toPicture = (date: string) => ({
  date,
  details: { usable_data_coverage: 85 },
  type: "satellite.leaf",
});

const open = (name: string, defaultLayer?: QueryParams) => {
  const { rerender, user } = renderScreen(
    <LayersContainer defaultLayer={defaultLayer} id={idOf(name)} />,
  );
  return {
    user,
    // A menu's button is named after its current choice, so the same menu goes by "True Color" at
    // first and by "NDVI" later.
    choose: async (menu: string, option: string) => {
      await user.click(await screen.findByRole("button", { name: menu }));
      await user.click(screen.getByText(option));
    },
    /** As the page does when another field is chosen. */
    showField: (other: string) => rerender(<LayersContainer id={idOf(other)} />),
  };
};

/**
 * Brackets mark the pressed button, so a single comparison checks the pictures, their order and
 * the choice.
 */
const getGallery = () => {
  const buttons = [...document.querySelectorAll("[id^=layer-button-]")];
  return buttons.map(({ ariaPressed, textContent }) =>
    ariaPressed === "true" ? `[${textContent}]` : textContent,
  );
};

/** The last part of its address. */
const getPictureKind = () =>
  document.querySelector(".leaflet-image-layer")?.getAttribute("src")?.split("/").at(-1);

it("shows the picture of the address, and steps on by key, click and year", async () => {
  const days = ["2024-06-02", "2024-08-05", "2025-05-30", "2025-07-01"];
  const [june] = plant("Home Quarter", ...days.map(toPicture));
  const { choose, user } = open("Home Quarter", { id: String(june), type: "imagery" });

  expect(await screen.findByText("Jun 02, 2024")).toBeDefined();
  expect(screen.getByText("This image contains approximately 15% clouds.")).toBeDefined();
  expect(getGallery()).toEqual(["[Jun 02]", "Aug 05"]);

  // June is the first picture, so the left key has nowhere to go and the right one leads to
  // August. If the left key went round to the last picture, the right one would only come back to
  // June.
  await user.keyboard("{ArrowLeft}{ArrowRight}");
  expect(getGallery()).toEqual(["Jun 02", "[Aug 05]"]);
  // The step from August leads on into the next year.
  await user.keyboard("{ArrowRight}");
  expect(screen.getByText("May 30, 2025")).toBeDefined();

  // Choosing a year goes to its latest picture, so July is marked and not May, which was active
  // just before.
  await choose("2024", "2025");
  expect(getGallery()).toEqual(["May 30", "[Jul 01]"]);
  await user.click(screen.getByRole("button", { name: /May 30/ }));
  expect(screen.getByText("May 30, 2025")).toBeDefined();
});

it("keeps the picture when it is coloured otherwise", async () => {
  plant("Home Quarter", ...["2025-06-02", "2025-08-05"].map(toPicture));
  const { choose, user } = open("Home Quarter", { type: "imagery" });
  await user.click(await screen.findByRole("button", { name: /Jun 02/ }));
  expect(getPictureKind()).toBe("RGB");

  // This option is disabled, so the picture stays as it is and the menu keeps its name for the
  // next choice.
  await choose("True Color", "Color Infrared");
  expect(getPictureKind()).toBe("RGB");
  await choose("True Color", "NDVI");
  expect(getPictureKind()).toBe("NDVI");
  await user.click(screen.getByRole("switch", { name: "Max Variability" }));
  expect(getPictureKind()).toBe("NDVI_relative");
  expect(screen.getByText("Jun 02, 2025")).toBeDefined();

  // The picture is of the kind NDVI_relative by now, yet the menu still reads "NDVI".
  await choose("NDVI", "True Color");
  expect(screen.queryByRole("switch")).toBeNull();
});

it("shows nothing of the former field while another's layers load", async () => {
  const toYields = (average: number) => ({
    date: "2025-10-21",
    details: { avg_interpolated_yield: average },
    type: "yield.512",
    updated: "2025-10-21T20:15:00Z",
  });
  // The averages differ, so the number on the card tells whose layer is shown.
  plant("Home Quarter", toYields(181));
  plant("Pond Field", toYields(203));
  plant("East Quarter");
  const { showField } = open("Home Quarter", { type: "yield.512" });
  expect(await screen.findByText("181")).toBeDefined();

  // Holds the answer back until `answer()` is called, which leaves time to look at the page
  // between two fields.
  const answer = farm.hold("GetFieldLayers");
  showField("Pond Field");
  expect(await screen.findByText("Loading...")).toBeDefined();
  expect(screen.queryByText("181")).toBeNull();
  answer();
  expect(await screen.findByText("203")).toBeDefined();

  showField("East Quarter");
  expect(await screen.findByText("No Yield Uploaded")).toBeDefined();
});

it("marks the soil that is chosen in the list, on the map too, until it is chosen again", async () => {
  const { choose, user } = open("Home Quarter", { type: "soil.ssurgo" });
  const [first, second] = await screen.findAllByRole("button", { name: /% slopes/ });
  // Joins two counts into one text: the elements with the faded class, then the paths at half
  // opacity. With five soils and one of them chosen, it reads "4,4".
  const countFaded = () =>
    [document.querySelectorAll(".gz-faded"), document.querySelectorAll("path[fill-opacity='0.5']")]
      .map(({ length }) => length)
      .join();
  const others = document.querySelectorAll(".soil-legend-swatch").length - 1;

  await user.click(first);
  // The second click moves the mark and doesn't add one. With two soils marked, both counts would
  // be one lower.
  await user.click(second);
  expect(second.ariaPressed).toBe("true");
  expect(countFaded()).toBe(`${others},${others}`);
  await user.click(second);
  expect(countFaded()).toBe("0,0");

  // The layer is whole again after another was shown in its place.
  await user.click(first);
  await choose("Soil", "Field Boundary");
  await choose("Field Boundary", "Soil");
  // `others + 1` is the number of all soils, so the mark on the first one is gone after the change
  // of layers.
  expect(document.querySelectorAll("path[fill-opacity='1']")).toHaveLength(others + 1);
  expect(countFaded()).toBe("0,0");
});

it("claims nothing of crops that are unknown", async () => {
  farm.fail("GetFieldCrops");
  open("Home Quarter");
  // The acreage shows that the card is there. Before that, a missing "No Crop" would prove
  // nothing.
  expect(await screen.findByText(/^[\d.]+ ac$/)).toBeDefined();
  expect(screen.queryByText("No Crop")).toBeNull();
});

it("tells layers that could not be read from missing ones", async () => {
  // The field keeps the layers that the farm gave it, so calling its imagery missing would be
  // wrong, and the second try has a picture to show.
  const mend = farm.fail("GetFieldLayers");
  const { user } = open("Home Quarter", { type: "imagery" });
  expect(await screen.findByText("Imagery could not be loaded")).toBeDefined();

  mend();
  await user.click(screen.getByRole("button", { name: "Try again" }));
  await waitFor(() => expect(getPictureKind()).toBe("RGB"));
});
