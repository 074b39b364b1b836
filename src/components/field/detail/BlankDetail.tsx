/*
 * Draws a dashed box around the content it is given, as a button if there is an `onClick` or
 * `href`, otherwise as a plain div. Both share one style, to which the button adds its own. Other
 * HTML attributes, such as a role, pass through to the element.
 */
import type { HTMLAttributes, MouseEvent } from "react";
import { GreyColors, UIColors } from "@/components/ro-ru/colors";
import { BorderRadius, Borders, Mixins, Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { History } from "@/lib/history";

interface BlankDetailProps extends Omit<HTMLAttributes<HTMLElement>, "className" | "onClick"> {
  /** Is opened by a click, unless there is an `onClick`. */
  href?: string;
  onClick?: (event: MouseEvent) => void;
}

const styles = kitStyleSheet.create({
  slate: {
    alignItems: "center",
    background: "none",
    border: Borders.dashed,
    borderRadius: BorderRadius.medium,
    boxSizing: "border-box",
    color: UIColors.quiet,
    display: "flex",
    flexDirection: "column",
    font: "inherit",
    gap: Spacing.xsmall,
    justifyContent: "center",
    padding: Spacing.large,
    textAlign: "center",
    width: "100%",
    "> p": { margin: 0 },
  },
  button: {
    ...Mixins.uiControl,
    ":hover": { backgroundColor: GreyColors.smoke98 },
    // What the click does.
    "> span:last-child": { color: UIColors.primary },
  },
});

/** Stands where nothing is recorded yet. A click may lead to the first record. */
export const BlankDetail = ({ href, onClick, ...content }: BlankDetailProps) => {
  const { css } = kitStyleSheet;
  // A div takes no focus, and may hold a button of its own, which HTML forbids inside another
  // button.
  if (!href && !onClick) return <div {...content} className={css(styles.slate)} />;

  // With both given, `onClick` alone decides and `href` is not followed. An `href` of "#" still
  // makes a button, but its click goes nowhere.
  const open = (event: MouseEvent) => {
    if (onClick) onClick(event);
    else if (href && href !== "#") History.navigate(href, { trigger: true });
  };
  return (
    <button
      {...content}
      type="button"
      className={css(styles.slate, styles.button)}
      onClick={open}
    />
  );
};
