/*
 * Gives a function that shows a file and an element that holds it. In the browser the file goes
 * into a frame inside the fullscreen container; the native app opens the preview address instead
 * and leaves the element empty.
 */
import { useState } from "react";
import { fileClient } from "@/components/ra-di";
import { FullscreenContainer, useFullscreenHandle } from "@/components/ro-ru/fullscreen";
import { browserOpenUrl, isNative } from "@/mobile";
import type { FieldFile } from "./FieldFile";

/** Shows a file on the whole screen. The second value must stand on the page. */
export const useFilePreview = () => {
  const [file, setFile] = useState<FieldFile>();
  const handle = useFullscreenHandle();

  const showPreview = (chosen: FieldFile) => {
    if (isNative()) {
      browserOpenUrl(fileClient.getPreviewUrl(chosen.filepickerId));
      return;
    }
    setFile(chosen);
    handle.enter();
  };

  // The container stands even without a file, since showPreview enters it in the same call that
  // sets the first one.
  const preview = (
    <FullscreenContainer handle={handle}>
      {file && (
        <iframe
          src={fileClient.getPreviewUrl(file.filepickerId)}
          style={{ border: 0, height: "100vh", width: "100%" }}
          title={file.name}
        />
      )}
    </FullscreenContainer>
  );
  return [showPreview, preview] as const;
};
