/*
 * Gives a component an editMarketedCrop prop that changes a plan by the mutation's variables.
 */
import type { ComponentType } from "react";
import { EDIT_MARKETED_CROP } from "../mutations/editMarketedCrop";
import { useMarketingMutation } from "./useMarketingMutation";

/**
 * Both queries are given by operation name, so the summary is asked again only while it is shown.
 */
const useEditMarketedCrop = () =>
  useMarketingMutation(EDIT_MARKETED_CROP, ["MarketedCrop", "MarketedCropsSummary"]);

export interface EditMarketedCropProps {
  editMarketedCrop: ReturnType<typeof useEditMarketedCrop>;
}

export const withEditMarketedCrop = <Props extends object>(
  Component: ComponentType<Props & EditMarketedCropProps>,
) => {
  const WithEditMarketedCrop = (props: Props) => (
    <Component {...props} editMarketedCrop={useEditMarketedCrop()} />
  );
  return WithEditMarketedCrop;
};
