/*
 * Renders the attachments of an activity against the test farm and works them through the buttons
 * a user sees. The first test follows the selection as attachments are chosen and then taken away
 * by rerendering. The second catches the names under which files are saved, with the metadata
 * request answering, then failing, and at last with a picture that can't be shown. Both start from
 * the same activity, which is put together from two records.
 */
import { openSignedInFarm } from "@test/openSignedInFarm";
import { fireEvent, render, screen, waitFor } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { GET_ACTIVITY } from "@/collection/graphql/activities";
import { marketingClient } from "@/collection/graphql/clients";
import { fileClient } from "@/components/ra-di";
import { ActivityAttachments } from "./ActivityAttachments";

/** Work that was recorded, and photographed twice. */
const openActivity = async () => {
  // The recording comes from one activity and the pictures from another, and both are stored on
  // the first.
  const farm = await openSignedInFarm();
  const [{ id, recordings }] = farm.records().list("Activity", { isAAR: true });
  const [{ images }] = farm
    .records()
    .list("Activity")
    .filter((activity) => Object(activity.images).length === 2);
  farm.records().update("Activity", id, { images, recordings: Object(recordings).slice(0, 1) });
  // Reading it back through the query gives the component data in the shape of GET_ACTIVITY, not
  // the raw record.
  const { data } = await marketingClient.query({ query: GET_ACTIVITY, variables: { id } });
  if (!data?.activity) throw new Error("The activity can't be read");
  return { activity: data.activity, farm };
};

const button = (name: string) => screen.getByRole("button", { name });
const isSelected = (name: string) => button(name).getAttribute("aria-pressed") === "true";

it("shows the first attachment until another one is chosen", async () => {
  const { activity } = await openActivity();
  const [leaf, rows] = activity.images;
  const { rerender } = render(<ActivityAttachments activity={activity} />);
  // Two pictures and one recording make three thumbnails.
  expect(screen.getAllByRole("button", { name: /^Show/ })).toHaveLength(3);
  expect(isSelected("Show leaf.png")).toBe(true);

  fireEvent.click(button("Show recording"));
  expect(button("Play")).toBeDefined();
  expect(screen.queryByRole("button", { name: /^Enlarge/ })).toBeNull();

  fireEvent.click(button("Show rows.png"));
  expect(button("Enlarge rows.png").querySelector("img")?.getAttribute("src")).toBe(
    fileClient.getImagePreviewUrl(`${rows.filepickerId}`, { height: 336, quality: 75, width: 336 }),
  );
  // The chosen picture, rows.png, is gone now, so the selection falls back to the first
  // attachment.
  rerender(<ActivityAttachments activity={{ ...activity, images: [leaf] }} />);
  expect(isSelected("Show leaf.png")).toBe(true);

  const [recording] = activity.recordings;
  // A recording without frames is no attachment, so with no images the list is empty.
  const unmoved = [{ ...recording, frames: [] }];
  rerender(<ActivityAttachments activity={{ ...activity, images: [], recordings: unmoved }} />);
  expect(screen.getByText("No attachments")).toBeDefined();
  expect(screen.queryByRole("button")).toBeNull();
});

it("saves a file as it was stored, or at least as the activity names it", async () => {
  const { activity, farm } = await openActivity();
  const [leaf] = activity.images;
  const names: string[] = [];
  // A plain function is needed here, since an arrow function would not get the clicked anchor as
  // this.
  vi.spyOn(HTMLAnchorElement.prototype, "click").mockImplementation(function (
    this: HTMLAnchorElement,
  ) {
    names.push(this.download);
  });
  URL.createObjectURL = () => "blob:leaf";
  const images = [{ ...leaf, name: "renamed.png" }];
  render(<ActivityAttachments activity={{ ...activity, images }} />);
  fireEvent.click(button("Enlarge renamed.png"));
  // The text must match in full, so this finds the carousel's button and not a "Download
  // renamed.png".
  const download = () => fireEvent.click(screen.getByText("Download"));

  download();
  await waitFor(() => expect(names).toEqual(["leaf.png"]));
  // With the metadata request failing, the second save falls back to the name in the activity.
  farm.fail(`GET /v2.0/files/${leaf.filepickerId}/metadata`);
  download();
  await waitFor(() => expect(names).toEqual(["leaf.png", "renamed.png"]));

  // What can't be shown is saved at once.
  fireEvent.click(button("Close"));
  // The failed picture turns the same button from enlarging to downloading, which changes its
  // label too.
  fireEvent.error(button("Enlarge renamed.png").querySelector("img")!);
  fireEvent.click(button("Download renamed.png"));
  await waitFor(() => expect(names).toHaveLength(3));
});
