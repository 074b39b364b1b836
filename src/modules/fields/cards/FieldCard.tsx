import { isEqual } from "lodash-es";
import { memo, useContext } from "react";
import { UIColors } from "@/components/ro-ru/colors";
import { BorderRadius, Borders, Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { useHasBeenInView } from "@/hooks/useHasBeenInView";
import { FieldIndexContext } from "../FieldIndexContext";
import { FieldCardContents } from "./FieldCardContents";
import type { FieldItemProps } from "./FieldItemProps";

const styles = kitStyleSheet.create({
  card: {
    backgroundColor: UIColors.white,
    border: Borders.regular,
    borderRadius: BorderRadius.large,
    boxSizing: "border-box",
    // The browser lays out only the cards near the window.
    containIntrinsicSize: "auto 305px",
    contentVisibility: "auto",
    display: "flex",
    flexDirection: "column",
    fontSize: Typography.sizes.sm,
    minHeight: 339,
    padding: Spacing.regular,
    "@media print": { breakInside: "avoid", contentVisibility: "visible", minHeight: 0 },
  },
});

/** A field with its rain, its forecast and its crops. Of a very long list only the cards near the window are drawn. */
export const FieldCard = memo((props: FieldItemProps) => {
  const strategy = useContext(FieldIndexContext)?.renderStrategy.card;
  const [ref, isDrawn] = useHasBeenInView("10px", strategy === "standard");
  return (
    <article ref={ref} aria-label={props.field.name} className={kitStyleSheet.css(styles.card)}>
      {isDrawn && <FieldCardContents {...props} />}
    </article>
  );
}, isEqual);
