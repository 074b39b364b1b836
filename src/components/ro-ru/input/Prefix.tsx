/*
 * Draws a div for what stands before an input's text: shared affix styles plus its own side
 * margins, with the remaining div props, ref included, handed on to the element.
 */
import { cx } from "@emotion/css";
import type { ComponentPropsWithRef } from "react";
import { Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { affixStyles } from "./affixStyles";

interface PrefixProps extends ComponentPropsWithRef<"div"> {
  disabled?: boolean;
}

const place = { marginLeft: Spacing.small, marginRight: Spacing.xxsmall };

/** The box before an input's text. */
export const Prefix = ({ className, disabled, ...props }: PrefixProps) => {
  const own = kitStyleSheet.css(affixStyles.box, place, disabled && affixStyles.disabled);
  // The caller's className is joined to the box's own classes and doesn't replace them.
  return <div {...props} className={cx(own, className)} />;
};
