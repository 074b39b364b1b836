import { useEffect, useRef, useState } from "react";
import { useWarning } from "@/hooks/useWarning";
import { captureException } from "@/lib/errors/report";
import { fileClient } from "../files/fileClient";
import type { ChosenFile, SelectOptions } from "../files/types";
import type { AttachedFile } from "./AttachedFile";

const toAttachedFile = ({ handle, name, s3Id, size, url }: ChosenFile): AttachedFile => ({
  filepickerId: handle,
  name,
  // Records ask for one, though not every place that keeps files has its own.
  s3Id: s3Id ?? handle,
  size,
  url,
});

/** Lets the user choose files and adds them to the list, as it stands when they are stored. */
export const useFileUpload = (
  files: readonly AttachedFile[],
  onChange: (files: AttachedFile[]) => void,
) => {
  const [isUploading, setUploading] = useState(false);
  const latest = useRef({ files, onChange });
  useEffect(() => {
    latest.current = { files, onChange };
  });

  const { takeBack, warn } = useWarning();

  const tellOfFailure = (error: unknown) => {
    captureException(error);
    warn("The file could not be uploaded, please try again");
  };

  const upload = async (options: SelectOptions) => {
    setUploading(true);
    takeBack();
    try {
      const chosen = await fileClient.selectFiles({ ...options, onFailure: tellOfFailure });
      const { files, onChange } = latest.current;
      if (chosen.length) onChange([...files, ...chosen.map(toAttachedFile)]);
    } catch (error) {
      tellOfFailure(error);
    }
    setUploading(false);
  };
  return { isUploading, upload };
};
