/*
 * Shows a checkbox for each column that may be left out, all ticked at first. The state holds the
 * ids left out, not those kept, so each toggle works out anew which columns stay and reports them.
 */
import { useState } from "react";
import type { ToggleableColumn } from "@/collection/graphql/reports";
import { Checkbox } from "@/components/ro-ru/choice";
import { ParameterRow } from "./ParameterRow";

interface ColumnFilterProps {
  columns: readonly ToggleableColumn[];
  /** Gets the ids of all that stay, in the report's order. */
  onChange: (columns: string[]) => void;
}

/** Leaves out columns that nobody needs. */
export const ColumnFilter = ({ columns, onChange }: ColumnFilterProps) => {
  const [left, setLeft] = useState<readonly string[]>([]);
  const toggle = (id: string) => {
    const next = left.includes(id) ? left.filter((one) => one !== id) : [...left, id];
    setLeft(next);
    // Goes through the full `columns`, so required ones are reported too: of a, b, c without b it
    // gives a, c.
    onChange(columns.flatMap((column) => (next.includes(column.id) ? [] : column.id)));
  };
  const optional = columns.filter(({ required }) => !required);
  if (!optional.length) return null;
  return (
    <ParameterRow aria-label="Report Fields" role="group" title="Report Fields">
      {optional.map(({ id, title }) => (
        <Checkbox
          key={id}
          checked={!left.includes(id)}
          label={title}
          name={id}
          onChange={() => toggle(id)}
        />
      ))}
    </ParameterRow>
  );
};
