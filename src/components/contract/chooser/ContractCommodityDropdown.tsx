import { useCommodities } from "@/collection/graphql/commodities";
import { getRetryProps, ValueChooser, type ValueFieldProps } from "@/components/chooser";

/** Chooses a commodity, the farm's own before the others. */
export const ContractCommodityDropdown = (props: ValueFieldProps<number>) => {
  const { commodities, hasFailed, isLoading, readAgain } = useCommodities();
  return (
    <ValueChooser
      {...props}
      {...getRetryProps({ hasFailed, readAgain })}
      isClearable
      isLoading={isLoading}
      options={commodities.map(({ id, name }) => ({ label: name, value: id }))}
    />
  );
};
