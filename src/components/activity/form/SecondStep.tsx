import { type ReactNode, useDeferredValue } from "react";

/** Draws its content right after the rest of the form. Both at once would block the page. */
export const SecondStep = ({ children }: { children: ReactNode }) =>
  useDeferredValue(true, false) && children;
