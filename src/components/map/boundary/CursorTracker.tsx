/*
 * Moves a fixed label along with the pointer by writing to the element's style, so that a move
 * costs no render. One effect listens on the whole document, and two refs carry the state: the
 * element now mounted and the last position.
 */
import { type ReactNode, useEffect, useRef } from "react";
import { UIColors } from "@/components/ro-ru/colors";
import { BorderRadius, Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { isNative } from "@/mobile";

/** Pixels between the pointer and the label, in both directions. */
const DISTANCE = 48;

const { label } = kitStyleSheet.create({
  label: {
    backgroundColor: UIColors.black,
    borderRadius: BorderRadius.small,
    color: UIColors.white,
    fontSize: Typography.sizes.sm,
    fontWeight: Typography.weights.medium,
    // Until the mouse moves, and for fingers.
    left: "50%",
    padding: `${Spacing.xxsmall} ${Spacing.xsmall}`,
    pointerEvents: "none",
    position: "fixed",
    top: Spacing.large,
    whiteSpace: "nowrap",
    // Over the map, and below what lies on it.
    zIndex: 0,
  },
});

/** A label that floats beside the mouse. */
export const CursorTracker = ({ children }: { children?: ReactNode }) => {
  const element = useRef<HTMLDivElement>(null);
  // Outlives the element: when `children` goes and comes back, the new label opens at the last
  // position and not at the stylesheet's default.
  const place = useRef<Partial<CSSStyleDeclaration>>({});

  useEffect(() => {
    if (isNative()) return;
    const follow = ({ clientX, clientY, pointerType }: PointerEvent) => {
      if (pointerType === "touch") return;
      // A pointer at (100, 200) puts the label at left 148px and top 248px. The position is
      // recorded even while no label is mounted.
      place.current = { left: `${clientX + DISTANCE}px`, top: `${clientY + DISTANCE}px` };
      Object.assign(element.current?.style ?? {}, place.current);
    };
    document.addEventListener("pointermove", follow);
    return () => document.removeEventListener("pointermove", follow);
  }, []);

  if (!children) return null;
  return (
    <div
      ref={(label) => {
        // Null when the label unmounts, which is why both assignments fall back to a throwaway
        // object.
        element.current = label;
        Object.assign(label?.style ?? {}, place.current);
      }}
      className={kitStyleSheet.css(label)}
    >
      {children}
    </div>
  );
};
