/*
 * Tests the attachments list, the lightbox and the inline picker through the page, as a user meets
 * them, with the file client's methods replaced by spies. The list is tested inside a small
 * stateful parent, because a change only shows once the new files are handed back to it.
 */
import { fireEvent, render, screen, within } from "@testing-library/react";
import userEvent from "@testing-library/user-event";
import { useState } from "react";
import { afterEach, expect, test, vi } from "vitest";
import { fileClient } from "@/components/ra-di";
import { EventChannel } from "@/lib/channel";
import { FileAttachmentsAdapter, ImageCarousel, InlineFilePicker } from "./index";

// Puts the file client and the console back, so that no test sees another's replacements.
afterEach(() => vi.restoreAllMocks());

/**
 * One record for each spelling of the ids. The second also has an empty filepicker_id, which has
 * to give way to "b2".
 */
const stored = [
  { filepicker_id: "a1", name: "map.png", s3_id: "s1", size: 5, id: 7 },
  { filepicker_id: "", filepickerId: "b2", name: "lease.pdf", s3Id: "s2" },
];

/**
 * Plays the form that owns the files: it keeps each change and tells the test of it.
 */
const Attachments = ({ onChange }: { onChange: (files: unknown) => void }) => {
  const [files, setFiles] =
    useState<React.ComponentProps<typeof FileAttachmentsAdapter>["files"]>(stored);
  return (
    <FileAttachmentsAdapter
      carousel
      files={files}
      maxFiles={3}
      onChange={(next) => {
        setFiles(next);
        onChange(next);
      }}
    />
  );
};

test("files are added, removed and handed on with their four fields", async () => {
  const change = vi.fn();
  const select = vi
    .spyOn(fileClient, "selectFiles")
    .mockResolvedValue([{ handle: "c3", name: "new.png", size: 9, url: "/c3" }]);
  render(<Attachments onChange={change} />);
  await userEvent.click(screen.getByRole("button", { name: "Add files" }));
  // Three files are allowed and two are there, so 3 - 2 = 1 may still be chosen.
  expect(select.mock.calls[0]?.[0]).toMatchObject({ maxFiles: 1 });
  const kept = [
    { filepickerId: "a1", name: "map.png", s3Id: "s1", url: undefined },
    { filepickerId: "b2", name: "lease.pdf", s3Id: "s2", url: undefined },
  ];
  // The new file's handle serves as both ids. Its size is still there because only files coming in
  // through the props are reduced to four fields.
  const added = { filepickerId: "c3", name: "new.png", s3Id: "c3", size: 9, url: "/c3" };
  expect(change).toHaveBeenLastCalledWith([...kept, added]);
  // The third file reaches the limit, and with it the button goes.
  expect(screen.queryByRole("button", { name: "Add files" })).toBeNull();

  await userEvent.click(screen.getByRole("button", { name: "Remove map.png" }));
  // Of three files one is removed, which leaves two.
  expect(change.mock.lastCall?.[0]).toHaveLength(2);
});

test("a failed upload is told and changes nothing", async () => {
  const [change, warn] = [vi.fn(), vi.fn()];
  vi.spyOn(fileClient, "selectFiles").mockRejectedValue(new Error("offline"));
  // Keeps errors written to the console out of the test's output.
  vi.spyOn(console, "error").mockImplementation(() => {});
  // The warning is expected on the shared toast channel, not in the list itself.
  EventChannel.getChannel("toast").on("warn", warn);
  render(<Attachments onChange={change} />);
  await userEvent.click(screen.getByRole("button", { name: "Add files" }));
  expect(warn).toHaveBeenCalledOnce();
  expect(change).not.toHaveBeenCalled();
});

test("pictures open in the lightbox, other files on their own page", async () => {
  const { container } = render(<Attachments onChange={() => {}} />);
  const [, lease] = container.querySelectorAll("img");
  // The failed load is fired by hand; it marks the lease as no picture, so it becomes a link.
  fireEvent.error(lease!);
  expect(screen.getByRole("link", { name: "lease.pdf" }).getAttribute("target")).toBe("_blank");

  await userEvent.click(screen.getByRole("button", { name: "map.png" }));
  // Two files are listed but one picture is counted, as the lease has failed to load.
  const lightbox = within(screen.getByRole("dialog", { name: "Picture 1 of 1" }));
  expect(lightbox.getByRole("img").getAttribute("src")).toBe(fileClient.getUrl("a1"));
  // A single picture has nowhere to step to.
  expect(lightbox.queryByRole("button", { name: "Next picture" })).toBeNull();
  await userEvent.keyboard("{Escape}");
  expect(screen.queryByRole("dialog")).toBeNull();
});

test("the lightbox goes round by its controls and by key", async () => {
  const images = ["one", "two", "three"].map((fileName) => ({ fileName, previewUrl: fileName }));
  const download = vi.fn();
  const { rerender } = render(<ImageCarousel idx={0} images={images} onDownload={download} />);
  const shown = () => screen.getByRole<HTMLImageElement>("img").alt;
  // A step back from the first picture wraps to the last, index 2.
  await userEvent.click(screen.getByRole("button", { name: "Previous picture" }));
  expect(shown()).toBe("three");
  // From index 2 the first key wraps to 0 and the second goes on to 1, which is "two".
  await userEvent.keyboard("{ArrowRight}{ArrowRight}");
  expect(shown()).toBe("two");
  await userEvent.click(screen.getByText("Download"));
  expect(download).toHaveBeenCalledExactlyOnceWith(images[1]);

  // A new idx wins over the steps taken: index 1 was shown, and the list is the same array.
  rerender(<ImageCarousel idx={2} images={images} onDownload={download} readOnly />);
  expect(shown()).toBe("three");
  expect(screen.queryByText("Download")).toBeNull();
});

test("the inline picker uploads what it accepts and tells of the rest", async () => {
  const [succeed, fail] = [vi.fn(), vi.fn()];
  vi.spyOn(fileClient, "uploadFile").mockResolvedValue({
    handle: "z1",
    name: "yield.zip",
    size: 3,
    url: "/z1",
  });
  // Relies on the settings holding no service key, as the picker would otherwise open the
  // service's pane.
  render(
    <InlineFilePicker
      onError={fail}
      onSuccess={succeed}
      pickerOptions={{ accept: ["application/zip"] }}
    />,
  );
  // Found by a default text, which shows that giving accept leaves the other defaults in place.
  const input = screen.getByLabelText<HTMLInputElement>("Drag & drop to upload");
  // Otherwise user-event itself would hold back the photo, and the pane's own check would not be
  // reached.
  const user = userEvent.setup({ applyAccept: false });
  await user.upload(input, new File(["x"], "photo.png", { type: "image/png" }));
  expect(fail.mock.lastCall?.[0].message).toContain("photo.png");
  await user.upload(input, new File(["x"], "yield.zip", { type: "application/zip" }));
  // Called once for two uploads, so the refused photo never got through. The stored name comes
  // back as filename.
  expect(succeed).toHaveBeenCalledExactlyOnceWith({
    filesUploaded: [{ filename: "yield.zip", handle: "z1", size: 3, url: "/z1" }],
  });
});
