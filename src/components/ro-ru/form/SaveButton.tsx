import type { MouseEvent } from "react";
import { flushSync } from "react-dom";
import { Button, type ButtonProps } from "@/components/ro-ru/button";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { useFormDemand } from "./FormDemand";

export interface SaveButtonProps extends ButtonProps {
  /** The form lacks something. The button is off, and a press on it marks what. */
  isIncomplete?: boolean;
  /** Marks what is missing, where the rows don't do so by themselves. */
  onAsk?: () => Promise<unknown>;
}

const styles = kitStyleSheet.create({
  place: { display: "inline-grid", position: "relative" },
  block: { display: "grid" },
  // Browsers may pass over one that isn't drawn.
  unseen: { height: 0, opacity: 0, overflow: "hidden", position: "absolute", width: 0 },
});

const cancel = (event: MouseEvent) => event.preventDefault();

const leadToFirstWrong = (area: Element | null) => {
  const wrong = area?.querySelector<HTMLElement>("[aria-invalid=true]");
  // Browsers scroll to what gets the focus, not to what has it.
  wrong?.blur();
  wrong?.focus();
};

/** Saves a form. While something is missing it is off, and leads those who press it to the first such row. */
export const SaveButton = ({
  disabled = false,
  isIncomplete = false,
  onAsk,
  ...props
}: SaveButtonProps) => {
  const demand = useFormDemand();
  const { css } = kitStyleSheet;
  const asks = isIncomplete && !disabled && !props.loading;

  const ask = async ({ currentTarget }: MouseEvent) => {
    const form = props.form && document.getElementById(props.form);
    const area = form || currentTarget.closest("[role=dialog], form");
    if (onAsk) await onAsk();
    else flushSync(demand.make);
    leadToFirstWrong(area);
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
      <Button color="primary" {...props} disabled={disabled || isIncomplete} />
    </span>
  );
};
