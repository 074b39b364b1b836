import type { ReactNode } from "react";
import { SectionContainer } from "@/components/settings";
import { SectionHeading } from "./SectionHeading";

interface SectionProps {
  title: string;
  children: ReactNode;
}

/** A part of a tab under its heading. */
export const Section = ({ children, title }: SectionProps) => (
  <SectionContainer>
    <SectionHeading>{title}</SectionHeading>
    {children}
  </SectionContainer>
);
