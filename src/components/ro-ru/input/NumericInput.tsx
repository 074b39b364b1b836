import {
  type ChangeEvent,
  type ComponentProps,
  type ComponentType,
  type FocusEvent,
  useId,
} from "react";
import { FormGroupError } from "@/components/ro-ru/form/FormGroupError";
import { useRemark } from "@/components/ro-ru/form/useFormGroupContext";
import { useForwardedRef } from "@/hooks/useForwardedRef";
import { getTypingHandlers } from "./getTypingHandlers";
import { Input } from "./Input";
import { areCharactersAllowed, countAllowedDecimals, type NumberKind } from "./numberRules";
import { useInsertionCheck } from "./useInsertionCheck";
import { useRefusal } from "./useRefusal";

type InputProps = ComponentProps<typeof Input>;

export interface NumericInputProps
  extends Omit<InputProps, "controlled" | "max" | "min" | "onChange" | "step" | "type"> {
  type?: NumberKind;
  /** Gets the event alone; its target holds the new text. */
  onChange?: (event: ChangeEvent<HTMLInputElement>) => void;
  /** Bounds of pasted values. A minus can't be typed when neither is negative. */
  min?: number;
  max?: number;
  /** Keeps out what would exceed `max`, also while it is typed. */
  hasFirmMax?: boolean;
  /** The most decimals of a "float". */
  maxPrecision?: number | string;
  /** What the arrow keys add and take away. */
  step?: number;
  /** What draws the field, such as the input without a border. */
  render?: ComponentType<InputProps>;
}

/** An input for amounts, which takes only what reads as a number of its kind. */
export const NumericInput = ({
  hasFirmMax,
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
  const decimals = countAllowedDecimals(type, maxPrecision);
  const rules = { decimals, hasFirmMax, max, min, type };
  const input = useForwardedRef(ref);
  const refusal = useRefusal(input, rules, props.value);
  useInsertionCheck(input, rules, refusal);
  const ownId = useId();
  const rowId = useRemark(refusal.message);

  // Not when it is left: the form would move, and the press on a button below it miss.
  const enter = (event: FocusEvent<HTMLInputElement>) => {
    refusal.enter();
    onFocus?.(event);
  };
  const change = (event: ChangeEvent<HTMLInputElement>) => {
    const { nativeEvent, target } = event;
    // Some phones' keyboards don't let anybody keep a character out beforehand.
    const typed = "data" in nativeEvent ? String(nativeEvent.data ?? "") : "";
    if (!areCharactersAllowed(typed, rules)) {
      const end = target.selectionEnd ?? target.value.length;
      const start = Math.max(end - typed.length, 0);
      // Written as a whole: the screen library would take the rest for a change once the field is left.
      target.value = target.value.slice(0, start) + target.value.slice(end);
      target.setSelectionRange(start, start);
      return refusal.refuse(typed);
    }
    refusal.follow(target.value);
    onChange?.(event);
  };
  const leave = (event: FocusEvent<HTMLInputElement>) => {
    refusal.tellDoubt();
    onBlur?.(event);
  };
  const handlers = { onBlur: leave, onKeyDown, onKeyPress };
  const usualKeys = type === "integer" ? "numeric" : "decimal";
  const mark = refusal.message && {
    "aria-describedby": rowId ?? ownId,
    "aria-invalid": true,
    // What draws no border would hand it on to the page.
    ...(Field === Input && { hasError: true }),
  };
  return (
    <>
      <Field
        {...props}
        {...getTypingHandlers(rules, step, refusal.refuse, handlers)}
        {...mark}
        data-doubt={refusal.hasDoubt || undefined}
        ref={input}
        controlled
        inputMode={inputMode ?? (refusal.lacksPoint ? "text" : usualKeys)}
        onChange={change}
        onFocus={enter}
        prefix={prefix}
        type="text"
      />
      {refusal.message && !rowId && (
        <FormGroupError id={ownId} isApart>
          {refusal.message}
        </FormGroupError>
      )}
    </>
  );
};
