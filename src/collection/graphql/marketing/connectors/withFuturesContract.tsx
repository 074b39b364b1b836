import { useQuery } from "@apollo/client/react";
import type { ComponentType } from "react";
import { marketingClient } from "@/collection/graphql/clients";
import { GET_FUTURES_CONTRACT } from "../queries/getFuturesContract";

interface FuturesScope {
  /** Of a commodity; asked for only without a symbol. */
  commodity?: number;
  /** Of a futures month, as in "ZCZ25". */
  symbol?: string;
}

const useFuturesContract = ({ commodity, symbol }: FuturesScope) => {
  const { data, error, loading } = useQuery(GET_FUTURES_CONTRACT, {
    client: marketingClient,
    variables: symbol ? { symbol } : { commodity },
  });
  return { contract: data?.contract, error, loading };
};

export interface FuturesContractProps {
  data: ReturnType<typeof useFuturesContract>;
}

/** Gives a component the quote of a futures month, or of a commodity's nearest one. */
export const withFuturesContract = <Props extends FuturesScope>(
  Component: ComponentType<Props & FuturesContractProps>,
) => {
  const WithFuturesContract = (props: Props) => (
    <Component {...props} data={useFuturesContract(props)} />
  );
  return WithFuturesContract;
};
