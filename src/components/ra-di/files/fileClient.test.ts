/*
 * Runs fileClient against both of its storages: a test farm server while no key is set, and the
 * file service's package with a picker made here. The storage in use is a variable of the
 * fileClient module, so it outlives a test. openFileService switches it by giving a key, and the
 * step after each test switches it back.
 */
import { File } from "node:buffer";
import { openFarm } from "@test/farm";
import type { Client, PickerFileMetadata, PickerOptions } from "filestack-js";
import { afterEach, expect, it, vi } from "vitest";
import { fileClient } from "./fileClient";

const filestackInternals: { modules: Record<string, object> } = { modules: {} };
// The window holds this same object, so a picker put into modules later is found there by the
// package.
Object.assign(window, { filestackInternals });

/**
 * The file service's package is the real one, and judges our options. The picker that it loads from its
 * own server is put where the package keeps it.
 */
const openFileService = (open: (options: PickerOptions) => void) => {
  class Picker {
    constructor(
      _client: Client,
      private readonly options: PickerOptions,
    ) {}
    /**
     * Shows no window, but hands the test the options with which the package built the picker.
     */
    open = async () => open(this.options);
  }
  filestackInternals.modules["fs-loader-picker"] = { instance: Picker };
  // Makes a new response for each call, since the body of one can be read only once.
  vi.spyOn(globalThis, "fetch").mockImplementation(async () => new Response("its script"));
  fileClient.init("AnyKeyOfTheFileService");
};

afterEach(() => {
  fileClient.init(undefined);
  vi.restoreAllMocks();
});

it("keeps files on the farm server without the file service", async () => {
  const farm = await openFarm();
  await farm.signIn();
  const note = new File(["rows are dry"], "note & map.txt", { type: "text/plain" });
  const { handle, ...stored } = await fileClient.uploadFile(note as unknown as globalThis.File);
  // "rows are dry" is 12 bytes. The spaces and the ampersand in the name must survive the query of
  // the upload address.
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
  // An own property hides the real size, so the film seems to have 1e12 bytes and uploadFile
  // refuses it before sending.
  Object.defineProperty(film, "size", { value: 1e12 });
  // Takes the place of the dialog: it sets the files and fires change during the click, so the
  // listeners must be attached by then.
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

const uploaded = {
  handle: "abc",
  filename: "a.png",
  size: 3,
  url: "https://files.test/abc",
  key: "s",
} as PickerFileMetadata;

// The second case gives an empty accept list, which has to be left out before the package judges
// the options.
it.each([
  ["pictures", { accept: ["image/*"], fromSources: ["local_file_system", "url", "webcam"] }],
  ["any files", { accept: [], fromSources: undefined, maxFiles: 10 }],
])("uses the file service with its key, for %s", async (_, options) => {
  const [onFailure, onUpload] = [vi.fn(), vi.fn()];
  openFileService(({ onUploadDone, onUploadStarted }) => {
    onUploadStarted?.([uploaded]);
    // One stored and one failed file together: the selection still resolves, and onFailure is
    // called once.
    onUploadDone?.({ filesUploaded: [uploaded], filesFailed: [uploaded] });
  });
  expect(await fileClient.selectFiles({ ...options, onFailure, onUpload })).toEqual([
    { handle: "abc", name: "a.png", size: 3, url: "https://files.test/abc", s3Id: "s" },
  ]);
  expect([onFailure, onUpload].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
  const preview = fileClient.getImagePreviewUrl("abc", { width: 100, height: 100 });
  expect(preview).toBe(`${fileClient.getUrl("abc")}/convert?w=100&h=100`);
});

it("fails when the file service can't be reached, and works once it can", async () => {
  openFileService(({ onUploadDone }) =>
    onUploadDone?.({ filesUploaded: [uploaded], filesFailed: [] }),
  );
  // Only the first fetch fails, the one for the picker's script. The next selection fetches again
  // and gets the usual answer.
  vi.mocked(fetch).mockRejectedValueOnce(new TypeError("Failed to fetch"));
  await expect(fileClient.selectFiles()).rejects.toThrow("Failed to fetch");
  expect(await fileClient.selectFiles()).toHaveLength(1);
});
