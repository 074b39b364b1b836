/*
 * Gives a component an editFuturesContract prop that changes a contract and then refreshes the
 * same two queries as creating one.
 */
import type { ComponentType } from "react";
import { EDIT_FUTURES_CONTRACT } from "../mutations/editFuturesContract";
import { useMarketingMutation } from "./useMarketingMutation";

/**
 * Unlike createFuturesContract, this takes the whole variables object, not the bare input.
 */
const useEditFuturesContract = () =>
  useMarketingMutation(EDIT_FUTURES_CONTRACT, ["FuturesContracts", "MarketedCrop"]);

export interface EditFuturesContractProps {
  editFuturesContract: ReturnType<typeof useEditFuturesContract>;
}

export const withEditFuturesContract = <Props extends object>(
  Component: ComponentType<Props & EditFuturesContractProps>,
) => {
  const WithEditFuturesContract = (props: Props) => (
    <Component {...props} editFuturesContract={useEditFuturesContract()} />
  );
  return WithEditFuturesContract;
};
