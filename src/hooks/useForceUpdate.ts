import { useReducer } from "react";

/** A function, always the same one, that draws the component again. */
export const useForceUpdate = (): (() => void) => {
  const [, redraw] = useReducer((draws: number) => draws + 1, 0);
  return redraw;
};
