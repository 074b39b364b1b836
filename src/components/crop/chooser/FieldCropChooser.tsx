/*
 * Reads the crops and fields of the current crop year once and shares them between the selection
 * box, the dropdown menu and the map. The chosen ids come from the parent, and useFieldCropOptions
 * supplies the matching crops together with handleChange, through which both the box and the map
 * report a new selection. The menu control decides whether menu or map is rendered, and its
 * references are attached to their elements.
 */
import { lazy, Suspense } from "react";
import { getFieldCropChooserData } from "@/collection/graphql/fields";
import type { ChooserFieldCropFragment } from "@/collection/graphql/generated";
import { useReading } from "@/collection/graphql/useReading";
import { LoadingFailure, LoadingWrapper } from "@/components/ro-ru/feedback";
import { useCurrentCropYear } from "@/hooks/cropYear";
import { FieldCropDropdownMenu } from "./FieldCropDropdownMenu";
import { FieldCropSelection } from "./FieldCropSelection";
import { useFieldCropOptions } from "./useFieldCropOptions";
import { useMenuControl } from "./useMenuControl";

interface FieldCropChooserProps {
  /** The ids of the chosen crops. */
  value: readonly number[];
  onChange: (crops: readonly ChooserFieldCropFragment[]) => void;
  onAddCrop: (fieldId?: number) => void;
  search: { placeholder: string; text: string; setText: (text: string) => void };
  singleSelect?: boolean;
  onMenuOpen?: () => void;
  onMenuClose: () => void;
}

/**
 * One constant array serves as the fallback for missing data. A new [] in each render would look
 * like changed input to hooks that compare by reference.
 */
const none: readonly never[] = [];

// Few choose on the map, which is large.
const CropSelectionMap = lazy(async () => ({
  default: (await import("./map/CropSelectionMap")).CropSelectionMap,
}));

/** Chooses crops of the selected crop year, by field, by commodity or on a map. */
export const FieldCropChooser = ({
  onAddCrop,
  onChange,
  onMenuClose,
  onMenuOpen = () => {},
  search,
  singleSelect = false,
  value: ids,
}: FieldCropChooserProps) => {
  const [cropYear] = useCurrentCropYear();
  // What has changed on the other screens since then comes with the answer.
  const { data, hasFailed, isLoading, readAgain } = useReading(getFieldCropChooserData, {
    keepsFormer: false,
    variables: { cropYear },
  });
  const fieldCrops = data?.fieldCrops ?? none;
  const fields = data?.fields ?? none;
  // This is false unless the reading failed, so the expressions "failure || ..." below fall
  // through to the usual notice or to the map. After a failure, the same retry element stands in
  // both places.
  const failure = hasFailed && (
    <LoadingFailure onRetry={readAgain} title="Your crops could not be loaded" />
  );
  const menuControl = useMenuControl(onMenuClose);
  // The names taken out here serve the box and the map; whatever remains in menu is spread into
  // the dropdown. The search text goes in as well, since the options depend on it.
  const { handleChange, value, ...menu } = useFieldCropOptions({
    fieldCrops,
    fields,
    onChange,
    search: search.text,
    value: ids,
  });

  return (
    <div style={{ position: "relative" }}>
      <FieldCropSelection
        hasFailed={hasFailed}
        isLoading={isLoading}
        menuControl={menuControl}
        onChange={handleChange}
        onMenuOpen={onMenuOpen}
        value={value}
      />
      {menuControl.isMenuOpen() && (
        <FieldCropDropdownMenu
          {...menu}
          emptyNotice={
            failure || (data ? "No matching fields or crops were found." : "Loading crops...")
          }
          menuControl={menuControl}
          onAddCrop={onAddCrop}
          search={search}
          singleSelect={singleSelect}
        />
      )}
      {menuControl.isMapOpen() && (
        <div ref={menuControl.references.map}>
          {failure || (
            <Suspense fallback={<LoadingWrapper />}>
              <CropSelectionMap
                fieldCrops={fieldCrops}
                fields={fields}
                onComplete={menuControl.finish}
                onCropChange={handleChange}
                selectedCrops={value}
              />
            </Suspense>
          )}
        </div>
      )}
    </div>
  );
};
