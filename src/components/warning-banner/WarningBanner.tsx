/*
 * Shows a message in a red-bordered panel; the message may hold elements, such as the retry link.
 */
import type { ReactNode } from "react";
import { UIColors } from "@/components/ro-ru/colors";
import { BorderRadius, Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

/**
 * Long words without a break, such as addresses in an error, wrap inside the panel and don't widen
 * it.
 */
const styles = kitStyleSheet.create({
  panel: {
    backgroundColor: "#fdf3f1",
    border: `1px solid ${UIColors.red}`,
    borderRadius: BorderRadius.medium,
    fontSize: Typography.sizes.rg,
    lineHeight: 1.3,
    overflowWrap: "anywhere",
    padding: Spacing.regular,
  },
});

/** Says above a form what went wrong. */
export const WarningBanner = ({ message }: { message: ReactNode }) => (
  <div className={kitStyleSheet.css(styles.panel)}>{message}</div>
);
