/*
 * Joins a number box with a menu for its unit and rate. Nothing is kept here: the amount, the unit
 * and the rate come from the caller, and each has a callback of its own, so changing one leaves it
 * to the caller what becomes of the others.
 */
import { GroupedButtons } from "@/components/ro-ru/button";
import { Spacing } from "@/components/ro-ru/constants";
import { NumericInput } from "@/components/ro-ru/input";
import { Stack } from "@/components/ro-ru/page";
import { SuffixMenu } from "./SuffixMenu";

/** A unit or a rate to choose. */
interface QuantityOption<Id extends string = string> {
  id: Id;
  /**
   * Stands in the narrow button within the box, while the name labels the choice in the menu.
   */
  abbr: string;
  name: string;
}

interface ActivityQuantityInputProps<Unit extends string, Rate extends string> {
  /** The text as it was typed. */
  amount: string;
  onAmountChange: (amount: string) => void;
  onRateChange: (rate: Rate) => void;
  onUnitChange: (unit: Unit) => void;
  rates: readonly QuantityOption<Rate>[];
  selectedRate?: QuantityOption;
  selectedUnit?: QuantityOption;
  units: readonly QuantityOption<Unit>[];
}

/**
 * Being generic, it keeps the exact id type, so a click gives onUnitChange a Unit and onRateChange
 * a Rate without a cast.
 */
const toButton = <Id extends string>({ id, name }: QuantityOption<Id>) => ({
  id,
  label: name,
  name,
});

/** An amount with its unit and rate, which are chosen behind a button in the box. */
export const ActivityQuantityInput = <Unit extends string, Rate extends string>({
  amount,
  onAmountChange,
  onRateChange,
  onUnitChange,
  rates,
  selectedRate,
  selectedUnit,
  units,
}: ActivityQuantityInputProps<Unit, Rate>) => {
  const choices = (
    <Stack space={Spacing.small}>
      <GroupedButtons
        hasDescription
        onClick={({ id }) => onUnitChange(id)}
        options={units.map(toButton)}
        selected={selectedUnit}
        title="Unit"
      />
      <GroupedButtons
        hasDescription
        onClick={({ id }) => onRateChange(id)}
        options={rates.map(toButton)}
        selected={selectedRate}
        title="Rate"
      />
    </Stack>
  );
  // The menu can't be opened while there are no units, even if there are rates. A part that is not
  // chosen yet shows as "--". The amount is passed on as the text of the box, so what is half
  // typed is not rounded or reformatted here.
  return (
    <NumericInput
      display="block"
      min={0}
      name="amount"
      onChange={({ target }) => onAmountChange(target.value)}
      size="large"
      suffix={
        <SuffixMenu content={choices} disabled={!units.length} persist>
          {selectedUnit?.abbr ?? "--"} {selectedRate?.abbr ?? "--"}
        </SuffixMenu>
      }
      value={amount}
    />
  );
};
