/*
 * Asks for the day on which an agreement begins and for its length as a number with a unit;
 * `getTerm` reads these three values. A cleared date becomes an empty string. The length input
 * admits 0, but `getTerm` tells no term for a length below 1.
 */
import { DatePicker } from "@/components/ra-di";
import { ControlledFormGroup } from "@/components/ro-ru/form";
import { NumericInput } from "@/components/ro-ru/input";
import { Choice } from "./Choice";
import { Pair } from "./Pair";
import { Box, Section } from "./Section";

/**
 * `getTerm` tests for "MONTH" and counts anything else as years, so a further unit would need a
 * branch there.
 */
const units = [
  { label: "years", value: "YEAR" },
  { label: "months", value: "MONTH" },
];

/** From when on and how long a loan or revenue lasts. */
export const StartDateAndTermFieldset = () => (
  <Section title="Duration">
    <Box>
      <ControlledFormGroup
        name="startDate"
        render={({ field: { onChange, ...field } }) => (
          <DatePicker {...field} display="block" onChange={(day) => onChange(day ?? "")} />
        )}
      />
      <Pair label="Term">
        <ControlledFormGroup
          label={undefined}
          name="termLength"
          render={({ field }) => <NumericInput {...field} display="block" min={0} type="integer" />}
        />
        <Choice aria-label="Years or months" name="termUnit" options={units} />
      </Pair>
    </Box>
  </Section>
);
