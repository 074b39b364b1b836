/*
 * Lays out an amount, a separator and a unit from replaceable parts. The unit is drawn in each
 * case, while "per" decides whether the slash stands before it or after it, followed by the acre.
 */
import type { ElementType, ReactNode } from "react";
import { BaseElement, type BaseElementProps } from "@/components/ra-di";
import { Spacing } from "@/components/ro-ru/constants";
import { defaultParts, type UnitParts } from "./unitParts";

export interface UnitProps extends Omit<BaseElementProps<"span">, "as" | "children"> {
  /**
   * Zero is drawn; null and undefined leave the amount out, but not the separator.
   */
  amount?: ReactNode;
  /** "unit" reads "4.50 / bu", "acre" reads "180 bu / ac". */
  per?: "acre" | "unit";
  unit?: ReactNode;
  as?: ElementType;
  /** Draws some of the parts otherwise. */
  components?: Partial<UnitParts>;
}

/** An amount and its unit in one line. */
export const Unit = ({ amount, as = "span", components, per, unit, ...props }: UnitProps) => {
  // The caller's parts come last and so win, one by one, over the defaults.
  const parts = { ...defaultParts, ...components };
  return (
    <BaseElement as={as} display="inline-flex" gridGap={Spacing.xxsmall} {...props}>
      {amount !== undefined && amount !== null && <parts.Amount amount={amount} />}
      {per === "unit" && <parts.Separator separatorType="unit" />}
      <parts.Unit unit={unit} />
      {per === "acre" && <parts.Separator separatorType="acre" />}
      {per === "acre" && <parts.Acre />}
    </BaseElement>
  );
};
