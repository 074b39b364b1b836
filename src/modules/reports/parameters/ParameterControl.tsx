/*
 * Picks the control for a parameter by its type and holds those for booleans and whole numbers
 * itself. The props go on unchanged, so each control reports through the same `onChange`, and what
 * it reports must fit `ReportValue`, which knows no booleans. A new type needs an entry in
 * `controls`; without one the parameter shows nothing in the sidebar.
 */
import { type ComponentType, useState } from "react";
import { Checkbox } from "@/components/ro-ru/choice";
import { NumericInput } from "@/components/ro-ru/input";
import { CommodityFilter } from "./CommodityFilter";
import { DateRangeFilter } from "./DateRangeFilter";
import { FieldFilter } from "./FieldFilter";
import { ActivityTypeFilter, FieldGroupFilter, LandAgreementFilter } from "./listFilters";
import type { ParameterProps } from "./ParameterProps";
import { ParameterRow } from "./ParameterRow";
import { DropdownFilter, MonthFilter, YearFilter } from "./selectFilters";

/**
 * The state goes out as text, and "false" is not empty, so a box that is unticked again is still
 * sent by `toEntries`.
 */
const BooleanFilter = ({ onChange, parameter: { id, title } }: ParameterProps) => (
  <ParameterRow>
    <Checkbox label={title} name={id} onChange={({ target }) => onChange(String(target.checked))} />
  </ParameterRow>
);

/**
 * A typed "0" is sent, since it is text and not the number 0, while a cleared input gives "" and
 * is left out.
 */
const IntegerFilter = ({ onChange, parameter: { id, title } }: ParameterProps) => {
  const [text, setText] = useState("");
  return (
    <ParameterRow title={title}>
      <NumericInput
        display="block"
        name={id}
        onChange={({ target }) => {
          setText(target.value);
          onChange(target.value);
        }}
        type="integer"
        value={text}
      />
    </ParameterRow>
  );
};

const controls: Partial<Record<string, ComponentType<ParameterProps>>> = {
  activity_types: ActivityTypeFilter,
  boolean: BooleanFilter,
  commodities: CommodityFilter,
  date_range: DateRangeFilter,
  dropdown: DropdownFilter,
  field_groups: FieldGroupFilter,
  fields: FieldFilter,
  int: IntegerFilter,
  land_agreements: LandAgreementFilter,
  month: MonthFilter,
  year: YearFilter,
};

/** The control of a parameter's type. One that nobody knows here keeps its default. */
export const ParameterControl = (props: ParameterProps) => {
  const Control = controls[props.parameter.type];
  return Control && <Control {...props} />;
};
