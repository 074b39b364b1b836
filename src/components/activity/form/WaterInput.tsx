/*
 * Lets the user type an optional amount of water and a duration, and reports them to the parent as
 * numbers, or as null without an amount. The texts live in local state that is filled from the
 * props on the first render only, so later props do not change what is shown. Each edit takes one
 * path: it is merged into the row, stored as text, then read into numbers for the parent. The
 * names of units and rates come from a query, and the lists stay empty until it has answered.
 */
import { useState } from "react";
import type {
  ActivityIrrigationAmountRate,
  ActivityIrrigationAmountUnit,
  ActivityIrrigationDurationUnit,
  ActivityIrrigationInput,
} from "@/collection/graphql/generated";
import { useUnits } from "@/collection/graphql/units";
import { Button } from "@/components/ro-ru/button";
import { FormGroup } from "@/components/ro-ru/form";
import { NumericInput } from "@/components/ro-ru/input";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { styles } from "../styles";
import { ActivityQuantityInput } from "./ActivityQuantityInput";
import { ColumnPair } from "./ColumnPair";
import { SuffixMenu } from "./SuffixMenu";

interface WaterInputProps extends ActivityIrrigationInput {
  /** Gets the water as it is to be stored: none without an amount. */
  onChange: (water: ActivityIrrigationInput | null) => void;
}

/** Amounts are kept as they are typed, as "0." is on its way to "0.05". */
interface WaterRow {
  /**
   * Empty text stands for no amount, which makes the whole water null when it is read.
   */
  amount: string;
  amountRate: ActivityIrrigationAmountRate;
  amountUnit: ActivityIrrigationAmountUnit;
  duration: string;
  durationUnit: ActivityIrrigationDurationUnit;
}

/**
 * The satisfies check fails to compile when the generated enum has a rate without an abbreviation
 * here.
 */
const rateAbbreviations = {
  PER_SECOND: "/ sec",
  PER_MINUTE: "/ min",
  PER_HOUR: "/ hr",
  PER_DAY: "/ day",
  // The button then shows the unit alone.
  TOTAL: " ",
} satisfies Record<ActivityIrrigationAmountRate, string>;

/**
 * The options appear in this order. The literal types let each id index the abbreviations above.
 */
const rates = ["PER_SECOND", "PER_MINUTE", "PER_HOUR", "PER_DAY", "TOTAL"] as const;
const units = ["GALLON", "LITER", "ACRE_INCH", "ACRE_FOOT", "CUBIC_FOOT"] as const;
const durationUnits = ["SECOND", "MINUTE", "HOUR", "DAY"] as const;

/**
 * The test for empty text comes first because Number("") is 0, which would turn a cleared box into
 * a real amount. So "" and "abc" give null, "0" gives 0 and "5." gives 5.
 */
const readNumber = (text: string) => (text && Number.isFinite(Number(text)) ? Number(text) : null);

/**
 * Fills each gap with a default so that the selects have a choice from the start. Because of ||, a
 * stored amount or duration of 0 opens as an empty box, just as null does.
 */
const startRow = (water: ActivityIrrigationInput): WaterRow => ({
  amount: String(water.amount || ""),
  amountRate: water.amountRate || "PER_SECOND",
  amountUnit: water.amountUnit || "GALLON",
  // All of the water has no rate that a duration would multiply.
  duration: water.amountRate === "TOTAL" ? "" : String(water.duration || ""),
  durationUnit: water.durationUnit || "SECOND",
});

/**
 * The amount decides: without it the duration is dropped too. An amount of "5." with an empty
 * duration gives amount 5 and null for both duration and durationUnit, though the row itself still
 * remembers the unit.
 */
const readRow = ({ amountRate, amountUnit, ...row }: WaterRow): ActivityIrrigationInput | null => {
  const amount = readNumber(row.amount);
  if (amount === null) return null;
  const duration = readNumber(row.duration);
  const durationUnit = duration === null ? null : row.durationUnit;
  return { amount, amountRate, amountUnit, duration, durationUnit };
};

/** The units and rates in the server's words; none before they have come. */
const useWaterOptions = () => {
  const { data, getEnumKeyValues } = useUnits();
  // The empty list of units also keeps the duration's menu disabled, and its button shows "--"
  // meanwhile.
  if (!data) return { durationNames: {}, rateOptions: [], unitOptions: [] };

  const rateNames = getEnumKeyValues("ActivityIrrigationAmountRate");
  const unitNames = getEnumKeyValues("ActivityIrrigationAmountUnit");
  return {
    durationNames: getEnumKeyValues("ActivityIrrigationDurationUnit"),
    rateOptions: rates.map((id) => ({
      id,
      abbr: rateAbbreviations[id],
      name: rateNames[id] ?? id,
    })),
    unitOptions: units.map((id) => {
      // The abbreviation comes from the volume units, matched by their data against the enum's
      // key. Without a match the enum's name serves for both texts, and without that the bare id.
      const unit = data.volumeUnits.find((volumeUnit) => volumeUnit.data === id);
      const name = unitNames[id] ?? id;
      return { id, abbr: unit?.abbr ?? name, name: unit?.display ?? name };
    }),
  };
};

/** How much water was put on, and for how long it ran. */
export const WaterInput = ({ onChange, ...water }: WaterInputProps) => {
  const { durationNames, rateOptions, unitOptions } = useWaterOptions();
  // The function form runs startRow once, not on each render.
  const [row, setRow] = useState(() => startRow(water));
  const isTotal = row.amountRate === "TOTAL";

  // Takes only what differs and builds the whole next row first, so that the state and the parent
  // get the same values.
  const change = (changes: Partial<WaterRow>) => {
    const next = { ...row, ...changes };
    // A total clears the duration for good: from "3" at PER_HOUR to TOTAL and back, the box is
    // empty. It must happen before both calls below, or the parent would get a duration that the
    // disabled box no longer lets anyone edit.
    if (next.amountRate === "TOTAL") next.duration = "";
    setRow(next);
    onChange(readRow(next));
  };

  // A unit can be picked before a duration is typed. The row keeps it, but the parent gets null
  // until there is a number.
  const durationChoices = durationUnits.map((unit) => (
    <Button
      key={unit}
      className={kitStyleSheet.css(
        styles.durationDropdownButton,
        unit === row.durationUnit && styles.blueColor,
      )}
      disabled={isTotal}
      link
      onClick={() => change({ durationUnit: unit })}
    >
      {durationNames[unit]}
    </Button>
  ));

  return (
    <ColumnPair>
      <FormGroup label="Water amount (optional)">
        <ActivityQuantityInput
          amount={row.amount}
          onAmountChange={(amount) => change({ amount })}
          onRateChange={(amountRate) => change({ amountRate })}
          onUnitChange={(amountUnit) => change({ amountUnit })}
          rates={rateOptions}
          selectedRate={rateOptions.find(({ id }) => id === row.amountRate)}
          selectedUnit={unitOptions.find(({ id }) => id === row.amountUnit)}
          units={unitOptions}
        />
      </FormGroup>
      <FormGroup label="Duration (optional)">
        <NumericInput
          disabled={isTotal}
          display="block"
          min={0}
          name="duration"
          onChange={({ target }) => change({ duration: target.value })}
          size="large"
          suffix={
            <SuffixMenu content={durationChoices} disabled={!unitOptions.length}>
              {durationNames[row.durationUnit] ?? "--"}
            </SuffixMenu>
          }
          value={row.duration}
        />
      </FormGroup>
    </ColumnPair>
  );
};
