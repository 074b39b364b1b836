import { type RefCallback, useCallback, useState } from "react";
import { watchVisibility } from "./watchVisibility";

/** Whether an element stands within the window, or nearer to it than the margin ("10px"). */
export const useIsInView = (margin = "0px"): [ref: RefCallback<HTMLElement>, isInView: boolean] => {
  const [isInView, setIsInView] = useState(false);
  const observe = useCallback(
    (element: HTMLElement | null) =>
      element ? watchVisibility(element, margin, setIsInView) : undefined,
    [margin],
  );
  return [observe, isInView];
};
