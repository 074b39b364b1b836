/*
 * Keeps the form's `fields` as bare ids while the chooser works with whole fields: ids are looked
 * up among the loaded fields on the way in, and taken out of the chosen fields on the way out.
 */
import { useFieldData } from "@/collection/graphql/fields";
import { FieldChooser } from "@/components/field/chooser";
import { ControlledFormGroup } from "@/components/ro-ru/form";

interface ChosenFieldsProps {
  ids: readonly number[];
  onChange: (ids: number[]) => void;
}

const ChosenFields = ({ ids, onChange }: ChosenFieldsProps) => {
  // Until there are fields, the chooser gets undefined instead of an empty list.
  const { fields } = useFieldData();
  return (
    <FieldChooser
      onChange={(chosen) => onChange(chosen.map(({ id }) => id))}
      value={fields?.filter(({ id }) => ids.includes(id))}
    />
  );
};

/** The land that the agreement is about. */
export const FieldsFieldset = () => (
  <ControlledFormGroup
    name="fields"
    render={({ field }) => <ChosenFields ids={field.value} onChange={field.onChange} />}
    stretch
  />
);
