import { type RefObject, useLayoutEffect, useState } from "react";
import { Variables } from "@/components/ro-ru/constants";
import { styleVars } from "@/components/ro-ru/screen/styleVars";
import { useViewType } from "@/hooks/useViewType";

/** Covered by the menu at the bottom of a phone. */
const phoneMenuHeight = Number.parseFloat(styleVars.header_height) * Variables.baseRem;

/** Whether an element's place reaches below the visible part of the window, and its height. */
export const useStickiness = (holder: RefObject<HTMLElement | null>) => {
  const coveredHeight = useViewType() === "mobile" ? phoneMenuHeight : 0;
  const [measured, setMeasured] = useState({ isStuck: false, height: 0 });

  useLayoutEffect(() => {
    const measure = () => {
      if (!holder.current) return;
      const { bottom, height } = holder.current.getBoundingClientRect();
      const isStuck = bottom > window.innerHeight - coveredHeight;
      setMeasured((last) =>
        last.isStuck === isStuck && last.height === height ? last : { isStuck, height },
      );
    };

    measure();
    window.addEventListener("scroll", measure, { passive: true });
    window.addEventListener("resize", measure);
    return () => {
      window.removeEventListener("scroll", measure);
      window.removeEventListener("resize", measure);
    };
  }, [holder, coveredHeight]);

  return measured;
};
