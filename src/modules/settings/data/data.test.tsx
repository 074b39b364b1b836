/*
 * Tests the data tab from the outside, against a simulated farm that records requests and can
 * refuse them. The tests cover the opening by address, a refused and then repeated upload, and a
 * file that is too large. The two upload windows are imported up front, so their modules are
 * already loaded when a test opens one.
 */
import { type Farm, openFarm } from "@test/farm";
import { renderScreen } from "@test/render";
import { screen, waitFor } from "@testing-library/react";
import { findLast } from "lodash-es";
import { beforeEach, expect, it, onTestFinished, vi } from "vitest";
import { EventChannel } from "@/lib/channel";
import { Data } from "./Data";
import "./FieldBoundariesUpload";
import "./YieldUpload";

let farm: Farm;
// Each test opens a farm of its own and signs in before anything is rendered.
beforeEach(async () => {
  farm = await openFarm();
  await farm.signIn();
});

const findPane = () => screen.findByLabelText<HTMLInputElement>("Drag & drop to upload");
/**
 * The empty type makes the picker go by the `.kml` ending.
 */
const kml = () => new File(["<kml/>"], "fields.kml", { type: "" });

it("opens the upload that the address names, and offers both downloads", async () => {
  window.location.hash = "#settings/data/yieldData";
  renderScreen(<Data subroute="yieldData" />);
  expect((await findPane()).accept).toBe("application/zip,application/x-zip-compressed");
  // The address has lost `yieldData` although the upload is open: the tab replaces it after
  // reading it once.
  expect(window.location.hash).toBe("#settings/data");
  const addresses = screen
    .getAllByRole("link", { name: "Download" })
    .map((link) => link.getAttribute("href"));
  expect(addresses).toEqual(["/v2.0/export/field_boundaries", "/v2.0/export/user_data"]);
});

it("says that an import has started only when the server has taken it", async () => {
  const notices: string[] = [];
  const take = ({ message }: { message: string }) => notices.push(message);
  // `on` returns what ends the subscription, so the listener does not outlive the test.
  onTestFinished(EventChannel.getChannel("toast").on("warn", take));
  const { user } = renderScreen(<Data subroute="fieldBoundaries" />);
  // The refusal holds until `relent` is called, so the first upload fails and the second succeeds.
  const relent = farm.refuse("POST /v2.0/import/fields");
  await user.upload(await findPane(), kml());
  await waitFor(() => expect(notices).toEqual(["An error occurred, please try again."]));
  expect(screen.queryByText(/has started/)).toBeNull();
  relent();
  await user.upload(await findPane(), kml());
  await screen.findByText("Your field boundary import has started");
  // Looks from the end, so that the accepted request is found and not the refused one.
  const { body } = findLast(farm.requests, ({ operation }) =>
    operation.endsWith("/import/fields"),
  )!;
  // `strict` is sent as `true` but arrives as text.
  expect(body).toEqual({ filepicker: expect.any(String), name: "fields.kml", strict: "true" });

  // Closing and opening again must bring back the picker, not the message of the finished upload.
  await user.click(screen.getByText("Close", { selector: "button" }));
  await user.click(screen.getAllByRole("button", { name: "Upload" })[0]!);
  expect(await findPane()).toBeDefined();
});

it("says at once what is wrong with a file that is too large", async () => {
  vi.spyOn(console, "error").mockImplementation(() => {});
  const { user } = renderScreen(<Data subroute="fieldBoundaries" />);
  // Overrides the size alone, so 200 MB are claimed without being allocated.
  const file = Object.defineProperty(kml(), "size", { value: 200_000_000 });
  await user.upload(await findPane(), file);
  await screen.findByText("fields.kml is larger than 25 MB");
  // The file is turned down before any request for its upload is made.
  expect(farm.requests.some(({ operation }) => operation.endsWith("/files"))).toBe(false);
});
