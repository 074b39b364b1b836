import { useEffect } from "react";
import { useWindow } from "@/hooks/useWindow";
import { useEventChannel } from "@/lib/channel";

/** Keeps the browser's title in step with the screen that is shown. */
export const useDocumentTitle = (): void => {
  const { document } = useWindow();
  const titles = useEventChannel("documentTitle");

  useEffect(
    () =>
      titles.on("update", (screenTitle) => {
        const title = ["Graindel Zuvu", screenTitle].filter(Boolean).join(" - ");
        if (document.title !== title) document.title = title;
      }),
    [titles, document],
  );
};
