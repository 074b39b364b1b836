import type { ComponentType } from "react";
import type { FieldLayerFragment } from "@/collection/graphql/generated";
import {
  type ImageryLayers,
  type ImageryLayersOptions,
  useImageryLayers,
} from "./useImageryLayers";

/** Gives a component the satellite pictures of the field that its properties name. */
export const withImagery = <Props extends ImageryLayersOptions>(
  Component: ComponentType<Props & ImageryLayers<FieldLayerFragment>>,
) => {
  const WithImagery = (props: Props) => <Component {...props} {...useImageryLayers(props)} />;
  return WithImagery;
};
