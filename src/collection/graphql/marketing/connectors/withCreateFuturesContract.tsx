/*
 * Gives a component a createFuturesContract prop that stores a futures contract and then refreshes
 * the contract list and the marketed crop.
 */
import type { ComponentType } from "react";
import type { FuturesContractInput } from "@/collection/graphql/generated";
import { CREATE_FUTURES_CONTRACT } from "../mutations/createFuturesContract";
import { useMarketingMutation } from "./useMarketingMutation";

const useCreateFuturesContract = () => {
  const send = useMarketingMutation(CREATE_FUTURES_CONTRACT, ["FuturesContracts", "MarketedCrop"]);
  // Callers pass the contract alone; the mutation expects it in a variable named input.
  return (input: FuturesContractInput) => send({ input });
};

/**
 * The type is taken from the hook, so the prop follows its signature.
 */
export interface CreateFuturesContractProps {
  createFuturesContract: ReturnType<typeof useCreateFuturesContract>;
}

export const withCreateFuturesContract = <Props extends object>(
  Component: ComponentType<Props & CreateFuturesContractProps>,
) => {
  const WithCreateFuturesContract = (props: Props) => (
    <Component {...props} createFuturesContract={useCreateFuturesContract()} />
  );
  return WithCreateFuturesContract;
};
