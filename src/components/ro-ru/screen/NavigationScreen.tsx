import { Screen, type ScreenProps } from "./Screen";
import { styleVars } from "./styleVars";
import type { TransitionPhase } from "./TransitionPhase";

type NavigationScreenProps = Omit<ScreenProps, "style"> & { state: TransitionPhase };

/** The screen in the look of an overlay's phase. */
export const NavigationScreen = ({ state, ...props }: NavigationScreenProps) => (
  <Screen
    {...props}
    style={{ ...styleVars.screenDefaultStyle, ...styleVars.screenTransitionStyles[state] }}
  />
);
