/*
 * Wraps the browser's checkbox so that it reports a change as its name and state, and can be bound
 * to a form that holds true or false. With a label the input is drawn inside it, which ties the
 * two without an id.
 */
import type { ChangeEvent, ComponentPropsWithRef, ReactNode, SyntheticEvent } from "react";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

export interface CheckboxProps
  extends Omit<ComponentPropsWithRef<"input">, "onChange" | "type" | "value"> {
  label?: ReactNode;
  /** True or false, as a form holds it, says whether the box is ticked. A text is sent with it. */
  value?: boolean | string;
  onChange?: (event: ChangeEvent<HTMLInputElement>, change: Record<string, boolean>) => void;
}

const styles = kitStyleSheet.create({
  label: {
    alignItems: "flex-start",
    cursor: "pointer",
    display: "flex",
    fontSize: Typography.sizes.rg,
    lineHeight: 1.375,
    // A finger needs more room than a pointer.
    "@media (pointer: coarse)": { padding: `${Spacing.xsmall} 0` },
  },
});

const inputStyle = { alignSelf: "start", flexShrink: 0, marginRight: "0.5em" };

/**
 * Takes the place of both handlers on a read-only box, as browsers ignore `readOnly` on
 * checkboxes. Cancelling the click puts the tick back.
 */
const cancel = (event: SyntheticEvent) => {
  event.preventDefault();
  event.stopPropagation();
};

export const Checkbox = ({
  label,
  onChange,
  onClick,
  readOnly = false,
  value,
  ...attributes
}: CheckboxProps) => {
  // The key is the input's `name`, so a box without one reports under an empty key.
  const reportChange = (event: ChangeEvent<HTMLInputElement>) =>
    onChange?.(event, { [event.target.name]: event.target.checked });

  // A `checked` among the attributes wins over one made from `value`, as it comes later.
  const input = (
    <input
      {...(typeof value === "boolean" ? { checked: value } : { value })}
      {...attributes}
      aria-readonly={readOnly || undefined}
      onChange={readOnly ? cancel : reportChange}
      onClick={readOnly ? cancel : onClick}
      style={inputStyle}
      type="checkbox"
    />
  );
  if (!label) return input;
  return (
    // biome-ignore lint/a11y/noLabelWithoutControl: the input stands inside
    <label className={`checkbox ${kitStyleSheet.css(styles.label)}`}>
      {input}
      {label}
    </label>
  );
};
