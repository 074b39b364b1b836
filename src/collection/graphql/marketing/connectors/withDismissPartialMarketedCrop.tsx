/*
 * Gives a component a dismissPartialMarketedCrop prop that takes the mutation's variables.
 */
import type { ComponentType } from "react";
import { DISMISS_PARTIAL_MARKETED_CROP } from "../mutations/dismissPartialMarketedCrop";
import { useMarketingMutation } from "./useMarketingMutation";

/**
 * The dashboard query is given by name, so it is repeated only while a screen shows it, unlike in
 * withCreateMarketedCrop, which passes the query itself.
 */
const useDismissPartialMarketedCrop = () =>
  useMarketingMutation(DISMISS_PARTIAL_MARKETED_CROP, ["getDashboardMarketedCrops"]);

export interface DismissPartialMarketedCropProps {
  dismissPartialMarketedCrop: ReturnType<typeof useDismissPartialMarketedCrop>;
}

export const withDismissPartialMarketedCrop = <Props extends object>(
  Component: ComponentType<Props & DismissPartialMarketedCropProps>,
) => {
  const WithDismissPartialMarketedCrop = (props: Props) => (
    <Component {...props} dismissPartialMarketedCrop={useDismissPartialMarketedCrop()} />
  );
  return WithDismissPartialMarketedCrop;
};
