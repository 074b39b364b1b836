/*
 * Puts a field's crops into words, or says why there are none, and lets those who may write add
 * one. Crops at hand win over `cropsState`, so they are shown even while it is "loading" or
 * "failed".
 */
import { type MouseEvent, useContext } from "react";
import { Button } from "@/components/ro-ru/button";
import { usePermissions } from "@/hooks/usePermissions";
import { FieldIndexContext } from "../FieldIndexContext";
import type { FieldItemProps } from "./FieldItemProps";

interface FieldCropButtonProps extends Pick<FieldItemProps, "crops" | "cropsState"> {
  fieldId: number;
  /** Parts it from what stands before it, where there is something to tell. */
  separator?: string;
}

/** What grows on a field, or the way to say so. */
export const FieldCropButton = ({
  fieldId,
  crops,
  cropsState,
  separator,
}: FieldCropButtonProps) => {
  const index = useContext(FieldIndexContext);
  const { canWrite } = usePermissions();

  const addCrop = (event: MouseEvent) => {
    event.preventDefault();
    index?.onAddCrop(fieldId);
  };
  const describe = () => {
    if (crops.length) {
      const names = crops.map(({ commodity }) => commodity.name);
      // Sorts the new array made by `map`, so the readonly `crops` keeps its order.
      return names.sort().join(", ");
    }
    if (cropsState === "loading") return "Loading crops…";
    if (cropsState === "failed") return "Crops could not be loaded";
    if (!canWrite("fields")) return null;
    return (
      <Button color="primary" link size="rg" onClick={addCrop}>
        Add crops
      </Button>
    );
  };
  const content = describe();
  // Null content draws nothing and drops the separator too, so no dot trails behind the acres.
  return (
    content && (
      <>
        {separator}
        {content}
      </>
    )
  );
};
