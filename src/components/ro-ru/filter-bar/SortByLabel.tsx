/*
 * Draws a bold `span` that takes what any span does, its ref included.
 */
import { cx } from "@emotion/css";
import type { ComponentPropsWithRef } from "react";
import { Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

/**
 * The caller's `className` is joined after this style, so it adds to the look instead of replacing
 * it.
 */
const { label } = kitStyleSheet.create({
  label: {
    marginRight: 0,
    fontSize: Typography.sizes.rg,
    fontWeight: Typography.weights.bold,
  },
});

/** The words before a sort menu. */
export const SortByLabel = ({ className, ...props }: ComponentPropsWithRef<"span">) => (
  <span {...props} className={cx(kitStyleSheet.css(label), className)} />
);
