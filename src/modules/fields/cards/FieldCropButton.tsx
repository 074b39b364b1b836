import { type MouseEvent, useContext } from "react";
import type { FieldCropFragment } from "@/collection/graphql/generated";
import { Button } from "@/components/ro-ru/button";
import { usePermissions } from "@/hooks/usePermissions";
import { FieldIndexContext } from "../FieldIndexContext";

interface FieldCropButtonProps {
  fieldId: number;
  /** Those of the list's year. */
  crops: readonly FieldCropFragment[];
  cropsLoading: boolean;
}

/** What grows on a field, or the way to say so. */
export const FieldCropButton = ({ fieldId, crops, cropsLoading }: FieldCropButtonProps) => {
  const index = useContext(FieldIndexContext);
  const { canWrite } = usePermissions();
  if (crops.length) {
    const names = crops.map(({ commodity }) => commodity.name);
    return <>{names.sort().join(", ")}</>;
  }
  if (cropsLoading) return <>Loading crops…</>;
  if (!canWrite("fields")) return null;

  const addCrop = (event: MouseEvent) => {
    event.preventDefault();
    index?.onAddCrop(fieldId);
  };
  return (
    <Button color="primary" link size="rg" onClick={addCrop}>
      Add crops
    </Button>
  );
};
