/*
 * Writes an amount together with the contract's unit. Zero is an amount and is written as one;
 * only null and undefined become dashes.
 */
import type { MinimalCashContractFragment } from "@/collection/graphql/generated";
import { ContractUnit } from "@/components/units";
import { formatHundredths } from "@/lib/format";

interface ContractQuantityProps {
  contract: Pick<MinimalCashContractFragment, "quantityUnit">;
  quantity?: number | null;
}

/** An amount of grain in the contract's unit. */
export const ContractQuantity = ({ contract, quantity }: ContractQuantityProps) =>
  quantity === null || quantity === undefined ? (
    "--"
  ) : (
    <ContractUnit amount={formatHundredths(Number(quantity))} contract={contract} />
  );
