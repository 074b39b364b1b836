import { pick } from "lodash-es";
import type { MarketedCropInput } from "@/collection/graphql/generated";
import { connect } from "@/hooks/connect";
import { useAllMarketedCrops } from "./hooks/useAllMarketedCrops";
import { useContractMutations } from "./hooks/useContractMutations";
import { useMarketedCropMutations } from "./hooks/useMarketedCropMutations";
import { useProductionCostEnums } from "./hooks/useProductionCostEnums";
import { useScaleTicketMutations } from "./hooks/useScaleTicketMutations";

export const withAllMarketedCrops = connect(
  (scope: NonNullable<Parameters<typeof useAllMarketedCrops>[0]>) => ({
    data: useAllMarketedCrops(scope),
  }),
);

export const withProductionCostEnums = connect(() => ({ data: useProductionCostEnums() }));

/** Gives a component the way to store a plan, and keeps the year of its `marketedCrop` current. */
export const withCreateMarketedCrop = connect(
  ({ marketedCrop }: { marketedCrop: { year: number } }) => {
    const { createMarketedCrop } = useMarketedCropMutations();
    return {
      createMarketedCrop: (input: MarketedCropInput) =>
        createMarketedCrop(input, marketedCrop.year),
    };
  },
);

export const withEditMarketedCrop = connect(() =>
  pick(useMarketedCropMutations(), "editMarketedCrop"),
);

export const withDismissPartialMarketedCrop = connect(() =>
  pick(useMarketedCropMutations(), "dismissPartialMarketedCrop"),
);

export const withCreateCashContract = connect(() =>
  pick(useContractMutations(), "createCashContract"),
);

export const withEditFuturesContract = connect(() =>
  pick(useContractMutations(), "editFuturesContract"),
);

export const withDeleteScaleTicket = connect(() =>
  pick(useScaleTicketMutations(), "deleteScaleTicket"),
);
