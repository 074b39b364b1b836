/*
 * Ties a chooser of one field to a form, which knows the row by `name`. The query fills the
 * options, and the props that the form group hands to `render` connect the chooser to the form's
 * value.
 */
import { getBasicFieldsData } from "@/collection/graphql/fields";
import { useReading } from "@/collection/graphql/useReading";
import { getRetryProps, ValueChooser } from "@/components/chooser";
import { ControlledFormGroup } from "@/components/ro-ru/form";

/** A form's row that holds the id of one of the farm's fields, or null. */
export const FieldRow = ({ name }: { name: string }) => {
  const { data, hasFailed, isLoading, readAgain } = useReading(getBasicFieldsData);
  // Empty until there is data. The name is only the label.
  const options = data?.fields.map((field) => ({ label: field.name, value: field.id })) ?? [];
  return (
    <ControlledFormGroup
      name={name}
      render={({ field }) => (
        <ValueChooser
          isClearable
          isLoading={isLoading}
          placeholder="Select field"
          {...getRetryProps({ error: hasFailed, refetch: readAgain })}
          {...field}
          options={options}
        />
      )}
    />
  );
};
