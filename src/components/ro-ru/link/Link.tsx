/*
 * Draws an anchor whose click goes through useLinkClick, and which can be reached and clicked by
 * key even without an address.
 */
import { cx } from "@emotion/css";
import type { AnchorHTMLAttributes, Ref } from "react";
import { clickOnEnter } from "@/components/ro-ru/clickable";
import { ColorPalette } from "@/components/ro-ru/colors";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { type LinkClickOptions, useLinkClick } from "./useLinkClick";

export interface LinkProps
  extends Omit<AnchorHTMLAttributes<HTMLAnchorElement>, keyof LinkClickOptions>,
    LinkClickOptions<HTMLAnchorElement> {
  ref?: Ref<HTMLAnchorElement>;
}

const styles = kitStyleSheet.create({ link: { color: ColorPalette.blue, cursor: "pointer" } });

/** Without an address the browser neither focuses an anchor nor clicks it by key. */
const keyboardAccess = { role: "link", tabIndex: 0, onKeyDown: clickOnEnter };

/** The kit's anchor. */
export const Link = ({
  className,
  href,
  onClick,
  replace,
  route,
  target,
  trigger,
  ...rest
}: LinkProps) => {
  const click = useLinkClick({ href, onClick, replace, route, target, trigger });
  const access = href ? undefined : keyboardAccess;
  const classes = cx(kitStyleSheet.css(styles.link), className);
  // The order of the spreads matters: a caller's role, tabIndex or onKeyDown replaces the keyboard
  // defaults, but nothing in rest replaces the click handler. That one calls the caller's onClick
  // itself, except when it opens the phone's browser.
  return <a {...access} {...rest} {...click} className={classes} href={href} target={target} />;
};
