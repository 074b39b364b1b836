/** What an overlay goes through while it opens ("entering", "entered") and closes. */
export type TransitionPhase = "entering" | "entered" | "exiting" | "exited";
