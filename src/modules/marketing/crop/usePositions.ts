import { some } from "lodash-es";
import { FUTURES_CONTRACTS, OPTIONS_CONTRACTS } from "@/collection/graphql/contracts";
import type { MarketedCropFragment } from "@/collection/graphql/generated";
import { joinReadings, useReading } from "@/collection/graphql/useReading";

/**
 * Whether the crop has futures and options to show. A farm that goes by a budget price books no more
 * of them, but those that it has still count.
 */
export const usePositions = (crop?: MarketedCropFragment | null) => {
  const mayHaveMore = crop?.allowsSpeculativeContracts ?? false;
  const skip = !crop?.commodity.marketSymbol || mayHaveMore;
  const marketedCropId = crop?.id ?? 0;
  const futures = { contractSource: "FUTURE", marketedCropId } as const;
  const options = { contractSource: "OPTIONS", marketedCropId } as const;
  const { data, hasFailed, isLoading } = joinReadings({
    openFutures: useReading(FUTURES_CONTRACTS, {
      skip,
      variables: { ...futures, contractStatus: "OPEN" },
    }),
    closedFutures: useReading(FUTURES_CONTRACTS, {
      skip,
      variables: { ...futures, contractStatus: "CLOSED" },
    }),
    openOptions: useReading(OPTIONS_CONTRACTS, {
      skip,
      variables: { ...options, contractStatus: "OPEN" },
    }),
    closedOptions: useReading(OPTIONS_CONTRACTS, {
      skip,
      variables: { ...options, contractStatus: "CLOSED" },
    }),
  });
  const hasSome = some(data, ({ contractData }) => Boolean(contractData?.contracts.length));
  return { areLoading: !skip && isLoading, areShown: mayHaveMore || hasSome || hasFailed };
};
