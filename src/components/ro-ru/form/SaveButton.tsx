import { type MouseEvent, useEffect, useRef } from "react";
import { flushSync } from "react-dom";
import { Button, type ButtonProps } from "@/components/ro-ru/button";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { focusedElement } from "@/lib/dialog";
import { useFormDemand } from "./FormDemand";
import { leadToFirstWrong } from "./leadToFirstWrong";

export interface SaveButtonProps extends ButtonProps {
  /** The form lacks something. The button is off, and a press on it marks what. */
  isIncomplete?: boolean;
  /** Marks what is missing and leads there, where the rows don't say so by themselves. */
  onAsk?: () => unknown;
}

const styles = kitStyleSheet.create({
  place: { display: "inline-grid", position: "relative" },
  block: { display: "grid" },
  // Browsers may pass over one that isn't drawn.
  unseen: { height: 0, opacity: 0, overflow: "hidden", position: "absolute", width: 0 },
});

const cancel = (event: MouseEvent) => event.preventDefault();

/** Some fields tell only then what they hold, as a date whose year has two digits. */
const leaveAndReturn = () => {
  const field = focusedElement();
  flushSync(() => field.blur());
  field.focus({ preventScroll: true });
};

/** Saves a form. While something is missing it is off, and leads those who press it to the first such row. */
export const SaveButton = ({
  disabled = false,
  isIncomplete = false,
  onAsk,
  ...props
}: SaveButtonProps) => {
  const { setMade } = useFormDemand();
  const { css } = kitStyleSheet;
  const asks = isIncomplete && !disabled && !props.loading;

  // What is added to a form that was complete starts without marks.
  useEffect(() => {
    if (!isIncomplete) setMade(false);
  }, [isIncomplete, setMade]);

  const button = useRef<HTMLButtonElement>(null);
  const ask = ({ currentTarget }: MouseEvent) => {
    leaveAndReturn();
    if (onAsk) return onAsk();
    // What was missing may be there by now.
    if (button.current?.disabled === false) return button.current.click();
    flushSync(() => setMade(true));
    leadToFirstWrong(currentTarget.closest("[role=dialog], form"));
  };
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: hears what a button that is off doesn't
    // biome-ignore lint/a11y/useKeyWithClickEvents: the Enter key presses the button that isn't seen
    <span
      className={css(styles.place, props.display === "block" && styles.block)}
      onClick={asks ? ask : undefined}
      // The field that has the focus keeps it until then: its message would move the button away.
      onMouseDown={asks ? cancel : undefined}
    >
      {asks && props.type === "submit" && (
        <button
          aria-hidden
          className={css(styles.unseen)}
          form={props.form}
          onClick={cancel}
          tabIndex={-1}
          type="submit"
        />
      )}
      <Button ref={button} color="primary" {...props} disabled={disabled || isIncomplete} />
    </span>
  );
};
