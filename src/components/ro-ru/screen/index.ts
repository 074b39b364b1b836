export { NavigationScreen } from "./NavigationScreen";
export { Screen } from "./Screen";
export { styleVars } from "./styleVars";
export type { TransitionPhase } from "./TransitionPhase";
export { useTransitionPhase } from "./useTransitionPhase";
