/*
 * Gives a component an editOptionsContract prop that changes a contract and then refreshes the
 * same two queries as creating one.
 */
import type { ComponentType } from "react";
import { EDIT_OPTIONS_CONTRACT } from "../mutations/editOptionsContract";
import { useMarketingMutation } from "./useMarketingMutation";

/**
 * Unlike createOptionsContract, this takes the whole variables object, not the bare input.
 */
const useEditOptionsContract = () =>
  useMarketingMutation(EDIT_OPTIONS_CONTRACT, ["OptionsContracts", "MarketedCrop"]);

export interface EditOptionsContractProps {
  editOptionsContract: ReturnType<typeof useEditOptionsContract>;
}

export const withEditOptionsContract = <Props extends object>(
  Component: ComponentType<Props & EditOptionsContractProps>,
) => {
  const WithEditOptionsContract = (props: Props) => (
    <Component {...props} editOptionsContract={useEditOptionsContract()} />
  );
  return WithEditOptionsContract;
};
