/*
 * Wraps content in a section with an optional header, which holds a title and a link beside it.
 * Sections that stand next to each other space and part themselves through their styles.
 */
import type { ReactNode } from "react";
import { Button } from "@/components/ro-ru/button";
import { Borders, Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

interface DetailsWidgetProps {
  /**
   * The whole header hangs on it: without a title the link is not shown either.
   */
  title?: ReactNode;
  /** The text of the link to all that the widget shows a part of. */
  more?: string;
  /**
   * Has an effect only together with `title` and `more`.
   */
  moreUrl?: string;
  children: ReactNode;
}

/**
 * The selectors count all siblings in the parent, not just widgets. Another element after the last
 * widget gives that one a line below, and one before the first brings back its space above.
 */
const styles = kitStyleSheet.create({
  widget: {
    paddingBottom: Spacing.large,
    paddingTop: Spacing.large,
    ":first-child": { paddingTop: 0 },
    ":not(:last-child)": { borderBottom: Borders.regular },
  },
  header: {
    alignItems: "baseline",
    display: "flex",
    flexWrap: "wrap",
    gap: Spacing.small,
    justifyContent: "space-between",
    marginBottom: Spacing.regular,
  },
  title: { fontSize: Typography.sizes.xl, lineHeight: 1.2, margin: 0 },
});

/** One aspect of a field on the field's page. */
export const DetailsWidget = ({ title, more, moreUrl, children }: DetailsWidgetProps) => {
  const { css } = kitStyleSheet;
  return (
    <section className={css(styles.widget)}>
      {title && (
        <div className={css(styles.header)}>
          <h2 className={css(styles.title)}>{title}</h2>
          {more && (
            <Button
              color="primary"
              href={moreUrl}
              icon="chevronRight"
              iconRight
              lightWeight
              link
              size="lg"
            >
              {more}
            </Button>
          )}
        </div>
      )}
      {children}
    </section>
  );
};
