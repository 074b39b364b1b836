export { NavigationScreen } from "./NavigationScreen";
export { styleVars } from "./styleVars";
export type { TransitionPhase } from "./TransitionPhase";
export { useTransitionPhase } from "./useTransitionPhase";
