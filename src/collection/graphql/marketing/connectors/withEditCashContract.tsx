/*
 * Gives a component an editCashContract prop that changes a contract and then refreshes the same
 * two queries as creating one.
 */
import type { ComponentType } from "react";
import { EDIT_CASH_CONTRACT } from "../mutations/editCashContract";
import { useMarketingMutation } from "./useMarketingMutation";

/**
 * Unlike createCashContract, this takes the whole variables object, not the bare input.
 */
const useEditCashContract = () =>
  useMarketingMutation(EDIT_CASH_CONTRACT, ["CashContracts", "MarketedCrop"]);

export interface EditCashContractProps {
  editCashContract: ReturnType<typeof useEditCashContract>;
}

export const withEditCashContract = <Props extends object>(
  Component: ComponentType<Props & EditCashContractProps>,
) => {
  const WithEditCashContract = (props: Props) => (
    <Component {...props} editCashContract={useEditCashContract()} />
  );
  return WithEditCashContract;
};
