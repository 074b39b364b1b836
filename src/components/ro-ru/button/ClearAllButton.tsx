/*
 * A preset of Button for emptying a set of filters or choices: hollow, in the danger colour, with
 * a fixed icon and label. The caller supplies just the click handler and an extra class, which is
 * joined after the preset's own.
 */
import { cx } from "@emotion/css";
import { UIColors } from "@/components/ro-ru/colors";
import { Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { Button, type ButtonProps } from "./Button";

/**
 * Reaches the button's first child and not the text beside it, so the icon can have its own red
 * and gap.
 */
const styles = kitStyleSheet.create({
  clear: {
    border: "none",
    "> :first-child": { color: UIColors.red, marginRight: Spacing.xxxsmall },
  },
});

/** Clears all filters or choices. */
export const ClearAllButton = ({
  className,
  onClick,
}: Pick<ButtonProps, "className" | "onClick">) => (
  <Button
    className={cx(kitStyleSheet.css(styles.clear), className)}
    color="danger"
    hollow
    icon="circleClose"
    lightWeight
    onClick={onClick}
  >
    Clear all
  </Button>
);
