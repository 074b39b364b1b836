import { getAllPeople } from "@/collection/graphql/people";
import { useReading } from "@/collection/graphql/useReading";
import { chooserStyles, getRetryProps } from "@/components/chooser";
import { Chooser } from "@/components/ro-ru/picker";
import { isNative } from "@/mobile";

interface PeopleChooserProps {
  /** Leaves out those who could not see their work. */
  hasAccessOnly: boolean;
  /** A work order is for one person. */
  isMulti: boolean;
  /** Gets the ids of all chosen people. */
  onChange: (people: number[]) => void;
  /** The ids of the chosen people. */
  value: readonly number[];
}

/** Who did the work, or is to do it. */
export const PeopleChooser = ({ hasAccessOnly, isMulti, onChange, value }: PeopleChooserProps) => {
  const { data, isLoading, ...reading } = useReading(getAllPeople, { fetchPolicy: "cache-first" });
  const people = data?.people.filter(({ role }) => !hasAccessOnly || role !== "no_access") ?? [];

  return (
    <Chooser
      {...getRetryProps(reading)}
      getOptionLabel={({ name }) => name}
      getOptionValue={({ id }) => String(id)}
      isLoading={isLoading}
      isMulti={isMulti}
      isSearchable={!isNative()}
      onChange={(chosen) => onChange([chosen ?? []].flat().map(({ id }) => id))}
      options={people}
      styles={chooserStyles}
      value={people.filter(({ id }) => value.includes(id))}
    />
  );
};
