import type { ComponentPropsWithRef } from "react";
import { Mixins, Spacing } from "@/components/ro-ru/constants";
import { Grid } from "@/components/ro-ru/grid";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { phone } from "@/components/ro-ru/styles/mediaQueries";
import { keepFocusNear } from "@/lib/dialog";

const { container } = kitStyleSheet.create({
  container: {
    boxSizing: "border-box",
    maxWidth: Mixins.toRem(1400),
    minHeight: "100%",
    marginLeft: Spacing.xsmall,
    marginRight: Spacing.xsmall,
    padding: `${Spacing.medium} ${Spacing.regular}`,
    [phone]: {
      paddingTop: Spacing.small,
      paddingLeft: Spacing.xsmall,
      paddingRight: Spacing.small,
    },
  },
});

const keepFocus = (page: HTMLElement | null) => (page ? keepFocusNear(page) : undefined);

/**
 * The outer box of a page. It keeps its own look: a class name given to it has no effect. The focus
 * stays near when a control on the page goes, such as the menu of a deleted row.
 */
export const Container = (props: ComponentPropsWithRef<"div">) => (
  <Grid ref={keepFocus} {...props} className={kitStyleSheet.css(container)} />
);
