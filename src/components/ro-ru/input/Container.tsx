import { cx } from "@emotion/css";
import type { ComponentPropsWithRef } from "react";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

const styles = kitStyleSheet.create({
  container: {
    alignItems: "center",
    display: "flex",
    maxHeight: "2.5rem",
    overflow: "hidden",
    width: "100%",
  },
});

/** The row of an input and what stands before and after it. */
export const Container = ({ className, ...props }: ComponentPropsWithRef<"div">) => (
  <div {...props} className={cx(kitStyleSheet.css(styles.container), className)} />
);
