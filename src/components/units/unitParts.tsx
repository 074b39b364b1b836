import type { ComponentType, ReactNode } from "react";

/** What an amount with its unit is made of. */
export interface UnitParts {
  Acre: ComponentType;
  Amount: ComponentType<{ amount: ReactNode }>;
  Separator: ComponentType<{ separatorType: "acre" | "unit" }>;
  Unit: ComponentType<{ unit: ReactNode }>;
}

export const defaultParts: UnitParts = {
  Acre: () => <span className="acre">ac</span>,
  Amount: ({ amount }) => <span className="amount">{amount}</span>,
  Separator: ({ separatorType }) => (
    <span className={`separator separator-${separatorType}`}>/</span>
  ),
  Unit: ({ unit }) => <span className="unit">{unit}</span>,
};
