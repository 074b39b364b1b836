/*
 * Offers the states a contract can be set to. Contracts of the user's own get a fixed pair, while
 * those from a partner get the states listed with the units.
 */
import { useUnits } from "@/collection/graphql/units";
import { ValueChooser, type ValueFieldProps } from "@/components/chooser";
import { contractEnums } from "@/lib/marketing-format";

interface ContractStatusDropdownProps extends ValueFieldProps<string> {
  /** The contract came from its buyer, who knows more states. */
  isPartner?: boolean;
}

const { CLOSED, OPEN, PENDING } = contractEnums;

const ownStatuses = [
  { label: "Open", value: OPEN },
  { label: "Closed", value: CLOSED },
];

export const ContractStatusDropdown = ({ isPartner, ...props }: ContractStatusDropdownProps) => {
  const { getEnumAsOptions } = useUnits();
  // Pending is left out for partners too, so it can't be picked here.
  const all = getEnumAsOptions("ContractStatus").filter(({ value }) => value !== PENDING);
  return <ValueChooser {...props} options={isPartner ? all : ownStatuses} />;
};
