/*
 * Draws its children in a portal inside the dialog element, so the styles and overflow of the
 * place that renders it don't cut it off. The remaining props come after the ready-made click
 * handling and can therefore replace it, while class names are joined.
 */
import { cx } from "@emotion/css";
import type { ComponentPropsWithoutRef } from "react";
import { createPortal } from "react-dom";
import { withOwnClicks } from "@/components/ro-ru/clickable";
import { FocusKeeper } from "@/components/ro-ru/fullscreen";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { getDialogElement } from "@/lib/dialog";

interface FullscreenProps extends ComponentPropsWithoutRef<"div"> {
  /** Makes room for a `BottomBar`. */
  showBottomBar?: boolean;
}

/**
 * The position is set inline after the caller's style, which therefore can't change it.
 */
const { overlay } = kitStyleSheet.create({
  overlay: { inset: 0, outline: "none", zIndex: 4000 },
});

/** Covers the whole window while it is drawn. */
export const Fullscreen = ({
  showBottomBar = false,
  className,
  style,
  children,
  ...props
}: FullscreenProps) =>
  createPortal(
    <div
      tabIndex={-1}
      {...withOwnClicks}
      {...props}
      className={cx(
        kitStyleSheet.css(overlay),
        showBottomBar && "field-add-mode field-bottom-bar field-edit-mode",
        className,
      )}
      style={{ ...style, position: "fixed" }}
    >
      <FocusKeeper />
      {children}
    </div>,
    getDialogElement(),
  );
