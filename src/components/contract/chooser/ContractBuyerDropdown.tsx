/*
 * Offers the buyer names that were read and lets the user add another by typing it. A new name is
 * trimmed before it becomes the value, and blank text can't be created. The field is disabled
 * until the names have been read.
 */
import { getContractBuyerNames } from "@/collection/graphql/contracts";
import { useReading } from "@/collection/graphql/useReading";
import { getRetryProps, getValueProps, type ValueFieldProps } from "@/components/chooser";
import { CreatableChooser } from "@/components/ro-ru/picker";

const toOption = (name: string) => ({ label: name, value: name });

/** Chooses one of the farm's buyers, or names a new one. */
export const ContractBuyerDropdown = ({ disabled, ...props }: ValueFieldProps<string>) => {
  const { data, hasFailed, isLoading, readAgain } = useReading(getContractBuyerNames);
  const names = data?.buyerNames?.map(({ name }) => name) ?? [];
  const { value } = props;
  // A value that isn't among the names is appended, so that a newly created buyer can still be
  // shown as chosen.
  const options = (value && !names.includes(value) ? [...names, value] : names).map(toOption);
  return (
    <CreatableChooser
      placeholder=""
      {...getValueProps({ ...props, disabled: disabled || isLoading }, options)}
      {...getRetryProps({ hasFailed, readAgain })}
      formatCreateLabel={(typed) => `Create ${typed.trim()}`}
      getNewOptionData={(typed, label) => ({ label: String(label), value: typed.trim() })}
      isClearable
      isLoading={isLoading}
      isValidNewOption={(typed) => Boolean(typed.trim())}
    />
  );
};
