/*
 * Shows a titled card whose body can be folded. Whether it is open is the parent's state: `more`
 * comes in, and a click on the heading asks for a change through `onToggle`. Without children
 * there is nothing to fold, and the heading is plain text.
 */
import type { ReactNode } from "react";
import { UIColors } from "@/components/ro-ru/colors";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { Card } from "@/components/ro-ru/display";
import { Icon } from "@/components/ro-ru/icon";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { narrow } from "@/components/ro-ru/styles/mediaQueries";
import { plainButton } from "../plainButton";

interface InfoCardProps {
  title: string;
  description?: string;
  /** Whether what stands below the heading is shown. */
  more?: boolean;
  onToggle?: () => void;
  children?: ReactNode;
}

/**
 * `pointerEvents` lets the card take clicks even where an element around it has turned them off.
 * `overflowY` makes long content scroll inside the card once its height is limited.
 */
const styles = kitStyleSheet.create({
  card: {
    minHeight: 0,
    overflowY: "auto",
    pointerEvents: "auto",
    width: 268,
    // The land stays in sight.
    [narrow]: { maxHeight: "35vh" },
  },
  heading: { fontSize: Typography.sizes.lg, margin: 0 },
  toggle: {
    ...plainButton,
    alignItems: "center",
    display: "flex",
    justifyContent: "space-between",
    width: "100%",
  },
  description: {
    color: UIColors.quiet,
    display: "block",
    fontSize: Typography.sizes.mn,
    fontWeight: Typography.weights.regular,
  },
  arrow: { color: UIColors.quiet, flex: "none", width: "1.5rem" },
});

/** What is known of the layer on the map, under a heading that folds it away. */
export const InfoCard = ({ title, description, more, onToggle, children }: InfoCardProps) => {
  const { css } = kitStyleSheet;
  // This is built from spans because it may stand inside a button, where block elements such as
  // div are not valid HTML. The description gets its own line through `display: block`.
  const heading = (
    <span>
      {title}
      {description && <span className={css(styles.description)}>{description}</span>}
    </span>
  );
  // A falsy child, such as the result of `data && ...` without data, also gives the plain heading.
  return (
    <Card className={css(styles.card)} styles={{ padding: Spacing.regular }}>
      <h4 className={css(styles.heading)}>
        {children ? (
          <button
            id="info-card-toggle"
            type="button"
            aria-expanded={more}
            className={css(styles.toggle)}
            onClick={onToggle}
          >
            {heading}
            <Icon className={css(styles.arrow)} icon={more ? "chevronUp" : "chevronDown"} />
          </button>
        ) : (
          heading
        )}
      </h4>
      {more && children}
    </Card>
  );
};
