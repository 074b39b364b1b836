import { cx } from "@emotion/css";
import type { ComponentPropsWithRef, FormEvent } from "react";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { type GridProps, splitGridProps } from "./gridProps";
import { leadToDoubt } from "./leadToDoubt";
import { type FormLayout, useFormLayout } from "./useFormLayout";
import { useHeldStill } from "./useHeldStill";

export interface FormProps
  extends Omit<ComponentPropsWithRef<"form">, "onChange" | "onSubmit">,
    GridProps {
  /** How the rows lie on the form; without one they follow each other. */
  layout?: FormLayout;
  display?: string;
  /** Nothing can be changed while it is on its way. */
  isSaving?: boolean;
  /** Hears every change of the controls inside, after the control itself. */
  onChange?: (event: FormEvent<HTMLFormElement>, change: Record<string, string>) => void;
  onSubmit?: (event: FormEvent<HTMLFormElement>) => void;
  /** Keeps the browser from sending the form by itself. */
  preventDefault?: boolean;
}

/** A dialog opened from the form sends its events through it, though it stands elsewhere. */
const isInside = ({ currentTarget, target }: FormEvent<HTMLFormElement>) =>
  target instanceof Node && currentTarget.contains(target);

const readChange = ({ target }: FormEvent): Record<string, string> =>
  "name" in target && "value" in target ? { [String(target.name)]: String(target.value) } : {};

/** The frame of every form. */
export const Form = ({
  children,
  className,
  display,
  isSaving = false,
  layout,
  noValidate = true,
  onChange,
  onSubmit,
  preventDefault = true,
  ...props
}: FormProps) => {
  const { gridStyle, rest } = splitGridProps(props);
  const grid = kitStyleSheet.css(
    useFormLayout(layout, children),
    display ? { display } : null,
    gridStyle,
  );

  const still = useHeldStill(isSaving);

  const reportChange = (event: FormEvent<HTMLFormElement>) => {
    if (isInside(event)) onChange?.(event, readChange(event));
  };
  const submit = (event: FormEvent<HTMLFormElement>) => {
    if (!isInside(event)) return;
    if (preventDefault) event.preventDefault();
    if (leadToDoubt(event.currentTarget)) return event.preventDefault();
    onSubmit?.(event);
  };

  return (
    <form
      {...rest}
      inert={still.inert}
      className={cx(grid, className, still.className)}
      noValidate={noValidate}
      onChange={reportChange}
      onSubmit={submit}
    >
      {children}
    </form>
  );
};
