/*
 * Turns `Radio` elements into one group by cloning each with a shared name, a numbered id and a
 * common handler, which replaces an `onChange` of its own. The group doesn't hold the choice; it
 * passes the name and value of the changed input to its owner.
 */
import { cx } from "@emotion/css";
import {
  type ChangeEvent,
  Children,
  cloneElement,
  isValidElement,
  type ReactNode,
  useId,
} from "react";
import { Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import type { RadioProps } from "./Radio";

interface RadioGroupProps {
  /** `Radio` elements; the group names and numbers them. */
  children: ReactNode;
  className?: string;
  label?: string;
  name: string;
  onChange?: (choice: { name: string; value: string }) => void;
}

const styles = kitStyleSheet.create({
  group: { marginBottom: "2.5rem" },
  label: { marginBottom: Spacing.large },
});

/** Radio buttons of one name under a heading. The screen marks the chosen one as `checked`. */
export const RadioGroup = ({
  children,
  className,
  label = "",
  name,
  onChange,
}: RadioGroupProps) => {
  const labelId = useId();
  const reportChoice = ({ target }: ChangeEvent<HTMLInputElement>) =>
    onChange?.({ name: target.name, value: target.value });

  // `Children.map` counts false and null too, so an id stays the same when an optional radio
  // before it comes or goes. Plain text between the radios is dropped.
  const radios = Children.map(children, (child, position) => {
    if (!isValidElement<RadioProps>(child)) return null;
    const id = `radioGroup_${name}__radio_${position}`;
    return cloneElement(child, { id, name, onChange: reportChoice });
  });

  return (
    <div
      aria-labelledby={label ? labelId : undefined}
      className={cx(kitStyleSheet.css(styles.group), className)}
      role="radiogroup"
    >
      {label && (
        <h3 id={labelId} className={kitStyleSheet.css(styles.label)}>
          {label}
        </h3>
      )}
      {radios}
    </div>
  );
};
