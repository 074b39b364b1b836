/*
 * Offers the nearby counties in a chooser for several values. The selection belongs to the caller,
 * which gets the whole list again at a change.
 */
import type { CountyFragment } from "@/collection/graphql/generated";
import { GET_COUNTIES } from "@/collection/graphql/prices";
import { useReading } from "@/collection/graphql/useReading";
import { getRetryProps } from "@/components/chooser";
import { Chooser } from "@/components/ro-ru/picker";

interface CountySelectionInputProps {
  onChange: (counties: readonly CountyFragment[]) => void;
  selectedCounties: readonly CountyFragment[];
}

/** Chooses any number of the counties near the farm. */
export const CountySelectionInput = ({ onChange, selectedCounties }: CountySelectionInputProps) => {
  // Until the counties are read, or when that fails, the options are empty. The selected ones come
  // from the caller and don't depend on this reading; after a failure the retry props let the user
  // read again.
  const { data, hasFailed, isLoading, readAgain } = useReading(GET_COUNTIES);
  return (
    <Chooser
      {...getRetryProps({ hasFailed, readAgain })}
      getOptionLabel={({ name, stateAbbr }) => `${name}, ${stateAbbr}`}
      getOptionValue={({ id }) => String(id)}
      hideIndicator
      inputId="counties"
      isClearable={false}
      isLoading={isLoading}
      isMulti
      onChange={onChange}
      options={data?.getCountiesNearby ?? []}
      placeholder="Select counties..."
      value={selectedCounties}
    />
  );
};
