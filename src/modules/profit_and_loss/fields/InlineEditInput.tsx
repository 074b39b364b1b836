/*
 * Shows a number with its unit and, on request, swaps it for a small form to correct it. Whether
 * the form is open depends on the draft alone: undefined shows the figure, a string edits it. A
 * successful save closes the form and keeps the new amount on display until the parent passes a
 * different value. A failed save leaves the draft in place for another try, and cancelling gives
 * up the change and drops the draft.
 */
import { useState } from "react";
import { Button } from "@/components/ro-ru/button";
import { UIColors } from "@/components/ro-ru/colors";
import { Borders, Spacing } from "@/components/ro-ru/constants";
import { Form } from "@/components/ro-ru/form";
import type { IconName } from "@/components/ro-ru/icon";
import { NumericInput } from "@/components/ro-ru/input";
import { Tooltip } from "@/components/ro-ru/popover";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { useAsyncFn } from "@/hooks/useAsyncFn";
import { useChange } from "@/hooks/useChange";
import { roundDecimal } from "@/lib/decimal";
import { formatDecimals } from "@/lib/format";
import type { Change } from "@/lib/saving";

interface InlineEditInputProps {
  value: number | null;
  unit: string;
  /** Nobody has entered the value. */
  isExpected?: boolean;
  isReadOnly?: boolean;
  onSave: (value: number, change: Change) => Promise<unknown>;
}

const styles = kitStyleSheet.create({
  inlineEditContainer: {
    alignItems: "center",
    display: "inline-flex",
    gap: Spacing.xxsmall,
    justifyContent: "flex-end",
  },
  editIcon: { "@media print": { display: "none" } },
  expected: { color: UIColors.quiet },
  inputIconContainer: {
    borderLeft: Borders.regular,
    display: "flex",
    paddingLeft: Spacing.xxsmall,
  },
});

const inputStyle = { width: "15rem" };
const { css } = kitStyleSheet;

interface IconButtonProps {
  color?: "danger" | "primary";
  disabled?: boolean;
  icon: IconName;
  label: string;
  onClick?: () => void;
  type?: "submit";
}

/**
 * The label serves as tooltip and as accessible name, since the button shows nothing but an icon.
 */
const IconButton = ({ color = "primary", label, ...button }: IconButtonProps) => (
  <Tooltip message={label}>
    <Button {...button} aria-label={label} color={color} link size="mn" />
  </Tooltip>
);

/** A figure that can be corrected where it stands. */
export const InlineEditInput = ({
  isExpected,
  isReadOnly,
  onSave,
  unit,
  value,
}: InlineEditInputProps) => {
  /** What is typed; nothing while the figure is only shown. */
  const [draft, setDraft] = useState<string>();
  /** What was saved last, until another figure comes. */
  const [saved, setSaved] = useState<number>();
  const [former, setFormer] = useState(value);
  // Setting state while rendering makes React render again at once, so an outdated saved amount
  // isn't painted. With 120 saved over 100, a new value of 120 clears it, and a later return to
  // 100 shows 100.
  if (former !== value) {
    setFormer(value);
    setSaved(undefined);
  }
  const shown = saved ?? value;

  const { change, giveUp } = useChange();
  const [{ loading }, save] = useAsyncFn(
    async (amount: number) => {
      // If this rejects, the two lines below don't run: the form stays open with what was typed.
      await onSave(amount, change);
      setSaved(amount);
      setDraft(undefined);
    },
    [change, onSave],
  );
  // The cancel button stays enabled during a save, so this also has to give up a change that is
  // still under way.
  const cancel = () => {
    giveUp();
    setDraft(undefined);
  };

  // Compare with undefined, not for truth: an empty string is an open form with nothing typed,
  // which is how editing starts when there is no figure.
  if (draft === undefined) {
    return (
      <span className={css(styles.inlineEditContainer)}>
        {shown === null ? "--" : `${formatDecimals(shown, 2, 2)} ${unit}`}
        {isExpected && saved === undefined && (
          <span className={css(styles.expected)}>expected</span>
        )}
        {!isReadOnly && (
          <span className={css(styles.editIcon)}>
            <IconButton
              icon="edit"
              label="Edit"
              onClick={() => setDraft(shown === null ? "" : String(roundDecimal(shown, 2)))}
            />
          </span>
        )}
      </span>
    );
  }
  // Number("") and Number(" ") are 0, so without the trim a blank input would be saved as a yield
  // of zero. The finite check turns down text such as "abc" or "Infinity".
  const isNumber = draft.trim() !== "" && Number.isFinite(Number(draft));
  return (
    <Form onSubmit={() => isNumber && save(Number(draft))}>
      <NumericInput
        autoFocus
        disabled={loading}
        min={0}
        name="yield"
        onChange={({ target }) => setDraft(target.value)}
        style={inputStyle}
        suffix={
          <span className={css(styles.inlineEditContainer)}>
            {unit}
            <span className={css(styles.inputIconContainer)}>
              <IconButton disabled={loading} icon="check" label="Save" type="submit" />
              <IconButton color="danger" icon="close" label="Cancel" onClick={cancel} />
            </span>
          </span>
        }
        value={draft}
      />
    </Form>
  );
};
