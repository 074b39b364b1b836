/*
 * Puts the farm's map together from its frame, fields, notes, controls and the part that remembers
 * the view. The exported component is the inner one in two wrappers, which supply the crop
 * mutation and the year's crops and fields.
 */
import { useState } from "react";
import type { BasicFieldFragment, FieldCropFragment } from "@/collection/graphql/generated";
import { useUserConfig } from "@/collection/graphql/userConfig";
import type { CropMutation } from "@/components/crop";
import { withYearFieldCrops } from "@/components/field/withYearFieldCrops";
import { getFarmView, Map as MapFrame } from "@/components/map";
import { Redirect } from "@/components/ro-ru/feedback";
import { styleVars } from "@/components/ro-ru/screen";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { narrow } from "@/components/ro-ru/styles/mediaQueries";
import { withCropMutation } from "@/hoc";
import { useCurrentEnterprise, useFeatureRedirect } from "@/hooks";
import { FarmControls } from "./FarmControls";
import { FarmFields } from "./FarmFields";
import { FarmNotes } from "./FarmNotes";
import { FarmView } from "./FarmView";

interface FieldMapProps {
  /** Names the field to show; without one the map opens where the user left it. */
  id?: number;
}

interface ZuvuMapProps extends FieldMapProps, CropMutation {
  crops: FieldCropFragment[];
  fields: BasicFieldFragment[];
  hasFailed: boolean;
  loading: boolean;
}

/** The window's height without what stands above the map, for older browsers too. */
const getHeights = (above: string) =>
  ["100vh", "100dvh"].map((all) => `calc(${all} - var(--primary-banner-height, 0px) - ${above})`);

/**
 * `getHeights` gives the `vh` height first and the `dvh` height second, so that the later one wins
 * where it is understood. The unit in `0px` matters: `calc()` can't subtract a bare 0 from a
 * length.
 */
const styles = kitStyleSheet.create({
  map: {
    height: getHeights("0px"),
    [narrow]: {
      height: getHeights(styleVars.phoneHeader_height),
      marginBottom: `-${styleVars.header_height}`,
      // The main menu lies there.
      "& .leaflet-bottom": { bottom: styleVars.header_height },
    },
  },
});

const ZuvuMap = ({ id, createCrop, crops, fields, hasFailed, loading }: ZuvuMapProps) => {
  // Looked up at the first render only, so the fields must be there by then, and another `id`
  // needs a new mount to take effect.
  const [field] = useState(() => fields.find((candidate) => candidate.id === id));
  useFeatureRedirect({ feature: "fields", skip: loading });
  const config = useUserConfig();
  const { currentEnterprise: enterprise } = useCurrentEnterprise();
  // Read once, because `FarmView` saves `mapBounds` after each drag or zoom, and that is meant for
  // the next visit. If a field was found, `FarmView` moves on to it from here.
  const [firstView] = useState(() => getFarmView(config("mapBounds"), { enterprise, fields }));

  // `FarmFields` counts as loading only while there are no crops: with 12 at hand a reload passes
  // false and the colours stay full, with none it passes true and the former crops stay, paled.
  return (
    <MapFrame className={kitStyleSheet.css(styles.map)} defaultValue={firstView} style={{}}>
      {id !== undefined && !field && <Redirect to="map" />}
      <FarmView field={field} />
      <FarmFields
        createCrop={createCrop}
        crops={crops}
        fields={fields}
        hasFailed={hasFailed}
        loading={loading && !crops.length}
      />
      <FarmNotes />
      <FarmControls fields={fields} />
    </MapFrame>
  );
};

/** The whole farm from above, in the colours of the selected year's crops. */
export const FieldMap = withCropMutation(withYearFieldCrops<FieldMapProps & CropMutation>(ZuvuMap));
