import { type ReactNode, useDeferredValue } from "react";

/**
 * Draws its content right after what stands around it. For the larger part of a dialog or menu that
 * would block the page if it were drawn in one go.
 */
export const SecondStep = ({ children }: { children: ReactNode }) =>
  useDeferredValue(true, false) && children;
