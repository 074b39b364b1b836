import { MicroLabel } from "@/components/ro-ru/form";
import { BasicInput, NumericInput } from "@/components/ro-ru/input";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { costStyles } from "./costStyles";

interface AmountInputProps {
  hasError: boolean;
  /** Gets the text as typed. */
  onChange: (amount: string) => void;
  value?: number | string | null;
}

/** Takes dollars and cents. Nothing is shown as an empty box. */
export const AmountInput = ({ hasError, onChange, value }: AmountInputProps) => (
  <MicroLabel
    className={kitStyleSheet.css(costStyles.amount)}
    compact
    hasError={hasError}
    label="Amount"
  >
    <NumericInput
      min={0}
      onChange={({ target }) => onChange(target.value)}
      render={BasicInput}
      type="currency"
      value={value === 0 ? "" : value}
    />
  </MicroLabel>
);
