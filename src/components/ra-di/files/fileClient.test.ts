import { File } from "node:buffer";
import { openFarm } from "@test/farm";
import { afterEach, expect, it, vi } from "vitest";
import { fileClient } from "./fileClient";

const picker = vi.hoisted(() => vi.fn());
vi.mock("filestack-js", () => ({ init: () => ({ picker }) }));

afterEach(() => {
  fileClient.init(undefined);
  vi.restoreAllMocks();
});

it("keeps files on the farm server without the file service", async () => {
  const farm = await openFarm();
  await farm.signIn();
  const note = new File(["rows are dry"], "note & map.txt", { type: "text/plain" });
  const { handle, ...stored } = await fileClient.uploadFile(note as unknown as globalThis.File);
  expect(stored).toEqual({ name: "note & map.txt", size: 12, url: fileClient.getUrl(handle) });
  expect(await (await fetch(fileClient.getUrl(handle))).text()).toBe("rows are dry");
  expect(await fileClient.getPreviewableFiles([handle])).toEqual([
    {
      filepickerId: handle,
      fileName: "note & map.txt",
      mimeType: "text/plain",
      size: 12,
      previewUrl: fileClient.getUrl(handle),
    },
  ]);
  await expect(fileClient.getMetadata("unknown")).rejects.toThrow("404");
});

it("keeps the files that arrive when another one fails", async () => {
  const farm = await openFarm();
  await farm.signIn();
  const [lease, film] = ["lease.txt", "film.mp4"].map((name) => new File(["signed"], name));
  Object.defineProperty(film, "size", { value: 1e12 });
  vi.spyOn(HTMLInputElement.prototype, "click").mockImplementation(function (
    this: HTMLInputElement,
  ) {
    expect(this.isConnected).toBe(true);
    Object.defineProperty(this, "files", { value: [film, lease] });
    this.dispatchEvent(new Event("change"));
  });
  const onFailure = vi.fn();
  const stored = await fileClient.selectFiles({ maxFiles: 2, onFailure });
  expect(stored).toMatchObject([{ name: "lease.txt" }]);
  expect(onFailure).toHaveBeenCalledOnce();
  expect(document.querySelector("input")).toBeNull();
});

it("uses the file service with its key", async () => {
  fileClient.init("key");
  const file = {
    handle: "abc",
    filename: "a.png",
    size: 3,
    url: "https://files.test/abc",
    key: "s",
  };
  picker.mockImplementation(({ onUploadDone }) => ({
    open: async () => onUploadDone({ filesUploaded: [file], filesFailed: [] }),
  }));
  expect(await fileClient.selectFiles({ accept: ["image/*"], maxFiles: 1 })).toEqual([
    { handle: "abc", name: "a.png", size: 3, url: "https://files.test/abc", s3Id: "s" },
  ]);
  const preview = fileClient.getImagePreviewUrl("abc", { width: 100, height: 100 });
  expect(preview).toBe(`${fileClient.getUrl("abc")}/convert?w=100&h=100`);
});
