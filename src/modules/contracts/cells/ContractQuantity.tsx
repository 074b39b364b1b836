import type { MinimalCashContractFragment } from "@/collection/graphql/generated";
import { ContractUnit } from "@/components/units";
import { roundDecimal } from "@/lib/decimal";

interface ContractQuantityProps {
  contract: Pick<MinimalCashContractFragment, "quantityUnit">;
  quantity?: number | null;
}

/** Whole amounts without decimals, all others with two. */
const writeQuantity = (quantity: number) => {
  const rounded = roundDecimal(quantity, 2);
  const minimumFractionDigits = Number.isInteger(rounded) ? 0 : 2;
  return rounded.toLocaleString("en-US", { minimumFractionDigits });
};

/** An amount of grain in the contract's unit. */
export const ContractQuantity = ({ contract, quantity }: ContractQuantityProps) =>
  quantity === null || quantity === undefined ? (
    "--"
  ) : (
    <ContractUnit amount={writeQuantity(Number(quantity))} contract={contract} />
  );
