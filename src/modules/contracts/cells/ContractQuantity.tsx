import type { MinimalCashContractFragment } from "@/collection/graphql/generated";
import { ContractUnit } from "@/components/units";
import { roundDecimal } from "@/lib/decimal";

interface ContractQuantityProps {
  contract: Pick<MinimalCashContractFragment, "quantityUnit">;
  quantity?: number | null;
}

const wholeNumbers = new Intl.NumberFormat("en-US");
const fractions = new Intl.NumberFormat("en-US", { minimumFractionDigits: 2 });

/** Whole amounts without decimals, all others with two. */
const writeQuantity = (quantity: number) => {
  const rounded = roundDecimal(quantity, 2);
  return (Number.isInteger(rounded) ? wholeNumbers : fractions).format(rounded);
};

/** An amount of grain in the contract's unit. */
export const ContractQuantity = ({ contract, quantity }: ContractQuantityProps) =>
  quantity === null || quantity === undefined ? (
    "--"
  ) : (
    <ContractUnit amount={writeQuantity(Number(quantity))} contract={contract} />
  );
