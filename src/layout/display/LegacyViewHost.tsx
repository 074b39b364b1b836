import { useLayoutEffect, useRef } from "react";
import type { View } from "@/model/base";

interface LegacyViewHostProps {
  /** Has drawn its element already. */
  view: View;
}

/** Gives a view of the older layer a place on the page. */
export const LegacyViewHost = ({ view }: LegacyViewHostProps) => {
  const place = useRef<HTMLSpanElement>(null);

  useLayoutEffect(() => {
    const element = place.current;
    element?.replaceChildren(view.el);
    return () => element?.replaceChildren();
  }, [view]);

  return <span ref={place} />;
};
