/*
 * Shows a field's name, acreage, crops and rainfall in a popup on the map. The card as a whole
 * calls `onOpen`, while the buttons in it have actions of their own. Data and state of loading
 * come from the parent, which also decides about closing: `onLeave` tells it where the pointer
 * went.
 */
import type { LatLng } from "leaflet";
import { type ReactNode, useState } from "react";
import type { BasicFieldFragment, FieldCropFragment } from "@/collection/graphql/generated";
import type { CropMutation } from "@/components/crop";
import { RainfallIndicator } from "@/components/field/weather";
import { MapPopup } from "@/components/map";
import { Button } from "@/components/ro-ru/button";
import { clickable } from "@/components/ro-ru/clickable";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { usePermissions } from "@/hooks";
import { getCurrentCropYear } from "@/hooks/cropYear";
import { addressOf } from "@/lib/addressOf";
import { roundDecimal } from "@/lib/decimal";
import { getPopupOptions } from "./popupOptions";

interface FieldPopupProps extends Pick<CropMutation, "createCrop"> {
  field: BasicFieldFragment;
  /**
   * Holds the crops of this field alone; the parent has filtered them.
   */
  fieldCrops: readonly FieldCropFragment[];
  hasFailed: boolean;
  loading: boolean;
  /** The middle of the field. */
  place: LatLng;
  onLeave: (target: EventTarget | null) => void;
  onOpen: () => void;
}

const styles = kitStyleSheet.create({
  card: { cursor: "pointer", fontSize: Typography.sizes.rg },
  name: { fontSize: Typography.sizes.lg, margin: 0, overflowWrap: "anywhere" },
  add: { marginTop: Spacing.xxsmall },
  foot: {
    alignItems: "center",
    display: "flex",
    gap: Spacing.small,
    justifyContent: "space-between",
    marginTop: Spacing.xsmall,
  },
  layers: { lineHeight: 1.2, whiteSpace: "pre", textAlign: "center" },
});

/** A field at a glance, over the middle of its land. */
export const FieldPopup = ({
  createCrop,
  field: { acreage, id, name },
  fieldCrops,
  hasFailed,
  loading,
  place,
  onLeave,
  onOpen,
}: FieldPopupProps) => {
  // Kept in state so that the popup gets the same options object at each render. In Leaflet a
  // negative second offset lifts a popup, here by 9 pixels.
  const [options] = useState(() => getPopupOptions({ offset: [0, -9] }));
  const { canWrite } = usePermissions();
  const { css } = kitStyleSheet;

  const describeCrops = (): ReactNode => {
    // Loading and failure must be asked first: in both cases the list may be empty although
    // something grows there, and the button below would invite a second crop.
    if (loading) return "Loading crops…";
    if (hasFailed) return "Crops could not be loaded";
    if (fieldCrops.length) {
      // A nameless commodity still counts: corn and a nameless one read "Corn, Unknown". Two crops
      // of the same commodity are named twice.
      return fieldCrops.map(({ commodity }) => commodity.name || "Unknown").join(", ");
    }
    if (!canWrite("fields")) return null;
    // The crop year is asked for at the click, not when the card is drawn.
    const addCrop = () => createCrop(id, { cropYear: getCurrentCropYear() });
    return (
      <Button className={css(styles.add)} color="secondary" size="sm" onClick={addCrop}>
        Add Crop
      </Button>
    );
  };

  // The last button's label is a string expression because plain JSX text would show `\n` as two
  // characters. Its style keeps the line break with `pre`.
  return (
    <MapPopup onLeave={onLeave} options={options} place={place}>
      <div {...clickable(onOpen)} className={css(styles.card)}>
        <h3 className={css(styles.name)}>{name}</h3>
        <div>{roundDecimal(acreage, 2)} acres</div>
        <div>{describeCrops()}</div>
        <div className={css(styles.foot)}>
          <RainfallIndicator disableTip fieldId={id} />
          <Button
            className={css(styles.layers)}
            color="secondary"
            href={addressOf.fieldLayers(id)}
            size="sm"
          >
            {"View\nLayers"}
          </Button>
        </div>
      </div>
    </MapPopup>
  );
};
