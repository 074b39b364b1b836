/*
 * Asks for the two years of a lease and shows their distance beside the heading as they are typed.
 * Both inputs are the same but for their name, which is also their key.
 */
import { useFormContext, useWatch } from "react-hook-form";
import { ControlledFormGroup } from "@/components/ro-ru/form";
import { formatCount } from "@/lib/format";
import { Box, Section } from "./Section";
import { YearInput } from "./YearInput";

/** The first and the last crop year of a lease. */
export const LeaseDurationFieldset = () => {
  const { control } = useFormContext();
  // The years may be strings, as `YearInput` hands them on, so they are converted below. Text that
  // is no number becomes NaN, which fails the comparison with 0 and leaves the note out.
  const [startYear, endYear] = useWatch({ control, name: ["startYear", "endYear"] });
  const years = Number(endYear) - Number(startYear);
  return (
    <Section note={years >= 0 && formatCount(years, "crop year")} title="Lease duration">
      <Box>
        {["startYear", "endYear"].map((name) => (
          <ControlledFormGroup
            key={name}
            name={name}
            render={({ field }) => <YearInput {...field} display="block" />}
          />
        ))}
      </Box>
    </Section>
  );
};
