/*
 * Defines the pieces from which an amount with its unit is put together, and a plain span for
 * each. A replacement has to take the same props as the piece it stands for.
 */
import type { ComponentType, ReactNode } from "react";

/** What an amount with its unit is made of. */
export interface UnitParts {
  Acre: ComponentType;
  Amount: ComponentType<{ amount: ReactNode }>;
  Separator: ComponentType<{ separatorType: "acre" | "unit" }>;
  Unit: ComponentType<{ unit: ReactNode }>;
}

const DefaultAcre: UnitParts["Acre"] = () => <span className="acre">ac</span>;

const DefaultAmount: UnitParts["Amount"] = ({ amount }) => <span className="amount">{amount}</span>;

/**
 * The type changes just the class, such as "separator-acre"; the sign stays a slash.
 */
const DefaultSeparator: UnitParts["Separator"] = ({ separatorType }) => (
  <span className={`separator separator-${separatorType}`}>/</span>
);

const DefaultUnit: UnitParts["Unit"] = ({ unit }) => <span className="unit">{unit}</span>;

export const defaultParts: UnitParts = {
  Acre: DefaultAcre,
  Amount: DefaultAmount,
  Separator: DefaultSeparator,
  Unit: DefaultUnit,
};
