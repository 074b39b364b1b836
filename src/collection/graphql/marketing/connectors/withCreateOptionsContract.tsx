/*
 * Gives a component a createOptionsContract prop that stores an options contract and then
 * refreshes the contract list and the marketed crop.
 */
import type { ComponentType } from "react";
import type { OptionsContractInput } from "@/collection/graphql/generated";
import { CREATE_OPTIONS_CONTRACT } from "../mutations/createOptionsContract";
import { useMarketingMutation } from "./useMarketingMutation";

const useCreateOptionsContract = () => {
  const send = useMarketingMutation(CREATE_OPTIONS_CONTRACT, ["OptionsContracts", "MarketedCrop"]);
  // Callers pass the contract alone; the mutation expects it in a variable named input.
  return (input: OptionsContractInput) => send({ input });
};

export interface CreateOptionsContractProps {
  createOptionsContract: ReturnType<typeof useCreateOptionsContract>;
}

export const withCreateOptionsContract = <Props extends object>(
  Component: ComponentType<Props & CreateOptionsContractProps>,
) => {
  // The new prop stands after the spread, so it wins over one of the same name from outside.
  const WithCreateOptionsContract = (props: Props) => (
    <Component {...props} createOptionsContract={useCreateOptionsContract()} />
  );
  return WithCreateOptionsContract;
};
