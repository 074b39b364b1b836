import { type Ref, type RefObject, useImperativeHandle, useRef } from "react";

/** A component's own hold on its element, which the caller's `ref` gets too. */
export const useForwardedRef = <Element extends HTMLElement>(
  ref: Ref<Element | null> | undefined,
): RefObject<Element | null> => {
  const element = useRef<Element>(null);
  useImperativeHandle<Element | null, Element | null>(ref, () => element.current, []);
  return element;
};
