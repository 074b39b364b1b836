/*
 * Asks for files through an input made for the one call, and resolves to at most maxFiles of them,
 * or to an empty list when the dialog is cancelled.
 */
import type { SelectOptions } from "./types";

/** Opens the browser's own file dialog. */
export const chooseLocalFiles = ({ accept = [], maxFiles = 1 }: SelectOptions): Promise<File[]> =>
  new Promise((resolve) => {
    const input = document.createElement("input");
    input.type = "file";
    input.accept = accept.join(",");
    input.multiple = maxFiles > 1;
    input.addEventListener("change", () => resolve([...(input.files ?? [])].slice(0, maxFiles)));
    input.addEventListener("cancel", () => resolve([]));
    input.click();
  });
