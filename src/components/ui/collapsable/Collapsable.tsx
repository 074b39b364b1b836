import { type ReactNode, useEffect, useState } from "react";

interface CollapsableProps {
  collapse: boolean;
  /** How many milliseconds opening and closing take. */
  duration?: number;
  /** "swing", or any that style sheets know. */
  easing?: string;
  className?: string;
  children?: ReactNode;
}

/** 0.5 - cos(pi * p) / 2 */
const SWING = "cubic-bezier(0.37, 0, 0.63, 1)";

const content = { minHeight: 0, overflow: "hidden" };

/** Slides its content up when it collapses, and down again. Content never shown before is there at once. */
export const Collapsable = ({
  collapse,
  duration = 200,
  easing = "swing",
  className = "",
  children,
}: CollapsableProps) => {
  const [isDrawn, setDrawn] = useState(!collapse);
  const [canSlide, setCanSlide] = useState(!collapse);
  if (!collapse && !isDrawn) setDrawn(true);

  useEffect(() => {
    if (!collapse) {
      setCanSlide(true);
      return;
    }
    const timer = setTimeout(() => setDrawn(false), duration);
    return () => clearTimeout(timer);
  }, [collapse, duration]);

  const curve = easing === "swing" ? SWING : easing;
  return (
    <div
      className={className}
      style={{
        display: "grid",
        gridTemplateRows: collapse ? "0fr" : "1fr",
        transition: canSlide ? `grid-template-rows ${duration}ms ${curve}` : undefined,
      }}
    >
      <div style={content}>{isDrawn && children}</div>
    </div>
  );
};
