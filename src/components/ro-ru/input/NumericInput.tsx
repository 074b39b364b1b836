import type { ChangeEvent, ComponentProps, ComponentType, FocusEvent } from "react";
import { FormGroupError } from "@/components/ro-ru/form/FormGroupError";
import { useForwardedRef } from "@/hooks/useForwardedRef";
import { getTypingHandlers } from "./getTypingHandlers";
import { Input } from "./Input";
import { countAllowedDecimals, type NumberKind } from "./numberRules";
import { useInsertionCheck } from "./useInsertionCheck";
import { useRefusedPoint } from "./useRefusedPoint";

type InputProps = ComponentProps<typeof Input>;

export interface NumericInputProps
  extends Omit<InputProps, "controlled" | "max" | "min" | "onChange" | "step" | "type"> {
  type?: NumberKind;
  /** Gets the event alone; its target holds the new text. */
  onChange?: (event: ChangeEvent<HTMLInputElement>) => void;
  /** Bounds of pasted values. A minus can't be typed when neither is negative. */
  min?: number;
  max?: number;
  /** The most decimals of a "float". */
  maxPrecision?: number | string;
  /** What the arrow keys add and take away. */
  step?: number;
  /** What draws the field, such as the input without a border. */
  render?: ComponentType<InputProps>;
}

/** An input for amounts, which takes only what reads as a number of its kind. */
export const NumericInput = ({
  inputMode,
  max = Number.MAX_SAFE_INTEGER,
  maxPrecision,
  min = Number.MIN_SAFE_INTEGER,
  onBlur,
  onChange,
  onFocus,
  onKeyDown,
  onKeyPress,
  ref,
  render: Field = Input,
  step = 0,
  type = "float",
  prefix = type === "currency" ? "$" : undefined,
  ...props
}: NumericInputProps) => {
  const rules = { type, decimals: countAllowedDecimals(type, maxPrecision), min, max };
  const input = useForwardedRef(ref);
  const point = useRefusedPoint(input);
  useInsertionCheck(input, rules, point);

  // Not when it is left: the form would move, and the press on a button below it miss.
  const enter = (event: FocusEvent<HTMLInputElement>) => {
    point.forget();
    onFocus?.(event);
  };
  const change = (event: ChangeEvent<HTMLInputElement>) => {
    point.forget();
    onChange?.(event);
  };
  const handlers = { onBlur, onKeyDown, onKeyPress };
  return (
    <>
      <Field
        {...props}
        {...getTypingHandlers(rules, step, point.refuse, handlers)}
        ref={input}
        controlled
        inputMode={inputMode ?? (type === "integer" ? "numeric" : "decimal")}
        onChange={change}
        onFocus={enter}
        prefix={prefix}
        type="text"
      />
      {point.isRefused && <FormGroupError>Whole numbers only</FormGroupError>}
    </>
  );
};
