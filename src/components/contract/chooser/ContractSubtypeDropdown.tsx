import { useUnits } from "@/collection/graphql/units";
import { ValueChooser, type ValueFieldProps } from "@/components/chooser";

interface ContractSubtypeDropdownProps extends ValueFieldProps<string> {
  /** The kind of contract whose types are offered. */
  contractType: "CashContract" | "FuturesContract" | "OptionsContract";
}

/** Contracts of other types come from buyers only. */
const offeredTypes = new Set([
  ...["BASIS", "CASH", "HEDGE_TO_ARRIVE", "OTHER", "SPOT"],
  ...["LONG_FUTURES", "SHORT_FUTURES"],
  ...["LONG_CALL", "LONG_PUT", "SHORT_CALL", "SHORT_PUT"],
]);

export const ContractSubtypeDropdown = ({
  contractType,
  ...props
}: ContractSubtypeDropdownProps) => {
  const types = useUnits().getEnumAsOptions(`${contractType}Type`);
  return <ValueChooser {...props} options={types.filter(({ value }) => offeredTypes.has(value))} />;
};
