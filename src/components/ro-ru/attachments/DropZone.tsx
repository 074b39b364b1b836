/*
 * Renders an upload pane around one file input, so that clicks, keys and drops all end in the same
 * change event. The files are cut to the allowed number, checked against the accepted kinds,
 * uploaded together and handed to onSuccess; a failure is shown in the pane and passed to onError
 * instead. While an upload runs the input is disabled and a loader takes the place of the text.
 */
import { type ChangeEvent, useState } from "react";
import { fileClient } from "@/components/ra-di";
import { Loader } from "@/components/ro-ru/loading";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import type { ViewType } from "@/hooks/useViewType";
import { dropZoneStyles } from "./dropZoneStyles";
import { type PickerProps, toError } from "./pickerOptions";

/** Whether a file is of one of these kinds, such as "image/*", "application/zip" or ".zip". */
const isAccepted = ({ name, type }: File, accept: readonly string[]): boolean => {
  const fits = (kind: string) => {
    if (kind.startsWith(".")) return name.toLowerCase().endsWith(kind.toLowerCase());
    return kind.endsWith("/*") ? type.startsWith(kind.slice(0, -1)) : type === kind;
  };
  return !accept.length || accept.some(fits);
};

interface DropZoneProps extends PickerProps {
  viewType?: ViewType;
}

const upload = async (files: readonly File[], accept: readonly string[]) => {
  // Checked before anything is sent: one refused file keeps the whole batch from being uploaded.
  const refused = files.find((file) => !isAccepted(file, accept));
  if (refused) throw new Error(`${refused.name} is not of an accepted file type`);
  // The results keep the order of the files, and a single failed upload rejects them all.
  const stored = await Promise.all(files.map(fileClient.uploadFile));
  return { filesUploaded: stored.map(({ name, ...file }) => ({ ...file, filename: name })) };
};

/** An upload pane of our own, for programs without the file service. */
export const DropZone = ({ onError, onSuccess, options, viewType }: DropZoneProps) => {
  const [isUploading, setUploading] = useState(false);
  const [isTargeted, setTargeted] = useState(false);
  const [problem, setProblem] = useState("");
  const accept = [options.accept ?? []].flat();
  const { customText = {}, maxFiles = 1 } = options;

  const take = async ({ target }: ChangeEvent<HTMLInputElement>) => {
    // Copied before the input is cleared below, since clearing empties its file list. With
    // maxFiles 2, five files become the first two.
    const files = [...(target.files ?? [])].slice(0, maxFiles);
    // So that the same file can be chosen again.
    target.value = "";
    setTargeted(false);
    // An empty choice leaves the last problem on show.
    if (!files.length) return;
    setProblem("");
    setUploading(true);
    const fail = (reason: unknown) => {
      const error = toError(reason);
      setProblem(error.message);
      onError?.(error);
    };
    // A rejected upload is settled by fail, so the line after this one runs then too and the input
    // is enabled again.
    await upload(files, accept).then(onSuccess, fail);
    setUploading(false);
  };

  const { css } = kitStyleSheet;
  return (
    <div
      className={css(
        dropZoneStyles.zone,
        viewType !== "mobile" && dropZoneStyles.high,
        isTargeted && dropZoneStyles.targeted,
      )}
    >
      {isUploading ? (
        <Loader />
      ) : (
        <>
          <span className={css(dropZoneStyles.title)}>{customText["Select Files to Upload"]}</span>
          <span className={css(dropZoneStyles.hint)}>
            {customText["or Drag and Drop, Copy and Paste Files"]}
          </span>
          {problem && <span className={css(dropZoneStyles.problem)}>{problem}</span>}
        </>
      )}
      <input
        accept={accept.join(",")}
        aria-label={customText["Select Files to Upload"]}
        className={css(dropZoneStyles.input)}
        disabled={isUploading}
        multiple={maxFiles > 1}
        onChange={take}
        onDragEnter={() => setTargeted(true)}
        onDragLeave={() => setTargeted(false)}
        type="file"
      />
    </div>
  );
};
