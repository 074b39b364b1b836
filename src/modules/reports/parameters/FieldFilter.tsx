/*
 * Keeps the chosen field records for the chooser, which gets them back through `value`, and passes
 * on only their ids: fields 4 and 9 become "4,9", and none becomes an empty text, which
 * `toEntries` drops.
 */
import { useState } from "react";
import type { BasicFieldFragment } from "@/collection/graphql/generated";
import { FieldChooser } from "@/components/field/chooser";
import type { ParameterProps } from "./ParameterProps";
import { ParameterRow } from "./ParameterRow";

export const FieldFilter = ({ onChange, parameter: { title } }: ParameterProps) => {
  const [fields, setFields] = useState<readonly BasicFieldFragment[]>([]);
  return (
    <ParameterRow title={title}>
      <FieldChooser
        hasAcreage={false}
        onChange={(chosen) => {
          setFields(chosen);
          onChange(chosen.map(({ id }) => id).join());
        }}
        value={fields}
      />
    </ParameterRow>
  );
};
