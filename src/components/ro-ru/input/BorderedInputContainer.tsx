import { cx } from "@emotion/css";
import type { CSSProperties, ReactNode } from "react";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { borderStyles } from "./borderStyles";

/** How the box around an input looks. */
export interface BorderProps {
  className?: string;
  disabled?: boolean;
  display?: "block";
  hasError?: boolean | null;
  size?: "large";
  style?: CSSProperties;
}

interface BorderedInputContainerProps extends BorderProps {
  children: ReactNode;
}

export const BorderedInputContainer = ({
  children,
  className,
  disabled,
  display,
  hasError,
  size,
  style,
}: BorderedInputContainerProps) => {
  const box = kitStyleSheet.css(
    borderStyles.box,
    display === "block" && borderStyles.block,
    disabled && borderStyles.disabled,
    hasError && borderStyles.error,
    size === "large" && borderStyles.large,
    style && { ...style },
  );
  return <div className={cx("gzui-input-compat", className, box)}>{children}</div>;
};
