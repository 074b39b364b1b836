import type { ComponentType } from "react";
import { type CropMutation, useCropDialog } from "@/components/crop/useCropDialog";

/** Lets a component open the crop form, in which crops are added, changed and deleted. */
export const withCropMutation = <Props extends object>(
  Component: ComponentType<Props & CropMutation>,
) => {
  const WithCropMutation = (props: Props) => {
    const [mutation, cropDialog] = useCropDialog();
    return (
      <>
        <Component {...props} {...mutation} />
        {cropDialog}
      </>
    );
  };
  return WithCropMutation;
};
