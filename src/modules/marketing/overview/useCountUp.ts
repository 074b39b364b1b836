import { useEffect, useRef, useState } from "react";

const prefersStillness = () => window.matchMedia("(prefers-reduced-motion: reduce)").matches;

/** Counts from the last amount shown, at first zero, to the given one. */
export const useCountUp = (amount: number, seconds: number): number => {
  const [shown, setShown] = useState(0);
  const current = useRef(0);

  useEffect(() => {
    const from = current.current;
    const start = performance.now();
    let frame = 0;
    const show = (value: number) => {
      current.current = value;
      setShown(value);
    };
    const step = () => {
      const done = prefersStillness() ? 1 : (performance.now() - start) / (1000 * seconds);
      if (done >= 1) return show(amount);
      // Fast at first, then ever slower.
      show(amount - (amount - from) * (1 - done) ** 3);
      frame = requestAnimationFrame(step);
    };
    frame = requestAnimationFrame(step);
    return () => cancelAnimationFrame(frame);
  }, [amount, seconds]);

  return shown;
};
