import type { ReactNode } from "react";
import { Borders, Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

const { heading } = kitStyleSheet.create({
  heading: {
    borderBottom: Borders.regular,
    // Above all columns of a form.
    gridColumn: "1 / -1",
    marginBottom: Spacing.regular,
    paddingBottom: Spacing.xsmall,
    // Between the rows of a form.
    "form > &:not(:first-child)": { marginTop: Spacing.regular },
  },
});

export const SectionHeading = ({ children }: { children: ReactNode }) => (
  <h2 className={kitStyleSheet.css(heading)}>{children}</h2>
);
