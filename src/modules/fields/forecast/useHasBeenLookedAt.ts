import { type RefCallback, useEffect, useState } from "react";
import { useIsInView } from "@/hooks";

/** Whether an element has ever stayed within the window for so many milliseconds. */
export const useHasBeenLookedAt = (
  delay: number,
): [ref: RefCallback<HTMLElement> | undefined, hasBeenLookedAt: boolean] => {
  const [observe, isInView] = useIsInView();
  const [hasBeenLookedAt, setHasBeenLookedAt] = useState(false);

  useEffect(() => {
    if (!isInView) return;
    const timer = setTimeout(() => setHasBeenLookedAt(true), delay);
    return () => clearTimeout(timer);
  }, [isInView, delay]);

  return [hasBeenLookedAt ? undefined : observe, hasBeenLookedAt];
};
