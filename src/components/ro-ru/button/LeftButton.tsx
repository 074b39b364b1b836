/*
 * A Button that keeps a small distance from its right-hand neighbour. The caller's class is joined
 * after the margin's, and the other props pass through.
 */
import { cx } from "@emotion/css";
import { Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { Button, type ButtonProps } from "./Button";

const styles = kitStyleSheet.create({ left: { marginRight: Spacing.small } });

/** A button with another one to its right. */
export const LeftButton = ({ className, ...props }: ButtonProps) => (
  <Button {...props} className={cx(kitStyleSheet.css(styles.left), className)} />
);
