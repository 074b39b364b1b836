import type { ComponentPropsWithRef } from "react";
import { Mixins, Spacing } from "@/components/ro-ru/constants";
import { Grid } from "@/components/ro-ru/grid";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { phone } from "@/components/ro-ru/styles/mediaQueries";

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

/** The outer box of a page. It keeps its own look: a class name given to it has no effect. */
export const Container = (props: ComponentPropsWithRef<"div">) => (
  <Grid {...props} className={kitStyleSheet.css(container)} />
);
