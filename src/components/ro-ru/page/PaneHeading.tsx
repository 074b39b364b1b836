/*
 * Draws a pane's heading as a row: the title, an optional subtitle, and a line that fills the
 * width left over. Clicks are heard on the text alone, not on the line, and are passed on to the
 * owner, which holds the state.
 */
import type { MouseEvent, ReactNode } from "react";
import { isOwnClick } from "@/components/ro-ru/clickable";
import { Borders, Mixins, Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

/**
 * `minWidth: 0` lets these flex items become narrower than their text; without it a long title
 * could push its neighbours out of the bar. The `title` rule, with its greatest width, is given to
 * plain strings only, so a control or other element used as a title keeps its own size.
 */
const styles = kitStyleSheet.create({
  heading: {
    display: "flex",
    flexGrow: 1,
    alignItems: "center",
    minWidth: 0,
    margin: 0,
    fontSize: Typography.sizes.lg,
    fontWeight: Typography.weights.medium,
    ":hover": { cursor: "pointer" },
  },
  text: {
    display: "flex",
    alignItems: "center",
    margin: `0 ${Spacing.regular}`,
    lineHeight: 1.56,
    minWidth: 0,
    whiteSpace: "nowrap",
    "@media print": { marginLeft: 0 },
  },
  title: { ...Mixins.cutOff, maxWidth: Mixins.toRem(200) },
  subtitle: {
    marginLeft: Spacing.regular,
    color: Typography.colors.secondary,
    fontSize: Typography.sizes.rg,
    fontWeight: Typography.weights.regular,
    "@media (max-width: 47.9375em)": { display: "none" },
  },
  rule: {
    flexGrow: 1,
    boxSizing: "border-box",
    height: 1,
    borderBottom: Borders.regular,
  },
});

type PaneHeadingProps = { title: ReactNode; subtitle?: ReactNode; onToggle: () => void };

/** The title of a pane, which toggles it as the chevron does, and the rule after it. */
export const PaneHeading = ({ title, subtitle, onToggle }: PaneHeadingProps) => {
  const { css } = kitStyleSheet;
  const toggleByTitle = (event: MouseEvent) => {
    // A click on a control inside the title, such as a text field, must not collapse the pane as
    // well.
    if (isOwnClick(event)) onToggle();
  };

  return (
    <h2 className={css(styles.heading)}>
      {/* biome-ignore lint/a11y: a larger target for the mouse; keys have the chevron */}
      <span className={css(styles.text)} onClick={toggleByTitle}>
        <span className={css(typeof title === "string" && styles.title)}>{title}</span>
        {subtitle && <span className={css(styles.subtitle)}>{subtitle}</span>}
      </span>
      <span className={css(styles.rule)} />
    </h2>
  );
};
