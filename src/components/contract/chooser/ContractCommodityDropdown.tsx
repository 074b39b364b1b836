import { useCommodities } from "@/collection/graphql/commodities";
import { getRetryProps, ValueChooser, type ValueFieldProps } from "@/components/chooser";

/** The commodity of land that bears nothing to sell. */
const FALLOW = -2;

/** Chooses a commodity that can be sold, the farm's own before the others. */
export const ContractCommodityDropdown = (props: ValueFieldProps<number>) => {
  const { commodities, hasFailed, isLoading, readAgain } = useCommodities();
  // A stored contract may have it all the same.
  const sold = commodities.filter(({ id }) => id !== FALLOW || id === props.value);
  return (
    <ValueChooser
      {...props}
      {...getRetryProps({ hasFailed, readAgain })}
      isClearable
      isLoading={isLoading}
      options={sold.map(({ id, name }) => ({ label: name, value: id }))}
    />
  );
};
