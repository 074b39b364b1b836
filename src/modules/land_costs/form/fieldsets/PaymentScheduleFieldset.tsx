/*
 * Edits the list of payment schedules, a box for each, with interval, day, amount and dates.
 * `paymentMonth` steers the day rows: null means payments by the month and asks for a day alone, a
 * number means payments by the year and asks for month and day. Choosing a period writes that
 * value, and choosing a month may reset the day. The two dates are checked again when the
 * agreement's own term moves.
 */
import { range } from "lodash-es";
import { useEffect } from "react";
import { useFieldArray, useFormContext, useWatch } from "react-hook-form";
import { DatePicker } from "@/components/ra-di";
import { Button } from "@/components/ro-ru/button";
import { ControlledFormGroup } from "@/components/ro-ru/form";
import { countDays, getTerm } from "../agreementTerm";
import { createSchedule } from "../paymentSchema";
import { Amount } from "./Amount";
import { Choice } from "./Choice";
import { Pair } from "./Pair";
import { RentNote } from "./RentNote";
import { Box, Section } from "./Section";

/**
 * The values are numbers here, but a choice reports a string, which is why the code below converts
 * with `Number` before it compares or counts.
 */
const toOptions = (numbers: readonly number[]) =>
  numbers.map((value) => ({ label: String(value), value }));

/**
 * `range` leaves out its end, so this is 1 to 20.
 */
const intervals = toOptions(range(1, 21));

const periods = [
  { label: "months", value: "MONTH" },
  { label: "years", value: "YEAR" },
];

const rates = [
  { label: "total", value: "TOTAL" },
  { label: "per ac", value: "PER_ACRE" },
];

/**
 * Date counts months from 0 and the form from 1: index 0 gives January with the value 1. Without a
 * day the date is the first of the month, so no month can spill over into the next.
 */
const months = range(12).map((month) => ({
  label: new Date(2019, month).toLocaleDateString("en-US", { month: "long" }),
  value: month + 1,
}));

/**
 * No single month is known here, so the list runs to 31.
 */
const PaymentDay = ({ name }: { name: string }) => (
  <Choice label="On day" name={`${name}.paymentDay`} options={toOptions(range(1, 32))} />
);

/** The day of a payment that comes by the year. */
const PaymentDate = ({ month, name }: { month: number; name: string }) => {
  // `getValues` reads the day when a month is chosen, without drawing the row again for each
  // change of the day.
  const { getValues, setValue } = useFormContext();
  const dayName = `${name}.paymentDay`;
  // The former day may be more than the new month has.
  const checkDay = (chosen: string) => {
    // Day 31 with April chosen is more than 30, so it goes on to the reset; day 28 with February
    // stays. Without the reset the form would keep a day that the list no longer offers.
    if (Number(getValues(dayName)) <= countDays(Number(chosen))) return;
    setValue(dayName, 1, { shouldDirty: true, shouldValidate: true });
  };
  return (
    <Pair label="On day">
      <Choice
        aria-label="Month"
        name={`${name}.paymentMonth`}
        onChange={checkDay}
        options={months}
      />
      <Choice aria-label="Day" name={dayName} options={toOptions(range(1, countDays(month) + 1))} />
    </Pair>
  );
};

/**
 * A cleared date is stored as null, never as undefined.
 */
const Day = ({ label, name }: { label: string; name: string }) => (
  <ControlledFormGroup
    label={label}
    name={name}
    optional={false}
    render={({ field: { onChange, ...field } }) => (
      <DatePicker {...field} display="block" onChange={(day) => onChange(day ?? null)} />
    )}
  />
);

/** A payment's days stay when the agreement becomes shorter, and say what is wrong then. */
const useDaysInTerm = (name: string) => {
  // Has no result; it works through `trigger`, which runs the schema on the two dates and sets or
  // clears their errors.
  const { trigger } = useFormContext();
  const [startYear, endYear, startDate, termLength, termUnit] = useWatch({
    name: ["startYear", "endYear", "startDate", "termLength", "termUnit"],
  });
  // `getTerm` builds a new object each time, so the effect depends on the two strings inside it.
  // While the term can't be told, both are undefined.
  const { first, last } = getTerm({ endYear, startDate, startYear, termLength, termUnit }) ?? {};
  // biome-ignore lint/correctness/useExhaustiveDependencies: for each other term
  useEffect(() => {
    // Also runs when the rows first appear, and when a removal further up gives them another name.
    trigger([`${name}.startDate`, `${name}.endDate`]);
  }, [first, last, name, trigger]);
};

const PaymentRows = ({ name }: { name: string }) => {
  useDaysInTerm(name);
  const { setValue } = useFormContext();
  // Null from the start or from `choosePeriod`, otherwise a number or the string that the month
  // list has reported.
  const month: number | string | null = useWatch({ name: `${name}.paymentMonth` });
  // January is the start for yearly payments. It has 31 days, so whatever day was chosen by the
  // month still fits; null brings the single day list back.
  const choosePeriod = (period: string) =>
    setValue(`${name}.paymentMonth`, period === "YEAR" ? 1 : null, { shouldDirty: true });
  return (
    <>
      <Pair label="Make a payment every">
        <Choice aria-label="Interval" name={`${name}.paymentInterval`} options={intervals} />
        <Choice
          aria-label="Period"
          name={`${name}.paymentPeriod`}
          onChange={choosePeriod}
          options={periods}
        />
      </Pair>
      {month === null ? (
        <PaymentDay name={name} />
      ) : (
        <PaymentDate month={Number(month)} name={name} />
      )}
      <Pair label="For the amount">
        <Amount name={`${name}.amount`} />
        <Choice aria-label="Rate" name={`${name}.amountRate`} options={rates} />
      </Pair>
      <Day label="Starting on" name={`${name}.startDate`} />
      <Day label="Until the date" name={`${name}.endDate`} />
    </>
  );
};

/** When which amounts are paid. */
export const PaymentScheduleFieldset = () => {
  // The new schedule is made from the form's values at the moment of the click.
  const { control, getValues } = useFormContext();
  // The payments have ids of their own.
  const { append, fields, remove } = useFieldArray({
    control,
    keyName: "key",
    name: "paymentSchedules",
  });
  return (
    <Section title="Payment schedule (optional)">
      {fields.map(({ key }, position) => (
        <Box
          key={key}
          onRemove={() => remove(position)}
          title={`Schedule ${position + 1} of ${fields.length}`}
        >
          <PaymentRows name={`paymentSchedules.${position}`} />
        </Box>
      ))}
      <RentNote />
      <div>
        <Button onClick={() => append(createSchedule(getValues()))}>Add payment schedule</Button>
      </div>
    </Section>
  );
};
