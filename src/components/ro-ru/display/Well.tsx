/*
 * Draws a padded, bordered div and passes other div props through; `className` is barred by the
 * type, since the panel's own class is set last.
 */
import type { ComponentPropsWithRef } from "react";
import { BorderRadius, Borders, Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

const styles = kitStyleSheet.create({
  well: { border: Borders.regular, borderRadius: BorderRadius.medium, padding: Spacing.large },
});

/** A bordered panel; `WellDivider` parts its groups. */
export const Well = (props: Omit<ComponentPropsWithRef<"div">, "className">) => (
  <div {...props} className={kitStyleSheet.css(styles.well)} />
);
