import type { ReactNode } from "react";
import { BaseElement } from "@/components/ra-di";
import { UIColors } from "@/components/ro-ru/colors";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { HelpTip } from "@/components/ro-ru/help-tip";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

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
  if (typeof label !== "string") return <BaseElement className={className}>{label}</BaseElement>;
  return (
    <BaseElement as="label" className={className} htmlFor={inputId}>
      {label}
    </BaseElement>
  );
};

export const FormGroupHeader = ({ label, inputId, optional, tip }: FormGroupHeaderProps) => (
  <div className={kitStyleSheet.css(styles.header)}>
    {label && <Label label={label} inputId={inputId} />}
    {optional && <span className={kitStyleSheet.css(styles.optional)}>Optional</span>}
    {tip && <HelpTip message={tip} />}
  </div>
);
