/*
 * Wraps a component and sets its createCrop after spreading the props, so one passed in from
 * outside is overridden.
 */
import type { ComponentType } from "react";

export interface CropMutation {
  createCrop: (fieldIds?: number | number[]) => void;
}

export const withCropMutation = <Props extends object>(
  Component: ComponentType<Props & CropMutation>,
) => {
  const WithCropMutation = (props: Props) => <Component {...props} createCrop={() => {}} />;
  return WithCropMutation;
};
