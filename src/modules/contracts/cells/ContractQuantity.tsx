import type { MinimalCashContractFragment } from "@/collection/graphql/generated";
import { ContractUnit } from "@/components/units";
import { writeQuantity } from "./writeQuantity";

interface ContractQuantityProps {
  contract: Pick<MinimalCashContractFragment, "quantityUnit">;
  quantity?: number | null;
}

/** An amount of grain in the contract's unit. */
export const ContractQuantity = ({ contract, quantity }: ContractQuantityProps) =>
  quantity === null || quantity === undefined ? (
    "--"
  ) : (
    <ContractUnit amount={writeQuantity(Number(quantity))} contract={contract} />
  );
