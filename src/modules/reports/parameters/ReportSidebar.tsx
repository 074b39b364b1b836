/*
 * Holds the values of the parameters in one map and asks for nothing until the form is submitted.
 * Each control reports its change to `choose`, which stores it under the parameter's id, and
 * `load` then hands the whole map on as entries. Until then the coloured button shows that the
 * choice may differ from the loaded report.
 */
import { type FormEvent, useState } from "react";
import type { ReportParameter, ToggleableColumn } from "@/collection/graphql/reports";
import { Button } from "@/components/ro-ru/button";
import { Form } from "@/components/ro-ru/form";
import { type Entry, type ReportValue, type ReportValues, toEntries } from "../reportValues";
import { ColumnFilter } from "./ColumnFilter";
import { ParameterControl } from "./ParameterControl";

interface ReportSidebarProps {
  parameters: readonly ReportParameter[];
  columns?: readonly ToggleableColumn[];
  onDataSourceChange: (entries: Entry[]) => void;
}

const selectAll = (columns: readonly ToggleableColumn[]) => columns.map(({ id }) => id);

/** Chooses what a report is asked for, and loads it. */
export const ReportSidebar = ({
  columns = [],
  onDataSourceChange,
  parameters,
}: ReportSidebarProps) => {
  const hasColumns = parameters.length > 0 && columns.length > 0;
  // Read once, when the sidebar mounts, so other parameters need a new mount. "columns" comes last
  // and stays there, as `Map.set` keeps the place of a known key.
  const [values, setValues] = useState<ReportValues>(() => {
    const defaults = parameters.map((one): [string, ReportValue] => [one.id, one.default]);
    return new Map(hasColumns ? [...defaults, ["columns", selectAll(columns).join()]] : defaults);
  });
  // A report with columns starts with a choice of them, which nobody has loaded.
  const [isChanged, setChanged] = useState(hasColumns);

  const choose = (id: string, value: ReportValue) => {
    // React sees a change only in a new map. The copy is made from `current`, so two changes in
    // one go are both kept.
    setValues((current) => new Map(current).set(id, value));
    setChanged(true);
  };
  const load = (event: FormEvent) => {
    event.preventDefault();
    setChanged(false);
    // This is a new array each time, even when the values are the same, and a new list is what
    // runs the report again.
    onDataSourceChange(toEntries(values));
  };

  return (
    <Form onSubmit={load}>
      {parameters.map((parameter) => (
        <ParameterControl
          key={parameter.id}
          onChange={(value) => choose(parameter.id, value)}
          parameter={parameter}
        />
      ))}
      {hasColumns && (
        <ColumnFilter
          columns={columns}
          onChange={(selected) => choose("columns", selected.join())}
        />
      )}
      <Button color={isChanged ? "primary" : "default"} display="block" type="submit">
        Load report
      </Button>
    </Form>
  );
};
