import { type RefCallback, useState } from "react";
import { useIsInView } from "./useIsInView";

/**
 * Whether an element has ever stood within the window, or nearer to it than the margin ("10px").
 * What counts as seen when it is first drawn needs no watching.
 */
export const useHasBeenInView = (
  margin?: string,
  isSeen = false,
): [ref: RefCallback<HTMLElement> | undefined, hasBeenInView: boolean] => {
  const [observe, isInView] = useIsInView(margin);
  const [hasBeenInView, setHasBeenInView] = useState(isSeen);
  if (!hasBeenInView && isInView) setHasBeenInView(true);
  return [hasBeenInView ? undefined : observe, hasBeenInView];
};
