/*
 * Gives a component a createCashContract prop that stores a contract and then refreshes the
 * queries showing it.
 */
import type { ComponentType } from "react";
import type { CashContractInput } from "@/collection/graphql/generated";
import { CREATE_CASH_CONTRACT } from "../mutations/createCashContract";
import { useMarketingMutation } from "./useMarketingMutation";

const useCreateCashContract = () => {
  // These strings are matched against operation names, so renaming either query has to be repeated
  // here.
  const send = useMarketingMutation(CREATE_CASH_CONTRACT, ["CashContracts", "MarketedCrop"]);
  // Wraps the bare input into the mutation's variables, so callers pass the contract alone.
  return (input: CashContractInput) => send({ input });
};

export interface CreateCashContractProps {
  createCashContract: ReturnType<typeof useCreateCashContract>;
}

export const withCreateCashContract = <Props extends object>(
  Component: ComponentType<Props & CreateCashContractProps>,
) => {
  const WithCreateCashContract = (props: Props) => (
    <Component {...props} createCashContract={useCreateCashContract()} />
  );
  return WithCreateCashContract;
};
