import { useLayoutEffect, useRef } from "react";
import { keepInputInside } from "@/lib/dialog";

/**
 * Keeps the keyboard in the element that it stands in. It stands there first, so that a dialog which
 * opens together with that element takes the focus from it, and not the other way round.
 */
export const FocusKeeper = () => {
  const mark = useRef<HTMLSpanElement>(null);
  useLayoutEffect(() => {
    const sheet = mark.current?.parentElement;
    return sheet ? keepInputInside(sheet) : undefined;
  }, []);
  return <span ref={mark} hidden />;
};
