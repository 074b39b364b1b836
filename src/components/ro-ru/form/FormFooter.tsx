/*
 * Sets a form's buttons in a line at the right, below a border. Children that aren't elements,
 * such as the `false` of a condition, are dropped.
 */
import { Children, cloneElement, isValidElement, type ReactNode } from "react";
import { Borders, Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

/**
 * The space between buttons is a margin on the items, so a child must put the `className` it is
 * given on its outer element.
 */
const styles = kitStyleSheet.create({
  footer: {
    alignItems: "center",
    borderTop: Borders.regular,
    display: "flex",
    justifyContent: "flex-end",
    marginTop: Spacing.large,
    padding: `${Spacing.large} 0`,
    width: "100%",
  },
  item: { marginRight: Spacing.xsmall, ":last-child": { marginRight: 0 } },
});

/** A form's buttons in a row at its end. */
export const FormFooter = ({ children }: { children: ReactNode }) => (
  <div className={kitStyleSheet.css(styles.footer)}>
    {Children.map(
      children,
      (child) =>
        isValidElement<{ className?: string }>(child) &&
        cloneElement(child, { className: kitStyleSheet.css(styles.item) }),
    )}
  </div>
);
