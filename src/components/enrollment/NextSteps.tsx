/*
 * Tells the user what follows an enrolment, with a fixed heading, an introduction and a numbered
 * list whose items the caller supplies.
 */
import type { ReactNode } from "react";
import { Spacing } from "@/components/ro-ru/constants";
import { Stack } from "@/components/ro-ru/page";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { enrollmentStyles } from "./enrollmentStyles";

interface NextStepsProps {
  /** An `li` for each thing that happens. */
  children: ReactNode;
  intro: string;
}

/**
 * The caller makes the items, so the nested `& li` rule styles them from the list, and they need
 * no class of their own.
 */
const styles = kitStyleSheet.create({
  list: {
    listStyle: "decimal",
    paddingLeft: Spacing.large,
    "& li": { lineHeight: 1.5, marginBottom: Spacing.xsmall, paddingLeft: Spacing.xxsmall },
  },
});

/** What becomes of an enrolment. */
export const NextSteps = ({ children, intro }: NextStepsProps) => {
  const { css } = kitStyleSheet;
  return (
    <Stack as="section" space={Spacing.small}>
      <h2 className={css(enrollmentStyles.heading)}>What to expect next</h2>
      <p className={css(enrollmentStyles.copy)}>{intro}</p>
      <ol className={css(styles.list)}>{children}</ol>
    </Stack>
  );
};
