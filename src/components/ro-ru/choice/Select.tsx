import { cx } from "@emotion/css";
import type { ChangeEvent, ComponentPropsWithRef } from "react";
import { useFormGroupContext } from "@/components/ro-ru/form/useFormGroupContext";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { getSelectSize, type SelectSize, selectStyles } from "./selectStyles";

export interface SelectOption {
  label: string;
  value: string | number;
  disabled?: boolean;
  id?: string;
}

interface SelectLook {
  /** The select is as wide as its place. */
  block?: boolean;
  color?: "primary";
  disabled?: boolean;
  displayType?: "text";
  /** Unless given, the row of the form says so. */
  hasError?: boolean;
  legacy?: boolean;
  /** Leaves out border and background. */
  minimal?: boolean;
  size?: SelectSize;
}

export interface SelectProps
  extends SelectLook,
    Omit<ComponentPropsWithRef<"select">, keyof SelectLook | "onChange"> {
  onChange?: (event: ChangeEvent<HTMLSelectElement>, change: Record<string, string>) => void;
  options?: readonly SelectOption[];
  /** An entry above the others. When chosen it reports its own text. */
  placeholder?: string;
}

/** The browser's own drop-down list in the kit's look. */
export const Select = ({
  block = false,
  className,
  color,
  disabled = false,
  displayType,
  hasError,
  legacy = false,
  minimal = false,
  onChange,
  options = [],
  placeholder,
  size,
  style,
  ...attributes
}: SelectProps) => {
  const { css } = kitStyleSheet;
  const row = useFormGroupContext();
  // Without a frame of its own it stands in that of another control.
  const isWrong = hasError ?? (row.hasError && !minimal);
  const override = style && { ...style };
  const wrapper = css(
    selectStyles.wrapper,
    legacy && selectStyles.legacyWrapper,
    block && selectStyles.blockWrapper,
    override,
  );
  const select = css(
    selectStyles.select,
    !(legacy || minimal) && selectStyles.controlHeight,
    getSelectSize(size),
    color === "primary" && selectStyles.primary,
    minimal && selectStyles.minimal,
    block && selectStyles.block,
    isWrong && selectStyles.error,
    disabled && selectStyles.disabled,
    override,
  );

  return (
    <span
      className={cx(
        legacy && "select-wrapper",
        className,
        displayType === "text" && "select-text",
        color === "primary" && "select-blue",
        wrapper,
      )}
    >
      <select
        aria-describedby={isWrong ? row.errorId : undefined}
        aria-invalid={isWrong || undefined}
        {...attributes}
        className={select}
        disabled={disabled}
        onChange={(event) => onChange?.(event, { [event.target.name]: event.target.value })}
      >
        {placeholder && <option>{placeholder}</option>}
        {options.map(({ disabled, id, label, value }) => (
          <option key={value} disabled={disabled} id={id} value={value}>
            {label}
          </option>
        ))}
      </select>
      {!disabled && <span className={css(selectStyles.caret)} />}
    </span>
  );
};
