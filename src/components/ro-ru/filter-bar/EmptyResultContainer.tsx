/*
 * Keeps the text of an empty list in a narrow centred column, as RefineFilters needs it.
 */
import type { ReactNode } from "react";
import { Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

/**
 * The automatic side margins centre the block where there is more room than 35rem.
 */
const { container } = kitStyleSheet.create({
  container: {
    maxWidth: "35rem",
    margin: "0 auto",
    paddingTop: Spacing.xxlarge,
    lineHeight: 1.5,
    textAlign: "center",
  },
});

/** The centred message of a list that shows nothing. */
export const EmptyResultContainer = ({ children }: { children?: ReactNode }) => (
  <div className={kitStyleSheet.css(container)}>{children}</div>
);
