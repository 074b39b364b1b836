/*
 * Looks up the commodity's yield unit among the customary units and draws its abbreviation.
 */
import { useCommodityCustomaryUnits } from "@/collection/graphql/commodities";
import type { CommodityFragment } from "@/collection/graphql/generated";
import { Unit, type UnitProps } from "./Unit";

export type YieldingCommodity = Pick<CommodityFragment, "defaultYieldUnit">;

interface CommodityYieldUnitProps extends Omit<UnitProps, "unit"> {
  commodity?: YieldingCommodity | null;
  defaultUnit?: string;
}

/** An amount in the unit in which a commodity's yield is told. */
export const CommodityYieldUnit = ({
  commodity,
  defaultUnit = "bu",
  ...props
}: CommodityYieldUnitProps) => {
  const units = useCommodityCustomaryUnits();
  // "HUNDREDWEIGHT" gives "cwt". Without a commodity, or while the units are still unknown,
  // nothing matches and the default is drawn.
  const yieldUnit = units.find(({ value }) => value === commodity?.defaultYieldUnit);
  return <Unit {...props} unit={yieldUnit?.abbr ?? defaultUnit} />;
};
