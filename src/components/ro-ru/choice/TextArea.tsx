/*
 * Puts the browser's field for several lines in the kit's look and reports a change as its name
 * and text. The row of the form around it supplies the error state, which sets the look and
 * `aria-invalid`, and the id that links the field to its message.
 */
import { type ChangeEvent, type ComponentPropsWithRef, useEffect } from "react";
import { GreyColors, UIColors } from "@/components/ro-ru/colors";
import { BorderRadius, Borders, Spacing, Typography } from "@/components/ro-ru/constants";
import { useFormGroupContext } from "@/components/ro-ru/form/useFormGroupContext";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { useForwardedRef } from "@/hooks/useForwardedRef";

interface TextAreaProps extends Omit<ComponentPropsWithRef<"textarea">, "onChange"> {
  /** Takes the focus when first drawn. */
  autofocus?: boolean;
  legacy?: boolean;
  /**
   * A field named `notes` in which the user types "dry" ends with the change `{ notes: "dry" }`,
   * after one call for each letter.
   */
  onChange?: (event: ChangeEvent<HTMLTextAreaElement>, change: Record<string, string>) => void;
}

/**
 * Both styles need their `:focus` rule: the one in `error` keeps the border in the danger color,
 * where the field's own would turn it light.
 */
const styles = kitStyleSheet.create({
  field: {
    backgroundColor: UIColors.white,
    border: Borders.dark,
    borderRadius: BorderRadius.medium,
    display: "inline-block",
    fontSize: Typography.sizes.rg,
    lineHeight: 1.2,
    marginBottom: Spacing.regular,
    minHeight: "5em",
    outline: "none",
    padding: `${Spacing.xsmall} ${Spacing.regular}`,
    "::placeholder": { color: UIColors.quiet },
    ":focus": { borderColor: UIColors.light },
    ":disabled": { backgroundColor: GreyColors.smoke94, color: UIColors.light, cursor: "default" },
    // A phone zooms into a field with smaller text as soon as it has the focus.
    "@media (max-width: 30em)": { fontSize: Typography.sizes.lg },
  },
  error: {
    borderColor: UIColors.danger,
    boxShadow: `inset 0 0 0 1px ${UIColors.danger}`,
    ":focus": { borderColor: UIColors.danger },
  },
  legacy: { maxWidth: "none", minHeight: 120 },
});

/** Text of several lines. It takes its error from the row of the form. */
export const TextArea = ({
  autofocus = false,
  legacy = false,
  onChange,
  ref,
  style,
  ...attributes
}: TextAreaProps) => {
  const field = useForwardedRef(ref);
  const { errorId, hasError } = useFormGroupContext();
  const { css } = kitStyleSheet;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the first drawing alone counts
  useEffect(() => {
    // Effects run after the element is in the page, so the ref is filled by now. Turning
    // `autofocus` on later does nothing, as the effect doesn't run again.
    if (autofocus) field.current?.focus();
  }, []);

  // The attributes follow the two aria ones, so a caller can override those. The ref and the
  // handler come after them and stay the component's own.
  return (
    <textarea
      aria-describedby={errorId}
      aria-invalid={hasError || undefined}
      {...attributes}
      ref={field}
      className={css(
        styles.field,
        legacy && styles.legacy,
        hasError && styles.error,
        style && { ...style },
      )}
      onChange={(event) => onChange?.(event, { [event.target.name]: event.target.value })}
    />
  );
};
