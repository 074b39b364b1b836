/*
 * Puts the theme's outer margin as side padding around its children, into which a `Row` reaches by
 * half a gutter with its negative margins; the caller's class is added to the grid's, not put in
 * its place.
 */
import { cx } from "@emotion/css";
import type { ComponentPropsWithRef } from "react";
import { Variables } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

const { outerMargin } = Variables.gridTheme;

const styles = kitStyleSheet.create({
  grid: {
    boxSizing: "border-box",
    marginLeft: "auto",
    marginRight: "auto",
    paddingLeft: `${outerMargin}rem`,
    paddingRight: `${outerMargin}rem`,
  },
});

/** The fluid box around grid rows. */
export const Grid = ({ className, ...props }: ComponentPropsWithRef<"div">) => (
  <div {...props} className={cx(kitStyleSheet.css(styles.grid), className)} />
);
