/*
 * Gives Button a fully rounded shape with its icon on the right. The fixed props follow the
 * spread, so a caller's className, color, iconClassName or iconRight is overridden.
 */
import { BorderRadius, Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { Button, type ButtonProps } from "./Button";

const styles = kitStyleSheet.create({
  pill: { borderRadius: BorderRadius.xxxlarge },
  icon: { padding: Spacing.xxxsmall },
});

/** The shape that the buttons above a list share. */
export const PillButton = (props: ButtonProps) => (
  <Button
    {...props}
    className={kitStyleSheet.css(styles.pill)}
    color="primary"
    iconClassName={kitStyleSheet.css(styles.icon)}
    iconRight
  />
);
