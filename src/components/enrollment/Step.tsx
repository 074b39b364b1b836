/*
 * Frames one part of an enrolment form with its number, a heading and the content. Nothing counts
 * the steps here, so the caller must renumber the later ones when it inserts one.
 */
import type { ReactNode } from "react";
import { Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { enrollmentStyles } from "./enrollmentStyles";

interface StepProps {
  children: ReactNode;
  number: number;
  title: string;
}

/**
 * The children are items of this column too, so the gap also separates them from each other.
 */
const styles = kitStyleSheet.create({
  step: { display: "flex", flexDirection: "column", gap: Spacing.small },
});

/** One step on the way to an enrolment. */
export const Step = ({ children, number, title }: StepProps) => {
  const { css } = kitStyleSheet;
  return (
    <section className={css(styles.step)}>
      <span className={css(enrollmentStyles.steps)}>Step {number}</span>
      <h2 className={css(enrollmentStyles.heading)}>{title}</h2>
      {children}
    </section>
  );
};
