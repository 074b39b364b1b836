import { cx } from "@emotion/css";
import type { ComponentPropsWithRef, ElementType } from "react";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

type StackProps = ComponentPropsWithRef<"div"> & {
  as?: ElementType;
  /** The gap between neighbours, any length. */
  space?: string;
};

/** A column of items with even gaps, in place of the items' own margins. */
export const Stack = ({ as: Element = "div", space = "1rem", className, ...props }: StackProps) => {
  // The doubled selector wins over the items' own classes.
  const layout = kitStyleSheet.css({
    display: "block",
    "&& > *": { margin: 0 },
    "&& > * + *": { marginTop: space },
  });
  return <Element {...props} className={cx(layout, className)} />;
};
