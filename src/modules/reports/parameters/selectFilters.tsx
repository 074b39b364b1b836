/*
 * Builds drop-downs for years, months and the choices that a parameter brings along. The exported
 * filters only make the options, and `SelectFilter` holds the selected value and reports
 * `target.value` after each change.
 */
import { useState } from "react";
import { Select, type SelectOption } from "@/components/ro-ru/choice";
import { naturalSort } from "@/lib/format";
import type { ParameterProps } from "./ParameterProps";
import { ParameterRow } from "./ParameterRow";

interface SelectFilterProps extends ParameterProps {
  options: readonly SelectOption[];
}

/** One of a few values. It starts with the default, or the first where that isn't offered. */
const SelectFilter = ({ onChange, options, parameter }: SelectFilterProps) => {
  const [value, setValue] = useState(parameter.default ?? undefined);
  return (
    <ParameterRow title={parameter.title}>
      <Select
        block
        name={parameter.id}
        onChange={({ target }) => {
          setValue(target.value);
          onChange(target.value);
        }}
        options={options}
        value={value}
      />
    </ParameterRow>
  );
};

const YEARS = 10;

export const YearFilter = (props: ParameterProps) => {
  const nextYear = new Date().getFullYear() + 1;
  // Newest first: in 2024 the list runs from 2025 down to 2016.
  const years = Array.from({ length: YEARS }, (_, index) => nextYear - index);
  const options = years.map((year) => ({ label: String(year), value: year }));
  return <SelectFilter {...props} options={options} />;
};

const nameMonth = new Intl.DateTimeFormat(undefined, { month: "long" });

export const MonthFilter = (props: ParameterProps) => {
  // `Date` counts months from 0 but the values count from 1, so index 0 gives January with the
  // value 1. The day defaults to the first, so no month runs over into the next.
  const options = Array.from({ length: 12 }, (_, month) => ({
    label: nameMonth.format(new Date(2024, month)),
    value: month + 1,
  }));
  return <SelectFilter {...props} options={options} />;
};

export const DropdownFilter = (props: ParameterProps) => {
  const { choices = [] } = props.parameter;
  // `sort` works in place, so it gets a copy; otherwise it would reorder the parameter's own
  // choices.
  const options = [...choices].sort((a, b) => naturalSort(a.label, b.label));
  return <SelectFilter {...props} options={options} />;
};
