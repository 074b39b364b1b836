import { cx } from "@emotion/css";
import { type MouseEvent, useEffect } from "react";
import { flushSync } from "react-dom";
import { Button, type ButtonProps } from "@/components/ro-ru/button";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { focusedElement } from "@/lib/dialog";
import { useFormDemand } from "./FormDemand";
import { leadToDoubt } from "./leadToDoubt";
import { leadToFirstWrong } from "./leadToFirstWrong";

export interface SaveButtonProps extends ButtonProps {
  /** The form lacks something. The button is off, and a press on it marks what. */
  isIncomplete?: boolean;
  /** Marks what is missing and leads there, where the rows don't say so by themselves. */
  onAsk?: () => unknown;
}

const { off } = kitStyleSheet.create({ off: { cursor: "default", opacity: 0.5 } });

/** Some fields tell only then what they hold, as a date whose year has two digits. */
const leaveAndReturn = () => {
  const field = focusedElement();
  flushSync(() => field.blur());
  field.focus({ preventScroll: true });
};

/** What the button saves. A form's button may stand outside of it. */
const areaOf = (button: HTMLElement) =>
  button.closest("[role=dialog], form") ??
  (button instanceof HTMLButtonElement ? button.form : null);

/** Saves a form. While something is missing it is off, and leads those who press it to the first such row. */
export const SaveButton = ({
  className,
  disabled = false,
  isIncomplete = false,
  onAsk,
  onClick,
  ...props
}: SaveButtonProps) => {
  const { setMade } = useFormDemand();
  const isWaiting = disabled || props.loading;
  const asks = isIncomplete && !isWaiting;

  // What is added to a form that was complete starts without marks.
  useEffect(() => {
    if (!isIncomplete) setMade(false);
  }, [isIncomplete, setMade]);

  const ask = (event: MouseEvent<HTMLElement>) => {
    // The Enter key in a field presses the button, too.
    event.preventDefault();
    const button = event.currentTarget;
    leaveAndReturn();
    if (onAsk) return onAsk();
    // What was missing may be there by now.
    if (!button.hasAttribute("aria-disabled")) return button.click();
    flushSync(() => setMade(true));
    leadToFirstWrong(areaOf(button));
  };
  const save = (event: MouseEvent<HTMLElement>) => {
    if (leadToDoubt(areaOf(event.currentTarget))) return event.preventDefault();
    onClick?.(event);
  };
  return (
    <Button
      color="primary"
      {...props}
      // One that is `disabled` can't be reached by key.
      aria-disabled={asks || undefined}
      className={cx(asks && kitStyleSheet.css(off), className)}
      disabled={disabled || (isIncomplete && isWaiting)}
      onClick={asks ? ask : save}
    />
  );
};
