/*
 * Loads activity types, field groups or land agreements and offers them in one shared multiple
 * choice. Each exported filter turns its records into pairs of label and id, and `ListFilter`
 * reports the chosen ids as an array. The array matters: even an empty one is truthy, so
 * `toEntries` sends it as an empty text, where an empty string would be left out.
 */
import { useActivityTypes } from "@/collection/graphql/activities";
import { useAgreements } from "@/collection/graphql/agreements";
import { useFieldGroups } from "@/collection/graphql/fieldGroups";
import { chooserStyles } from "@/components/chooser";
import { Chooser } from "@/components/ro-ru/picker";
import type { ParameterProps } from "./ParameterProps";
import { ParameterRow } from "./ParameterRow";

interface ListFilterProps extends ParameterProps {
  isLoading: boolean;
  options: { label: string; value: number }[];
}

/** Chooses any number of records. An emptied list is told to the server, too. */
const ListFilter = ({ isLoading, onChange, options, parameter }: ListFilterProps) => (
  <ParameterRow title={parameter.title}>
    <Chooser
      isLoading={isLoading}
      isMulti
      onChange={(chosen) => onChange(chosen.map(({ value }) => value))}
      options={options}
      placeholder="Type to search..."
      styles={chooserStyles}
    />
  </ParameterRow>
);

const toOption = ({ id, name }: { id: number; name: string }) => ({ label: name, value: id });

export const ActivityTypeFilter = (props: ParameterProps) => {
  const { activityTypes = [], isLoading } = useActivityTypes();
  // Archived types can't be chosen. While the query has no data, the default `[]` keeps `filter`
  // working.
  const current = activityTypes.filter(({ isArchived }) => !isArchived);
  return <ListFilter {...props} isLoading={isLoading} options={current.map(toOption)} />;
};

export const FieldGroupFilter = (props: ParameterProps) => {
  const { fieldGroups, loading } = useFieldGroups();
  return <ListFilter {...props} isLoading={loading} options={fieldGroups.map(toOption)} />;
};

/** Agreements have no names: their fields tell them apart. */
export const LandAgreementFilter = (props: ParameterProps) => {
  const { data, isLoading } = useAgreements();
  // Agreement 12 on the fields North and South reads "12 · North, South".
  const options = (data?.agreements ?? []).map(({ fields, id }) => ({
    label: `${id} · ${fields.map(({ name }) => name).join(", ")}`,
    value: id,
  }));
  return <ListFilter {...props} isLoading={isLoading} options={options} />;
};
