import { type RefCallback, useCallback, useState } from "react";

/** The height of an element's content, also when pictures in it load later. */
export const useContentHeight = (): [ref: RefCallback<HTMLElement>, height: number] => {
  const [height, setHeight] = useState(0);
  const observe = useCallback((element: HTMLElement | null) => {
    if (!element) return undefined;
    const measure = () => setHeight(element.offsetHeight);
    measure();
    if (!("ResizeObserver" in window)) return undefined;
    const observer = new ResizeObserver(measure);
    observer.observe(element);
    return () => observer.disconnect();
  }, []);
  return [observe, height];
};
