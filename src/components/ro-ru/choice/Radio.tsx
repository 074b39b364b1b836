/*
 * Draws one radio button, inside a label with its text or bare when there is none. It keeps no
 * choice itself: `checked`, `name` and `value` pass through to the input. `RadioGroup` sets its
 * `id`, `name` and `onChange` by cloning.
 */
import { cx } from "@emotion/css";
import type { ChangeEvent, ComponentPropsWithRef, ReactNode } from "react";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

export interface RadioProps extends Omit<ComponentPropsWithRef<"input">, "onChange" | "type"> {
  label?: ReactNode;
  /** Stands in the line of text, in place of a row of its own. */
  inline?: boolean;
  /**
   * Browsers fire a change on the button that becomes chosen, so the one that loses the choice
   * reports nothing. A button named `sort` with the value `rain` reports `{ sort: "rain" }`.
   */
  onChange?: (event: ChangeEvent<HTMLInputElement>, change: Record<string, string>) => void;
}

const styles = kitStyleSheet.create({
  container: { marginBottom: Spacing.regular },
  inlineContainer: { display: "inline-block" },
  label: {
    alignItems: "center",
    cursor: "pointer",
    display: "flex",
    // A finger needs more room than a pointer.
    "@media (pointer: coarse)": { padding: `${Spacing.xsmall} 0` },
  },
  inlineLabel: { display: "inline-flex" },
  text: { fontSize: Typography.sizes.rg, lineHeight: 1.375, marginLeft: Spacing.xsmall },
  radio: { flexShrink: 0, margin: 0, opacity: 1 },
  disabled: { opacity: 0.5 },
});

export const Radio = ({
  className,
  disabled = false,
  id,
  inline = false,
  label = "",
  onChange,
  ...attributes
}: RadioProps) => {
  const { css } = kitStyleSheet;
  const radio = (
    <input
      {...attributes}
      className={css(styles.radio, disabled && styles.disabled)}
      disabled={disabled}
      id={id}
      onChange={(event) => onChange?.(event, { [event.target.name]: event.target.value })}
      type="radio"
    />
  );

  // The class name goes to this outer element, not to the input. The label holds the input, so a
  // click on the text works without an `id` too.
  return (
    <div className={cx(css(inline ? styles.inlineContainer : styles.container), className)}>
      {label ? (
        <label className={css(styles.label, inline && styles.inlineLabel)} htmlFor={id}>
          {radio}
          <span className={css(styles.text)}>{label}</span>
        </label>
      ) : (
        radio
      )}
    </div>
  );
};
