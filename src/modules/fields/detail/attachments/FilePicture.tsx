import { useState } from "react";
import { fileClient } from "@/components/ra-di";

interface FilePictureProps {
  className?: string;
  filepickerId: string;
  /** In pixels. */
  height: number;
  /** Is called when the file can't be shown as a picture. */
  onFailure: () => void;
}

/** A picture of a file, or the program's own sign where there is none. */
export const FilePicture = ({ className, filepickerId, height, onFailure }: FilePictureProps) => {
  const [failed, setFailed] = useState<string>();
  const hasFailed = failed === filepickerId;
  const fail = () => {
    setFailed(filepickerId);
    onFailure();
  };
  return (
    <img
      alt=""
      className={className}
      onError={hasFailed ? undefined : fail}
      src={
        hasFailed
          ? "/images/app_icons/graindel-icon-alt.svg"
          : fileClient.getImagePreviewUrl(filepickerId, { height, quality: 75 })
      }
    />
  );
};
