import { cx } from "@emotion/css";
import { type ComponentPropsWithoutRef, useEffect, useRef } from "react";
import { createPortal } from "react-dom";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { getDialogElement, keepFocusInside } from "@/lib/dialog";

interface FullscreenProps extends ComponentPropsWithoutRef<"div"> {
  /** Makes room for a `BottomBar`. */
  showBottomBar?: boolean;
}

const { overlay } = kitStyleSheet.create({
  overlay: { inset: 0, outline: "none", zIndex: 4000 },
});

/** Covers the whole window while it is drawn. */
export const Fullscreen = ({
  showBottomBar = false,
  className,
  style,
  ...props
}: FullscreenProps) => {
  const element = useRef<HTMLDivElement>(null);
  useEffect(() => (element.current ? keepFocusInside(element.current) : undefined), []);

  return createPortal(
    <div
      tabIndex={-1}
      {...props}
      ref={element}
      className={cx(
        kitStyleSheet.css(overlay),
        showBottomBar && "field-add-mode field-bottom-bar field-edit-mode",
        className,
      )}
      style={{ ...style, position: "fixed" }}
    />,
    getDialogElement(),
  );
};
