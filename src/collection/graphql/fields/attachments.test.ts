/*
 * Tests how attachments are listed, how a change becomes the full list that is sent, and how the
 * hook behaves when changes overlap or fail. The first group calls the plain functions on fixed
 * files. The second works on a field of the test farm that starts with two attachments, and
 * changes them through `useFieldAttachments`.
 */
import type { Farm } from "@test/farm";
import { openSignedInFarm } from "@test/openSignedInFarm";
import { act, renderHook, waitFor } from "@testing-library/react";
import { afterEach, beforeEach, describe, expect, it } from "vitest";
import { marketingClient } from "@/collection/graphql/clients";
import { EventChannel } from "@/lib/channel";
import {
  type AttachmentChange,
  getFormatedAttachments,
  getUpdatedAttachmentsData,
  useFieldAttachments,
} from ".";

const stored = (id: number, name: string, created: string, size: number | null = 102400) => ({
  id,
  created,
  filepickerId: `file${id}`,
  name,
  size,
  user: { id: 9, firstName: "Ruth", lastName: "Halvorsen" },
});

/**
 * Files 1, 2 and 4 fall within one second, so their names decide: Aerial, b-roll, Contract.
 * Sorting by milliseconds, or with capitals first, would give 4, 1, 2 instead of 4, 2, 1.
 */
const files = [
  stored(1, "Contract", "2022-06-28T10:30:00.200Z"),
  stored(2, "b-roll", "2022-06-28T10:30:00.100Z", null),
  stored(4, "Aerial", "2022-06-28T10:30:00.900Z"),
  stored(3, "Zoning", "2022-06-29T10:30:00Z"),
];

describe("attachments", () => {
  it("are listed newest first, those of one second by name whatever its case", () => {
    const shown = getFormatedAttachments(files);
    expect(shown.map(({ id }) => id)).toEqual([3, 4, 2, 1]);
    expect(shown.at(-1)).toMatchObject({
      date: "Jun 28, 2022",
      size: "100kb",
      uploadedBy: "Ruth Halvorsen",
    });
    expect(shown[2].size).toBeNull();
  });

  // A stored file is sent with these three properties only; its date, size and user stay behind.
  const kept = files.map(({ filepickerId, id, name }) => ({ filepickerId, id, name }));
  const added = { filepickerId: "new", name: "Lease", size: 5 };
  // The id given to a new file must not be sent along, so the expected list holds `added` without
  // it.
  const numbered = { ...added, id: 77 };
  // The form of a change tells its kind: a list adds files, an object renames one, a bare id
  // removes one and null leaves all as they are.
  const cases: [string, AttachmentChange | null, object[]][] = [
    ["new files join the list", [numbered], [...kept, added]],
    [
      "a file gets a new name",
      { id: 1, name: "Deed" },
      [{ ...kept[0], name: "Deed" }, ...kept.slice(1)],
    ],
    ["a file goes", 1, kept.slice(1)],
    ["nothing changes", null, kept],
  ];
  it.each(cases)("are sent as a whole: %s", (_, change, expected) => {
    expect(getUpdatedAttachmentsData(files, change)).toEqual(expected);
  });
});

describe("the attachments of a field", () => {
  let farm: Farm;
  // Waits until both files are there, so that each test starts from a list that has been read.
  const render = async () => {
    const [field] = farm.records().list("Field", { name: "Home Quarter" });
    const { result } = renderHook(() => useFieldAttachments(field.id));
    await waitFor(() => expect(result.current.attachments).toHaveLength(2));
    return result;
  };

  beforeEach(async () => {
    farm = await openSignedInFarm();
  });

  // The tests share one client, so a list changed in one would otherwise still be in the store for
  // the next.
  afterEach(() => marketingClient.clearStore());

  it("keep every one of several changes in a row", async () => {
    const result = await render();
    const [first, second] = result.current.attachments;
    // Taken once, so all three changes go through the function of the same drawing, made before
    // any of them.
    const { updateAttachments } = result.current;
    const upload = { filepickerId: "x", name: "Drainage", size: 2048 };
    // None waits for the one before. If each sent the list as it was drawn, a later one would undo
    // the earlier.
    await act(() =>
      Promise.all([
        updateAttachments([upload]),
        updateAttachments({ id: first.id, name: "Renamed" }),
        updateAttachments(second.id),
      ]),
    );
    const names = result.current.attachments.map(({ name }) => name);
    expect(names).toEqual(["Drainage", "Renamed"]);
    expect(result.current.attachments[0]).toMatchObject({
      size: "2kb",
      uploadedBy: "Ruth Halvorsen",
    });
    expect(result.current.isUpdating).toBe(false);
  });

  it("keep what somebody else has added meanwhile", async () => {
    const result = await render();
    const [first] = result.current.attachments;
    const [{ id, attachments }] = farm.records().list("Field", { name: "Home Quarter" });
    const added = { filepickerId: "y", name: "Fence" };
    // Another visit adds a file that the drawn list doesn't hold. One of two goes and one came, so
    // two must remain.
    farm.visit().change("Field", Number(id), { attachments: [...Object(attachments), added] });
    await act(() => result.current.updateAttachments(first.id));
    const names = result.current.attachments.map(({ name }) => name);
    expect(names).toHaveLength(2);
    expect(names).toContain("Fence");
  });

  it("stay as they were when a change is declined, which doesn't hold up the next", async () => {
    const result = await render();
    const [first, second] = result.current.attachments;
    const accept = farm.refuse("updateFieldWithAttachment");
    await act(() => expect(result.current.updateAttachments(first.id)).rejects.toThrow());
    // The removed file must be back in its former place.
    expect(result.current.attachments).toEqual([first, second]);
    accept();
    // This change follows a rejected one and must still go through.
    await act(() => result.current.updateAttachments(second.id));
    expect(result.current.attachments).toEqual([first]);
  });

  it("tell no more of a first failure once a file has its new name", async () => {
    const result = await render();
    const [{ id }] = result.current.attachments;
    // Holds the notices still open. It works because the same object comes with "warn" and later
    // with "settled".
    const notices = new Set<object>();
    const toasts = EventChannel.getChannel("toast");
    toasts.on("warn", (notice) => notices.add(notice));
    toasts.on("settled", (notice) => notices.delete(notice));
    const accept = farm.refuse("updateFieldWithAttachment");
    await act(() => expect(result.current.updateAttachments({ id, name: "A" })).rejects.toThrow());
    await waitFor(() => expect(notices.size).toBe(1));
    accept();
    // The second rename is of the same file, so its success has to settle the warning left by the
    // first.
    await act(() => result.current.updateAttachments({ id, name: "B" }));
    await waitFor(() => expect(notices.size).toBe(0));
  });
});
