import type { ReactNode } from "react";
import { UIColors } from "@/components/ro-ru/colors";
import { Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

const styles = kitStyleSheet.create({
  error: { color: UIColors.red, fontSize: Typography.sizes.mn },
});

interface FormGroupErrorProps {
  children: ReactNode;
  id?: string;
}

/** What is wrong with a row, under its control. */
export const FormGroupError = ({ children, id }: FormGroupErrorProps) => (
  <div className={kitStyleSheet.css(styles.error)} id={id} role="alert">
    {children}
  </div>
);
