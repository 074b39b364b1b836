import { cx } from "@emotion/css";
import {
  type ChangeEvent,
  type ComponentPropsWithRef,
  type ReactNode,
  type RefObject,
  useEffect,
  useState,
} from "react";
import { GreyColors, UIColors } from "@/components/ro-ru/colors";
import { Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { useForwardedRef } from "@/hooks/useForwardedRef";
import { Container } from "./Container";
import { Prefix } from "./Prefix";
import { Suffix } from "./Suffix";
import { useTextSelection } from "./useTextSelection";

const cancel = (event: Event) => event.preventDefault();

/** Keeps the wheel from changing a number by accident. */
const useSteadyWheel = (input: RefObject<HTMLInputElement | null>) =>
  useEffect(() => {
    const element = input.current;
    if (element?.type !== "number") return;
    // The screen library's own wheel listeners can't cancel.
    element.addEventListener("wheel", cancel, { passive: false });
    return () => element.removeEventListener("wheel", cancel);
  }, [input]);

export interface BasicInputProps
  extends Omit<ComponentPropsWithRef<"input">, "onChange" | "prefix" | "size" | "value"> {
  /** Always shows `value`; otherwise that is only the text to start with. */
  controlled?: boolean;
  value?: string | number | null;
  onChange?: (event: ChangeEvent<HTMLInputElement>, change: Record<string, string>) => void;
  prefix?: ReactNode;
  suffix?: ReactNode;
  /** Selects the whole text when the input is first drawn. */
  autoSelect?: boolean;
  /** Selects the whole text whenever it turns true. */
  isSelected?: boolean;
}

const styles = kitStyleSheet.create({
  input: {
    background: "none",
    border: "none",
    boxShadow: "none",
    flex: 1,
    height: "2.25rem",
    margin: 0,
    minWidth: 0,
    outline: "none",
    padding: `0 0 0 ${Spacing.regular}`,
    width: "100%",
    "::placeholder": { color: UIColors.quiet },
  },
  withPrefix: { paddingLeft: 0 },
  disabled: { backgroundColor: GreyColors.smoke96, color: UIColors.regular, opacity: 0.65 },
});

/** A line of text without a border, with something before and after it if need be. */
export const BasicInput = ({
  autoComplete = "off",
  autoSelect,
  className,
  controlled = false,
  defaultValue,
  disabled = false,
  isSelected,
  onChange,
  prefix,
  ref,
  suffix,
  type = "text",
  value,
  ...attributes
}: BasicInputProps) => {
  const input = useForwardedRef(ref);
  useTextSelection(input, { autoSelect, isSelected });
  useSteadyWheel(input);

  const [firstText] = useState(value || defaultValue);
  const text = controlled ? { value: value ?? "" } : { defaultValue: firstText };

  const look = kitStyleSheet.css(
    styles.input,
    Boolean(prefix) && styles.withPrefix,
    disabled && styles.disabled,
  );

  return (
    <Container>
      {typeof prefix === "string" && prefix ? (
        <Prefix disabled={disabled}>{prefix}</Prefix>
      ) : (
        prefix
      )}
      <input
        {...attributes}
        {...text}
        ref={input}
        autoComplete={autoComplete}
        className={cx(look, className)}
        disabled={disabled}
        onChange={(event) => onChange?.(event, { [event.target.name]: event.target.value })}
        type={type}
      />
      {suffix && <Suffix disabled={disabled}>{suffix}</Suffix>}
    </Container>
  );
};
