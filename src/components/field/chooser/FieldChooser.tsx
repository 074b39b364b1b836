/*
 * Lets the user choose several of the farm's fields from a list that can be searched by name. A
 * query supplies the fields, which are sorted into options, while the choice itself goes in
 * through `value` and out through `onChange`. The small helpers settle what a search matches and
 * how a chosen field reads, and the loading state of the query also disables the control.
 */
import { sortBy } from "lodash-es";
import { useEffect, useMemo, useRef } from "react";
import type { ValueContainerProps } from "react-select";
import { getBasicFieldsData } from "@/collection/graphql/fields";
import type { BasicFieldFragment } from "@/collection/graphql/generated";
import { useReading } from "@/collection/graphql/useReading";
import { getRetryProps } from "@/components/chooser";
import { Chooser, components } from "@/components/ro-ru/picker";
import { writeDecimals } from "@/lib/decimal";

interface FieldChooserProps {
  value?: readonly BasicFieldFragment[] | BasicFieldFragment;
  /** Gets all chosen fields, not just the one that was added. */
  onChange?: (fields: readonly BasicFieldFragment[]) => void;
  /** Tells the chosen fields' acres beside their names. */
  hasAcreage?: boolean;
  isDisabled?: boolean;
}

/**
 * Looks in the name alone, at any position and in any case: "rth" finds "North". The picker's own
 * filter would search the option's value too, here the id, so that digits would find unrelated
 * fields.
 */
const matchesText = ({ data }: { data: BasicFieldFragment }, text: string) =>
  data.name.toLowerCase().includes(text.toLowerCase());

const describe = ({ name, acreage }: BasicFieldFragment) =>
  `${name} · ${writeDecimals(acreage, 2)} ac`;

/**
 * Takes the remove button from each chosen field while the chooser is disabled. It stands outside
 * the component because a new function at each render would be a new component type, which React
 * mounts afresh.
 */
const withoutRemoval = { MultiValueRemove: () => null };

/** The fields chosen so far. They scroll where they are many, down to each new one. */
const ChosenFields = (props: ValueContainerProps<BasicFieldFragment, true>) => {
  const box = useRef<HTMLDivElement>(null);
  const count = props.getValue().length;
  // Starts at the first count, so fields that are chosen from the beginning cause no scrolling. It
  // is a ref, as a change to it needs no render.
  const lastCount = useRef(count);

  useEffect(() => {
    if (box.current && count > lastCount.current) box.current.scrollTop = box.current.scrollHeight;
    // Must follow removals as well: going from 4 to 3 and back to 4, the last step would otherwise
    // compare 4 with 4 and not scroll.
    lastCount.current = count;
  }, [count]);

  return <components.ValueContainer {...props} innerProps={{ ...props.innerProps, ref: box }} />;
};

/** Chooses any number of the farm's fields. */
export const FieldChooser = ({
  value,
  onChange,
  hasAcreage = true,
  isDisabled = false,
}: FieldChooserProps) => {
  const { data, hasFailed, isLoading, readAgain } = useReading(getBasicFieldsData, {
    fetchPolicy: "cache-first",
  });
  const fields = data?.fields;
  // In small letters, so that "ash" stands before "Birch". Without data `sortBy` gives an empty
  // list.
  const options = useMemo(() => sortBy(fields, ({ name }) => name.toLowerCase()), [fields]);

  return (
    <Chooser
      isMulti
      components={{ ValueContainer: ChosenFields, ...(isDisabled && withoutRemoval) }}
      filterOption={matchesText}
      formatOptionLabel={(field, { context }) =>
        context === "value" && hasAcreage ? describe(field) : field.name
      }
      getOptionLabel={({ name }) => name}
      getOptionValue={({ id }) => String(id)}
      isClearable={false}
      isDisabled={isDisabled || isLoading}
      isLoading={isLoading}
      onChange={(chosen) => onChange?.(chosen)}
      options={options}
      placeholder="Select field"
      value={value}
      {...getRetryProps({ hasFailed, readAgain })}
    />
  );
};
