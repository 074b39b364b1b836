import { type ClipboardEvent, type KeyboardEvent, type ReactNode, useState } from "react";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { NumericInput } from "@/components/ro-ru/input";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { BasisInputDropdown } from "./BasisInputDropdown";
import { BasisInputDropdownTrigger } from "./BasisInputDropdownTrigger";
import { isValidBasis, NEG, readSign, type Sign } from "./signs";

interface BasisInputProps {
  disabled?: boolean;
  helpText?: string;
  name?: string;
  onBlur?: () => void;
  /** Gets the basis as a text with its sign, in the shape of an input's event. */
  onChange: (change: { target: { name: string; value: string } }) => void;
  /** What the arrow keys add and take away. */
  step?: number;
  suffix?: ReactNode;
  value?: number | string | null;
}

const styles = kitStyleSheet.create({
  field: { position: "relative" },
  help: { ...Typography.helpText, margin: `${Spacing.xsmall} 0 0` },
});

const withSign = (magnitude: string, sign: Sign) =>
  sign === NEG && isValidBasis(magnitude) ? `-${magnitude}` : magnitude;

/**
 * Takes a basis: the dollars that a buyer pays beside the futures price, nearly always fewer. So the
 * sign is chosen, and the amount typed without it.
 */
export const BasisInput = ({
  disabled = false,
  helpText = "",
  name = "basis",
  onBlur,
  onChange,
  step = 0.01,
  suffix,
  value,
}: BasisInputProps) => {
  const [isOpen, setOpen] = useState(false);
  /** Counts as long as the value has no sign of its own. */
  const [chosenSign, setChosenSign] = useState<Sign>(() => readSign(value) ?? NEG);
  const sign = readSign(value) ?? chosenSign;
  const magnitude = String(value ?? "").replace(/^-/, "");

  const report = (amount: string, its: Sign) => {
    setChosenSign(its);
    onChange({ target: { name, value: withSign(amount, its) } });
  };
  const choose = (chosen: Sign) => {
    setOpen(false);
    if (readSign(value) && isValidBasis(magnitude)) report(magnitude, chosen);
    else setChosenSign(chosen);
  };
  const paste = (event: ClipboardEvent) => {
    const text = event.clipboardData.getData("text").trim();
    if (!isValidBasis(text) || !text.startsWith("-")) return;
    event.preventDefault();
    report(text.slice(1), NEG);
  };
  const closeOnEscape = (event: KeyboardEvent) => {
    if (event.key !== "Escape" || !isOpen) return;
    // The window around the form would close as well.
    event.stopPropagation();
    setOpen(false);
  };

  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: it only hears the keys of the list inside
    <div onKeyDown={closeOnEscape}>
      <div className={kitStyleSheet.css(styles.field)}>
        <NumericInput
          disabled={disabled}
          display="block"
          maxPrecision={2}
          min={0}
          name={name}
          onBlur={onBlur}
          // The arrow keys would go on below zero.
          onChange={({ target }) => report(target.value.startsWith("-") ? "0" : target.value, sign)}
          onPaste={paste}
          placeholder="0.00"
          prefix={
            <BasisInputDropdownTrigger
              disabled={disabled}
              isOpen={isOpen}
              onClick={() => setOpen(!isOpen)}
              sign={sign}
            />
          }
          size="large"
          step={step}
          suffix={suffix}
          value={magnitude}
        />
        {isOpen && <BasisInputDropdown onChoose={choose} sign={sign} />}
      </div>
      {helpText && <p className={kitStyleSheet.css(styles.help)}>{helpText}</p>}
    </div>
  );
};
