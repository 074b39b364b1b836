import { useUnits } from "@/collection/graphql/units";

type AreaUnit = "ACRE" | "HECTARE" | "SQUARE_METER";

interface LandAreaUnitProps {
  value: AreaUnit;
  /** Shown for a unit that the server has no text for. */
  defaultUnit?: AreaUnit;
}

/** The short text of an area unit: "ac", "ha". */
export const LandAreaUnit = ({ value, defaultUnit = "ACRE" }: LandAreaUnitProps) => {
  const { findEnumValue } = useUnits();
  const textOf = (unit: AreaUnit) => findEnumValue("LandAreaUnit", unit)?.display;
  return textOf(value) ?? textOf(defaultUnit);
};
