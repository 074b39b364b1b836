import { useEffect, useState } from "react";
import { styleVars } from "./styleVars";
import type { TransitionPhase } from "./TransitionPhase";

const settledPhase = { entering: "entered", exiting: "exited" } as const;

/**
 * The phase of an overlay that opens and closes with `isOpen`. Draw the overlay in every phase but
 * "exited", so that it stays on the page until it has closed.
 */
export const useTransitionPhase = (
  isOpen: boolean,
  phaseLength = styleVars.menuTransitionDuration,
): TransitionPhase => {
  const [phase, setPhase] = useState<TransitionPhase>(isOpen ? "entering" : "exited");
  const isOpenPhase = phase === "entering" || phase === "entered";
  if (isOpen !== isOpenPhase) setPhase(isOpen ? "entering" : "exiting");

  useEffect(() => {
    if (phase === "entered" || phase === "exited") return;
    const timer = setTimeout(() => setPhase(settledPhase[phase]), phaseLength);
    return () => clearTimeout(timer);
  }, [phase, phaseLength]);

  return phase;
};
