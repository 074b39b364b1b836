import { debounce } from "lodash-es";
import { useEffect, useMemo, useRef, useState } from "react";

/** How long a strip stands still before its position counts, in milliseconds. */
const REST = 100;

/**
 * The position of a strip of slides, which the user also moves by hand. Returns what goes to the
 * strip and the function that moves it.
 */
export const useStrip = (currentSlide: number, visibleSlides: number, lastPosition: number) => {
  const strip = useRef<HTMLUListElement>(null);
  const [position, setPosition] = useState(currentSlide);

  const moveTo = (next: number, behavior: ScrollBehavior = "smooth") => {
    const reachable = Math.max(0, Math.min(next, lastPosition));
    setPosition(reachable);
    const width = (strip.current?.clientWidth ?? 0) / visibleSlides;
    strip.current?.scrollTo?.({ behavior, left: reachable * width });
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new position moves the strip
  useEffect(() => moveTo(currentSlide, "instant"), [currentSlide]);

  const onScroll = useMemo(
    () =>
      debounce(() => {
        const { clientWidth, scrollLeft } = strip.current ?? {};
        if (clientWidth && scrollLeft !== undefined) {
          setPosition(Math.round((scrollLeft / clientWidth) * visibleSlides));
        }
      }, REST),
    [visibleSlides],
  );
  useEffect(() => () => onScroll.cancel(), [onScroll]);

  return { moveTo, position, strip: { onScroll, ref: strip } };
};
