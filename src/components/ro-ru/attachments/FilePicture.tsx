import { useState } from "react";

interface FilePictureProps {
  className?: string;
  src?: string;
  /** Is called when the file can't be shown as a picture. */
  onFailure?: () => void;
}

/** A picture of a file, or the program's own sign where there is none. */
export const FilePicture = ({ className, src, onFailure }: FilePictureProps) => {
  const [failed, setFailed] = useState<string>();
  const hasFailed = failed === src;
  const fail = () => {
    setFailed(src);
    onFailure?.();
  };
  return (
    <img
      alt=""
      className={className}
      onError={hasFailed ? undefined : fail}
      src={hasFailed ? "/images/app_icons/graindel-icon-alt.svg" : src}
    />
  );
};
