import { type RefCallback, useCallback, useState } from "react";

/** Whether an element stands within the window, or nearer to it than the margin ("10px"). */
export const useIsInView = (margin = "0px"): [ref: RefCallback<HTMLElement>, isInView: boolean] => {
  const [isInView, setIsInView] = useState(false);
  const observe = useCallback(
    (element: HTMLElement | null) => {
      if (!element) return;
      const observer = new IntersectionObserver(
        (entries) => setIsInView(entries.some((entry) => entry.isIntersecting)),
        { rootMargin: margin },
      );
      observer.observe(element);
      return () => observer.disconnect();
    },
    [margin],
  );
  return [observe, isInView];
};
