import type { ReactNode } from "react";
import { Borders, Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { SectionContainer } from "@/components/settings";

const { heading } = kitStyleSheet.create({
  heading: {
    borderBottom: Borders.regular,
    marginBottom: Spacing.regular,
    paddingBottom: Spacing.xsmall,
  },
});

interface SectionProps {
  title: string;
  children: ReactNode;
}

/** A part of a tab under its heading. */
export const Section = ({ children, title }: SectionProps) => (
  <SectionContainer>
    <h2 className={kitStyleSheet.css(heading)}>{title}</h2>
    {children}
  </SectionContainer>
);
