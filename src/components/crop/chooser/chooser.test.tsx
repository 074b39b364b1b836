/*
 * Checks the chooser at two levels: the option builders with small handmade data, and the whole
 * component against a test farm that answers its readings. Each test starts with a fresh farm and
 * a signed-in user. The wrapper component plays the parent form by keeping the selection in state,
 * while a spy records what was reported. Most tests go through open, which returns only when the
 * menu lists crops.
 */
import { type Farm, openFarm } from "@test/farm";
import { renderScreen } from "@test/render";
import { openViewport } from "@test/viewport";
import { fireEvent, screen, waitFor } from "@testing-library/react";
import { useState } from "react";
import { beforeEach, expect, it, vi } from "vitest";
import "../CropDialog";
import { ActivityCropChooser } from "./ActivityCropChooser";
import { buildFieldCropGroupOptions, buildFieldGroupOptions } from "./buildOptions";

type Source = Parameters<typeof buildFieldGroupOptions>[0];

let farm: Farm;
const onChange = vi.fn();
beforeEach(async () => {
  // The spy is shared by all tests, so its calls are cleared to keep lastCall within the running
  // test.
  onChange.mockClear();
  openViewport();
  farm = await openFarm();
  await farm.signIn();
});

/**
 * The chooser shows only what its parent passes in. Without this state a choice would reach the
 * spy but never appear as a chip.
 */
const Chooser = ({ mode }: { mode: "create" | "edit" }) => {
  const [crops, setCrops] = useState<{ id: number }[]>([]);
  const change = (next: readonly { id: number }[]) => {
    onChange(next);
    setCrops([...next]);
  };
  return <ActivityCropChooser mode={mode} onChange={change} selectedCrops={crops} />;
};

const open = async (mode: "create" | "edit" = "create") => {
  const { user } = renderScreen(<Chooser mode={mode} />);
  // The placeholder reads "Loading crops..." until the answer is there, so finding this text also
  // waits for the reading. The next line waits for the menu's rows.
  await user.click(await screen.findByText("Select field crops"));
  await screen.findByText(/Creek Bottom · /i);
  return user;
};
/**
 * Matches labels such as "Home · 2024 Corn". The selector limits the search to the chips, so rows
 * of the open menu aren't counted.
 */
const chips = () => screen.queryAllByText(/ · \d{4} /, { selector: "[class*=multi-value] *" });

it("offers crops and fields without one by group, and finds them by text", () => {
  const group = { id: 1, name: "west40" };
  const field = (id: number, name: string, isGrouped = true) => ({
    id,
    name,
    acreage: 10,
    group: isGrouped ? group : null,
  });
  // The commodity's id is the length of its name: 4 for Corn, 8 for Soybeans. Both Corn crops
  // therefore fall into one commodity.
  const crop = (id: number, owner: object, name: string, acreage: number) => ({
    id,
    acreage,
    commodity: { id: name.length, name },
    field: owner,
  });
  const [home, half, lone] = [field(1, "Home"), field(2, "Half"), field(3, "Lone", false)];
  const source = {
    chosen: new Set<number>(),
    fieldCrops: [
      crop(1, half, "Corn", 0.1),
      crop(2, half, "Soybeans", 7),
      crop(3, home, "Corn", 0.2),
    ],
    fields: [home, half, lone],
    search: "",
  } as unknown as Source;

  const options = buildFieldGroupOptions(source);
  // The first group has three rows but two fields, since Half carries two crops and is counted
  // once.
  expect(options.map(({ group, totalFields }) => [group.name, totalFields])).toEqual([
    ["west40", 2],
    ["Ungrouped fields", 1],
  ]);
  // Rows are sorted by field and then by commodity: Corn and Soybeans on Half, then Corn on Home.
  expect(options[0]?.fields.map((item) => item.crop?.id)).toEqual([1, 2, 3]);
  expect(options[1]?.containsCrops).toBe(false);

  const found = buildFieldGroupOptions({ ...source, search: " SOY " });
  expect(found.flatMap(({ fields }) => fields.map((item) => item.crop?.id))).toEqual([2]);
  // Corn adds up as 100 + 200 thousandths, which gives exactly 0.3. Adding 0.1 and 0.2 directly
  // would give 0.30000000000000004.
  expect(buildFieldCropGroupOptions(source).map(({ acreage }) => acreage)).toEqual([0.3, 7]);
  // Crops 1 and 3 are all the Corn there is, so that commodity is no longer offered. Crop 2 is
  // still free and keeps Soybeans in the list.
  const chosen = new Set([1, 3]);
  expect(buildFieldCropGroupOptions({ ...source, chosen }).map(({ name }) => name)).toEqual([
    "Soybeans",
  ]);
});

it("chooses single crops, groups and whole commodities, and takes them out again", async () => {
  const user = await open();
  await user.click(screen.getAllByRole("button", { name: "Select" })[0]!);
  expect(chips()).toHaveLength(1);
  await user.click(screen.getAllByRole("button", { name: "Select all" })[0]!);
  expect(chips().length).toBeGreaterThan(2);

  await user.click(screen.getByRole("tab", { name: "Crops" }));
  // A press beside the button counts too.
  await user.click(screen.getByText("Corn"));
  // The expected crops are those of the calendar year, so the chooser's current crop year has to
  // be the same.
  const year = new Date().getFullYear();
  const planted = farm.records().list("Crop", { cropYear: year });
  const id = farm.records().list("Commodity", { name: "Corn" })[0]!.id;
  const chosen = onChange.mock.lastCall![0] as { id: number; commodity: { id: number } }[];
  const cornCrops = chosen.filter(({ commodity }) => commodity.id === id);
  // Some Corn may already have been chosen by the earlier steps. Equal counts show that none is
  // missing and none was added twice.
  expect(cornCrops).toHaveLength(planted.filter(({ commodity }) => commodity === id).length);

  const count = chips().length;
  await user.click(screen.getAllByRole("button", { name: /^Remove/ })[0]!);
  expect(chips()).toHaveLength(count - 1);
  await user.click(screen.getByRole("button", { name: "Close" }));
  // Tabs exist only inside the menu, so their absence shows that it has closed.
  expect(screen.queryByRole("tab")).toBeNull();
});

it("keeps exactly one crop of an edited activity", async () => {
  const user = await open("edit");
  expect(screen.queryByRole("tab")).toBeNull();
  // The second round picks another row while one crop is already chosen. It must replace that
  // crop, so the count stays at one.
  for (const position of [0, 3]) {
    await user.click(screen.getAllByRole("button", { name: "Select" })[position]!);
    await waitFor(() => expect(chips()).toHaveLength(1));
  }
  await user.click(screen.getByRole("button", { name: /^Remove/ }));
  expect(chips()).toHaveLength(1);
});

it("searches for what is typed before it was opened", async () => {
  const { user } = renderScreen(<Chooser mode="create" />);
  await screen.findByText("Select field crops");
  // Focus alone doesn't open the menu. The first typed key does, and the test expects the whole
  // text to reach the search box before Enter chooses the first match.
  screen.getByRole("combobox").focus();
  await user.keyboard("Home Q{Enter}");
  await waitFor(() => expect(chips()[0]?.textContent).toMatch(/^Home Quarter/));
});

it("is let go by Tab once that leads out of it", async () => {
  const user = await open();
  await user.tab();
  expect(screen.getByRole("tab", { name: "Crops" })).toBeDefined();
  // The first Tab moved within the menu and left it open. From "Close", the last button, the next
  // one leads out.
  screen.getByRole("button", { name: "Close" }).focus();
  await user.tab();
  expect(screen.queryByRole("tab")).toBeNull();
});

it("puts the phone's keyboard away once its list is scrolled", async () => {
  await open();
  const search = screen.getByPlaceholderText("Type to search");
  expect(document.activeElement).toBe(search);
  const drag = Object.assign(new Event("touchmove", { bubbles: true }), {
    touches: { item: () => null },
  });
  fireEvent(screen.getByText("Both Banks"), drag);
  expect(document.activeElement).toBe(document.body);
  // The list must still be there, because losing the focus this way is not the same as leaving the
  // menu.
  expect(screen.getByText("Both Banks")).toBeDefined();
});

it("gives a field without a crop one on the spot", async () => {
  const user = await open();
  await user.click(screen.getAllByRole("button", { name: "Add crop" })[0]!);
  expect(await screen.findByRole("button", { name: /^Save crop/ })).toBeDefined();
});

it("doesn't take crops that could not be read for missing", async () => {
  const reconnect = farm.disconnect("getFieldCropChooserData");
  const { user } = renderScreen(<Chooser mode="create" />);
  await user.click(await screen.findByText("Your crops could not be loaded"));
  const retry = await screen.findByRole("button", { name: "Try again" });
  // An empty list after a failure must not be explained as a search without matches.
  expect(screen.queryByText(/^No matching/)).toBeNull();

  // The connection has to be back before the retry is pressed, or the second reading would fail
  // too.
  reconnect();
  await user.click(retry);
  expect(await screen.findByText(/Creek Bottom · /i)).toBeDefined();
});

it("lets those who may not add crops choose, and no more", async () => {
  await farm.signIn("contributor");
  await open();
  expect(screen.getAllByRole("button", { name: "Select" }).length).toBeGreaterThan(0);
  // The pattern covers both the "Add crop" button of a field and "Add a crop" in the footer.
  expect(screen.queryByRole("button", { name: /^Add (a )?crop$/ })).toBeNull();
});
