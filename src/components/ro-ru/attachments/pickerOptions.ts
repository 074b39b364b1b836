/*
 * Holds what both upload panes share: their callbacks, the shape of a result, the default options
 * and the making of errors.
 */
import type { PickerOptions } from "filestack-js";

/** What an upload gives, by the file service's names. */
export interface UploadResult {
  filesUploaded: { filename: string; handle: string; url: string }[];
}

export interface PickerProps {
  onError?: (error: Error) => void;
  onSuccess: (result: UploadResult) => void;
  options: PickerOptions;
}

/**
 * Replaced name by name, not merged deeply: a caller's customText drops all three texts here.
 */
export const defaultPickerOptions: PickerOptions = {
  customText: {
    "Drag and Drop, Copy and Paste Files": " ",
    "or Drag and Drop, Copy and Paste Files": "or browse to choose a file",
    "Select Files to Upload": "Drag & drop to upload",
  },
  fromSources: ["local_file_system", "url"],
};

export const toError = (reason: unknown): Error =>
  reason instanceof Error ? reason : new Error(String(reason));
