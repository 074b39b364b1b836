/*
 * Turns the units that were read into label and value pairs for the form's selects. The seed units
 * follow the measure type that is passed in, so they change with it on the next render.
 */
import { useCommodityCustomaryUnits } from "@/collection/graphql/commodities";
import { useUnits } from "@/collection/graphql/units";

export interface GenericOption {
  label: string;
  value: string;
}

const seedUnitTypes: GenericOption[] = [
  { label: "Count", value: "COUNT" },
  { label: "Weight", value: "WEIGHT" },
];

/** What the form's unit fields offer; the seed units are those of the measure type. */
export const useCommoditiesUnitsOptions = (seedUnitType?: string | null) => {
  const { data } = useUnits();
  const unitsByType = new Map([
    ["COUNT", data?.seedCountUnits],
    ["WEIGHT", data?.weightUnits],
  ]);
  // No type, an unknown type or units that haven't arrived give an empty list.
  const seedUnits = unitsByType.get(seedUnitType ?? "") ?? [];
  const yieldUnits = useCommodityCustomaryUnits();
  return {
    seedUnits: seedUnits.map((unit): GenericOption => ({ label: unit.display, value: unit.data })),
    seedUnitTypes,
    yieldUnitOptions: yieldUnits.map(
      ({ abbr, name, value }): GenericOption => ({ label: `${name} (${abbr})`, value }),
    ),
  };
};
