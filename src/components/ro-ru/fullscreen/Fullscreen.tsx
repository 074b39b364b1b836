/*
 * Draws its children through a portal into the element that `getDialogElement` gives, as a fixed
 * layer over the window. The caller's props are spread after `tabIndex` and `withOwnClicks` and
 * can replace them, while `className` is joined with the sheet's own. `FocusKeeper` takes its
 * parent element as the place to keep the keyboard in, so it must stay a direct child of the
 * sheet.
 */
import { cx } from "@emotion/css";
import type { ComponentPropsWithoutRef, Ref } from "react";
import { createPortal } from "react-dom";
import { withOwnClicks } from "@/components/ro-ru/clickable";
import { UIColors } from "@/components/ro-ru/colors";
import { Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { getDialogElement } from "@/lib/dialog";
import { FocusKeeper } from "./FocusKeeper";

/**
 * The sheet can take the focus by script through its `tabIndex` of -1, and `outline` keeps it from
 * showing a ring then.
 */
const { sheet } = kitStyleSheet.create({
  sheet: {
    position: "fixed",
    inset: 0,
    zIndex: 4000,
    boxSizing: "border-box",
    overflowX: "auto",
    overflowY: "scroll",
    padding: Spacing.xxlarge,
    backgroundColor: UIColors.white,
    backfaceVisibility: "hidden",
    outline: "none",
  },
});

type FullscreenProps = ComponentPropsWithoutRef<"div"> & {
  innerRef?: Ref<HTMLDivElement>;
  /** The screen's name for the page display; the sheet makes no use of it. */
  screenName?: string;
};

/** A white sheet over the whole window that scrolls by itself. */
export const Fullscreen = ({
  innerRef,
  screenName: _screenName,
  className,
  children,
  ...props
}: FullscreenProps) =>
  createPortal(
    <div
      tabIndex={-1}
      {...withOwnClicks}
      {...props}
      ref={innerRef}
      className={cx(kitStyleSheet.css(sheet), className)}
    >
      <FocusKeeper />
      {children}
    </div>,
    getDialogElement(),
  );
