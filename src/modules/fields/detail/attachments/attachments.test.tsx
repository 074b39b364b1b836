/*
 * Runs the attachments of a field against a test farm: a renaming, the selection after a deletion,
 * and a failed reading. Each test starts with a newly opened farm and a signed-in user, and
 * renders the attachments of a field found by its name.
 */
import { type Farm, openFarm } from "@test/farm";
import { renderScreen } from "@test/render";
import { screen, waitFor } from "@testing-library/react";
import { beforeEach, expect, it } from "vitest";
import { Attachments } from "./Attachments";

let farm: Farm;
beforeEach(async () => {
  farm = await openFarm();
  await farm.signIn();
});

const open = (name: string) => {
  const [field] = farm.records().list("Field", { name });
  return renderScreen(<Attachments fieldId={field?.id} />);
};
const isSelected = (name: string) =>
  screen.getByRole("button", { name: `Select ${name}` }).getAttribute("aria-pressed");

it("renames a file, which keeps its ending, and stays open when that fails", async () => {
  const { user } = open("Home Quarter");
  await screen.findByText("Tile map.png");
  // The second menu is the one of "Tile map.png", as the value of the input shows below.
  await user.click(screen.getAllByRole("button", { name: "More options" })[1]);
  await user.click(await screen.findByText("Rename"));
  const input = await screen.findByRole<HTMLInputElement>("textbox", { name: "File Name" });
  expect(input.value).toBe("Tile map");
  const save = screen.getByRole<HTMLButtonElement>("button", { name: "Save" });
  await user.clear(input);
  // A blank name is told by aria-disabled, while disabled itself follows a running save, which the
  // wait below relies on.
  expect(save.ariaDisabled).toBe("true");
  await user.type(input, "Drains");

  // The farm refuses the update until accept is called, so the first save fails and the second
  // goes through.
  const accept = farm.refuse("updateFieldWithAttachment");
  await user.click(save);
  await waitFor(() => expect(save.disabled).toBe(false));
  expect(input.value).toBe("Drains");
  accept();
  await user.click(save);
  expect(await screen.findByText("Drains.png")).toBeDefined();
  await waitFor(() => expect(screen.queryByText("Rename attachment")).toBeNull());
});

it("selects the newest file that is left when the selected one is deleted", async () => {
  const { user } = open("Home Quarter");
  await user.click(await screen.findByText("Tile map.png"));
  expect(isSelected("Tile map.png")).toBe("true");
  await user.click(screen.getAllByRole("button", { name: "More options" })[1]);
  await user.click(await screen.findByText("Delete"));
  await user.click(await screen.findByText("Delete Attachment"));
  await waitFor(() => expect(screen.queryByText("Tile map.png")).toBeNull());
  // Nothing clicks this file: the selection has to move to it by itself.
  expect(isSelected("Soil tests.csv")).toBe("true");
});

it("doesn't take unread files for none", async () => {
  // A failed reading leaves no files either, so the message has to be the one for a failure and
  // not the blank note.
  farm.fail("getFieldAttachments");
  open("Home Quarter");
  expect(await screen.findByText("The attachments could not be loaded.")).toBeDefined();
});
