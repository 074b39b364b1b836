/*
 * Wraps an input component in a bordered container and shares out the props: border props go to
 * the container, the rest to the input, and disabled to both.
 */
import type { ComponentType } from "react";
import { useFormGroupContext } from "@/components/ro-ru/form/useFormGroupContext";
import { BorderedInputContainer, type BorderProps } from "./BorderedInputContainer";

interface Wrapped {
  disabled?: boolean;
  "aria-describedby"?: string;
  "aria-invalid"?: boolean;
}

/** Draws an input inside a bordered box, which shows focus, error and disabled state. */
export const withBorder = <Props extends object>(Component: ComponentType<Props & Wrapped>) => {
  const Bordered = ({
    className,
    disabled,
    display,
    hasError,
    size,
    style,
    ...rest
  }: Omit<Props, keyof BorderProps> & BorderProps) => {
    const row = useFormGroupContext();
    // An explicit false wins over a form group in error; only a missing hasError falls back to the
    // group.
    const isWrong = hasError ?? row.hasError;
    const box = { className, disabled, display, hasError: isWrong, size, style };
    return (
      <BorderedInputContainer {...box}>
        <Component
          aria-describedby={isWrong ? row.errorId : undefined}
          aria-invalid={isWrong || undefined}
          {...(rest as Props)}
          disabled={disabled}
        />
      </BorderedInputContainer>
    );
  };
  // Each call makes a new component type, so calling this during a render would remount the input.
  return Bordered;
};
