import type { ReactNode } from "react";
import { UIColors } from "@/components/ro-ru/colors";
import { Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

const styles = kitStyleSheet.create({
  error: { color: UIColors.red, fontSize: Typography.sizes.mn },
  apart: { flexBasis: "100%", order: 1 },
});

interface FormGroupErrorProps {
  children: ReactNode;
  id?: string;
  /** Stands below a line of controls, not among them. */
  isApart?: boolean;
}

/** What is wrong with a row, under its control. */
export const FormGroupError = ({ children, id, isApart }: FormGroupErrorProps) => (
  <div className={kitStyleSheet.css(styles.error, isApart && styles.apart)} id={id} role="alert">
    {children}
  </div>
);
