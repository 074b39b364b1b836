import type { ReactNode } from "react";

interface SectionProps {
  title?: string;
  children: ReactNode;
}

/** A block of the page, with a rule under it. */
export const Section = ({ children, title }: SectionProps) => (
  <section style={{ marginBottom: 30 }}>
    {title && <h3>{title}</h3>}
    {children}
    <hr />
  </section>
);
