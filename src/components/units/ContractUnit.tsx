/*
 * Picks the unit for a contract in three steps: the contract's own quantity unit, then the yield
 * unit of its commodity, then the default. The last two are left to the yield unit component.
 */
import { useCommodityCustomaryUnits } from "@/collection/graphql/commodities";
import { CommodityYieldUnit, type YieldingCommodity } from "./CommodityYieldUnit";
import { Unit, type UnitProps } from "./Unit";

interface MeasuredContract {
  __typename?: string;
  quantityUnit?: string | null;
  commodity?: YieldingCommodity | null;
  marketedCrop?: { commodity?: YieldingCommodity | null } | null;
}

interface ContractUnitProps extends Omit<UnitProps, "unit"> {
  contract?: MeasuredContract | null;
  defaultUnit?: string;
}

/**
 * An underlying contract holds its commodity directly, other contracts through their marketed
 * crop.
 */
const commodityOf = (contract?: MeasuredContract | null) =>
  contract?.__typename === "UnderlyingContract"
    ? contract.commodity
    : contract?.marketedCrop?.commodity;

/** An amount in the unit of a contract's quantity, else in that of its commodity. */
export const ContractUnit = ({ contract, defaultUnit = "bu", ...props }: ContractUnitProps) => {
  const units = useCommodityCustomaryUnits();
  // A contract with "POUND" reads "lb", whatever its commodity is measured in.
  const quantityUnit = units.find(({ value }) => value === contract?.quantityUnit);
  if (quantityUnit) return <Unit {...props} unit={quantityUnit.abbr} />;
  return (
    <CommodityYieldUnit {...props} commodity={commodityOf(contract)} defaultUnit={defaultUnit} />
  );
};
