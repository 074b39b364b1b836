/*
 * Draws a div for what stands after an input's text, built like Prefix from the shared affix
 * styles, and hands the remaining div props on to the element.
 */
import { cx } from "@emotion/css";
import type { ComponentPropsWithRef } from "react";
import { Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { affixStyles } from "./affixStyles";

interface SuffixProps extends ComponentPropsWithRef<"div"> {
  disabled?: boolean;
}

/**
 * Prefix's margins the other way round: xxsmall faces the text, small the outer edge.
 */
const place = { marginLeft: Spacing.xxsmall, marginRight: Spacing.small };

/** The box after an input's text. */
export const Suffix = ({ className, disabled, ...props }: SuffixProps) => {
  const own = kitStyleSheet.css(affixStyles.box, place, disabled && affixStyles.disabled);
  return <div {...props} className={cx(own, className)} />;
};
