/*
 * Shows two date pickers and keeps both days in one state, since each change must report the whole
 * range and not just the day that was picked.
 */
import { useState } from "react";
import { DatePicker } from "@/components/ra-di";
import type { ParameterProps } from "./ParameterProps";
import { ParameterRow } from "./ParameterRow";

/** Two days, either of which may be left open. They travel as one text with a comma. */
export const DateRangeFilter = ({ onChange, parameter }: ParameterProps) => {
  // A default of "2023-05-14,2024-05-14" gives both days; without a default both are empty.
  const [days, setDays] = useState(() => {
    const [start = "", end = ""] = String(parameter.default ?? "").split(",");
    return { end, start };
  });
  const choose = (change: Partial<typeof days>) => {
    const next = { ...days, ...change };
    setDays(next);
    // With only a start it sends "2024-01-01,": the comma stays, so the place of a day tells which
    // one it is.
    onChange(`${next.start},${next.end}`);
  };
  return (
    <>
      <ParameterRow title="Start Date">
        <DatePicker
          display="block"
          onChange={(start) => choose({ start: start ?? "" })}
          value={days.start}
        />
      </ParameterRow>
      <ParameterRow title="End Date">
        <DatePicker
          display="block"
          onChange={(end) => choose({ end: end ?? "" })}
          value={days.end}
        />
      </ParameterRow>
    </>
  );
};
