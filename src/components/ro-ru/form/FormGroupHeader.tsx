/*
 * Draws the line over a row's control: its label, the "Optional" marker and the help. `FormGroup`
 * leaves it out when the label is undefined, while an empty label still shows the marker and the
 * help.
 */
import { lazy, type ReactNode, Suspense } from "react";
import { BaseElement } from "@/components/ra-di";
import { UIColors } from "@/components/ro-ru/colors";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { ErrorBoundary } from "@/components/ro-ru/feedback";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

/** Few rows have help, and it brings the code that places tooltips. */
const HelpTip = lazy(async () => {
  // `lazy` wants a default export, so the named one is handed over as such.
  const { HelpTip } = await import("@/components/ro-ru/help-tip");
  return { default: HelpTip };
});

export interface FormGroupHeaderProps {
  label: ReactNode;
  /** The control that a click on a text label focuses. */
  inputId?: string;
  optional?: boolean;
  /** Help behind a question mark. */
  tip?: string;
}

const styles = kitStyleSheet.create({
  header: {
    alignItems: "center",
    display: "flex",
    fontSize: Typography.sizes.rg,
    gap: Spacing.xxsmall,
  },
  label: {
    color: Typography.colors.primary,
    fontWeight: Typography.weights.medium,
    lineHeight: 1.375,
  },
  optional: { color: UIColors.medium, fontSize: "0.92em", fontWeight: Typography.weights.light },
});

const Label = ({ label, inputId }: Pick<FormGroupHeaderProps, "label" | "inputId">) => {
  const className = kitStyleSheet.css(styles.label);
  // A label that isn't text may bring its own `<label>` and a button, as in `ClearAllFormGroup`,
  // and labels must not be nested. `inputId` has no effect on it.
  if (typeof label !== "string") return <BaseElement className={className}>{label}</BaseElement>;
  return (
    <BaseElement as="label" className={className} htmlFor={inputId}>
      {label}
    </BaseElement>
  );
};

/**
 * The boundary stands around `Suspense` because a failed import throws while rendering: the row
 * then goes without help instead of breaking.
 */
export const FormGroupHeader = ({ label, inputId, optional, tip }: FormGroupHeaderProps) => (
  <div className={kitStyleSheet.css(styles.header)}>
    {label && <Label label={label} inputId={inputId} />}
    {optional && <span className={kitStyleSheet.css(styles.optional)}>Optional</span>}
    {tip && (
      <ErrorBoundary fallback={null}>
        <Suspense fallback={null}>
          <HelpTip message={tip} />
        </Suspense>
      </ErrorBoundary>
    )}
  </div>
);
