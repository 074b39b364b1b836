/*
 * Draws either its children or a centred spinner with a text. `isLoading` is true unless told
 * otherwise, so ReadingView can use it as a plain placeholder without children.
 */
import { cx } from "@emotion/css";
import type { ReactNode } from "react";
import { Mixins, Spacing } from "@/components/ro-ru/constants";
import { Col, Grid, Row } from "@/components/ro-ru/grid";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { largeText } from "@/components/ro-ru/styles/mediaQueries";

/**
 * A percentage height counts only if the parent has a height, so grid, row and column each pass it
 * down. Without that chain the spinner would sit at the top.
 */
const styles = kitStyleSheet.create({
  grid: { height: "inherit" },
  row: { height: "100%" },
  column: { display: "flex", alignItems: "center", justifyContent: "center", height: "100%" },
  label: {
    padding: Spacing.xlarge,
    lineHeight: Spacing.large,
    textAlign: "left",
    [largeText]: { padding: `${Spacing.xlarge} 0` },
  },
  spinner: {
    position: "relative",
    float: "left",
    display: "inline-block",
    boxSizing: "border-box",
    width: Spacing.large,
    height: Spacing.large,
    marginRight: Spacing.small,
  },
});

export type LoadingWrapperProps = {
  children?: ReactNode;
  className?: string;
  isLoading?: boolean;
  loadingText?: string;
  /** The least height of the loading block, in pixels. */
  minHeight?: number;
};

/** A spinner with a text in place of its children while they load. */
export const LoadingWrapper = ({
  children,
  className,
  isLoading = true,
  loadingText = "Loading...",
  minHeight,
}: LoadingWrapperProps) => {
  // The children come back with no element around them, so `className` and `minHeight` have no
  // effect once loading is over.
  if (!isLoading) return children;

  const { css } = kitStyleSheet;
  // Unset or 0 gives null, which adds no style. The same least height goes on grid and column,
  // since a percentage does not resolve against a parent's `minHeight`.
  const height = minHeight ? { minHeight: Mixins.toRem(minHeight) } : null;
  return (
    <Grid className={cx(css(styles.grid, height), className)}>
      <Row center middle className={css(styles.row)}>
        <Col className={css(styles.column, height)}>
          <div role="status" className={css(styles.label)}>
            <div className={cx("loading-spinner-only", css(styles.spinner))} />
            {loadingText}
          </div>
        </Col>
      </Row>
    </Grid>
  );
};
