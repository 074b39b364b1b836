import type { CSSProperties, MouseEventHandler } from "react";
import { screenStyles } from "@/components/ro-ru/page/screenStyles";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

export type ScreenProps = {
  onClick: MouseEventHandler<HTMLDivElement>;
  style: CSSProperties;
};

/** Covers the window behind an open menu, so that a click beside the menu closes it. */
export const Screen = ({ onClick, style }: ScreenProps) => (
  <div
    aria-hidden="true"
    className={kitStyleSheet.css(screenStyles.screen)}
    onClick={onClick}
    style={style}
  />
);
