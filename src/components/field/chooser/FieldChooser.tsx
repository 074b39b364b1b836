import { sortBy } from "lodash-es";
import { useMemo } from "react";
import { useFieldData } from "@/collection/graphql/fields";
import type { BasicFieldFragment } from "@/collection/graphql/generated";
import { Chooser, components } from "@/components/ro-ru/picker";

interface FieldChooserProps {
  value?: readonly BasicFieldFragment[] | BasicFieldFragment;
  /** Gets all chosen fields. */
  onChange?: (fields: readonly BasicFieldFragment[]) => void;
  /** Tells the chosen fields' acres beside their names. */
  hasAcreage?: boolean;
  isDisabled?: boolean;
}

const matchesText = ({ data }: { data: BasicFieldFragment }, text: string) =>
  data.name.toLowerCase().includes(text.toLowerCase());

const describe = ({ name, acreage }: BasicFieldFragment) => `${name} · ${acreage.toFixed(2)} ac`;

const withoutRemoval = { MultiValueRemove: () => null };

/** Chooses any number of the farm's fields. */
export const FieldChooser = ({
  value,
  onChange,
  hasAcreage = true,
  isDisabled = false,
}: FieldChooserProps) => {
  const { fields } = useFieldData();
  const options = useMemo(() => sortBy(fields, ({ name }) => name.toLowerCase()), [fields]);

  return (
    <Chooser
      isMulti
      components={isDisabled ? withoutRemoval : { MultiValueRemove: components.MultiValueRemove }}
      filterOption={matchesText}
      formatOptionLabel={(field, { context }) =>
        context === "value" && hasAcreage ? describe(field) : field.name
      }
      getOptionLabel={({ name }) => name}
      getOptionValue={({ id }) => String(id)}
      isClearable={false}
      isDisabled={isDisabled || !fields}
      isLoading={!fields}
      onChange={(chosen) => onChange?.(chosen)}
      options={options}
      placeholder="Select field"
      value={value}
    />
  );
};
