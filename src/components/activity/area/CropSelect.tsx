/*
 * Offers the field crops of the current crop year as a plain list, several at once while an
 * activity is created and a single one while it is edited. The choice itself is held by the
 * caller.
 */
import { useQuery } from "@apollo/client/react";
import { marketingClient } from "@/collection/graphql/clients";
import { getFieldCropChooserData } from "@/collection/graphql/fields";
import { Chooser } from "@/components/ro-ru/picker";
import { useCurrentCropYear } from "@/hooks/cropYear";
import { describeCrop } from "../describeCrop";
import type { ActivityCrop } from "../form/ActivityFormData";

interface CropSelectProps {
  mode: "create" | "edit";
  onChange: (crops: readonly ActivityCrop[]) => void;
  onMenuOpen: () => void;
  selectedCrops: readonly ActivityCrop[];
}

/** Chooses field crops from a plain list. */
export const CropSelect = ({ mode, onChange, onMenuOpen, selectedCrops }: CropSelectProps) => {
  const [cropYear] = useCurrentCropYear();
  const { data, loading } = useQuery(getFieldCropChooserData, {
    client: marketingClient,
    variables: { cropYear },
  });
  // The chooser hands over a list, one crop or null depending on isMulti, and the caller gets a
  // list in each case: [A, B] stays [A, B], A becomes [A], and null becomes [].
  return (
    <Chooser<ActivityCrop, boolean>
      getOptionLabel={describeCrop}
      getOptionValue={({ id }) => String(id)}
      isLoading={loading}
      isMulti={mode === "create"}
      onChange={(chosen) => onChange([chosen ?? []].flat())}
      onMenuOpen={onMenuOpen}
      options={data?.fieldCrops ?? []}
      placeholder="Select field crops"
      value={selectedCrops}
    />
  );
};
