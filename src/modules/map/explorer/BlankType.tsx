/*
 * Explains why the map is empty when the field has no layer of the chosen type. The words come
 * from a table keyed by type, and yields alone add a picture, a tracked prompt and, for those with
 * the permission, a button that leads to the upload. Whether a layer is missing is up to the
 * caller, as nothing here looks at the layers.
 */
import { useEffect } from "react";
import { Button } from "@/components/ro-ru/button";
import { Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { usePermissions } from "@/hooks";
import { addressOf } from "@/lib/addressOf";
import { EXPLORER_BLANK_SLATE_SHOW } from "@/lib/metrics";
import type { LayerType } from "./layerTypes";

interface Blank {
  heading: string;
  text: string;
}

const styles = kitStyleSheet.create({
  blank: {
    fontSize: Typography.sizes.md,
    lineHeight: "1.5em",
    maxWidth: "27em",
    pointerEvents: "auto",
    textAlign: "center",
  },
  picture: { maxHeight: 168, maxWidth: 275 },
});

/**
 * `Record` makes the type checker ask for an entry whenever a layer type is added. An entry of
 * undefined draws nothing.
 */
const blanks: Record<LayerType["value"], Blank | undefined> = {
  crops: undefined,
  imagery: {
    heading: "No Imagery Available Yet",
    text: "New images might take 24-48 hours to populate. You will be notified when an image is available.",
  },
  "soil.ssurgo": {
    heading: "No Soil Data Available",
    text: "Soil types are unavailable for this location because there's no corresponding soil survey in the SSURGO database",
  },
  "yield.512": {
    heading: "No Yield Uploaded",
    text: "Upload your yield files to see where your field performed best and compare it to other map layers",
  },
};

/** Stands in place of a layer that the field doesn't have. */
export const BlankType = ({ type: { value } }: { type: LayerType }) => {
  const isYield = value === "yield.512";
  const mayUpload = usePermissions().canRead("import_export");
  useEffect(() => {
    // Tracked in an effect and not while rendering, so drawing the same type again doesn't count
    // as another showing.
    if (isYield) EXPLORER_BLANK_SLATE_SHOW.track({ type: "Yield Prompt" });
  }, [isYield]);

  const blank = blanks[value];
  const { css } = kitStyleSheet;
  return (
    blank && (
      <div className={css(styles.blank)}>
        {isYield && (
          <img className={css(styles.picture)} src="/images/map/yield-promo-190@2x.png" alt="" />
        )}
        <h3>{blank.heading}</h3>
        <p>{blank.text}</p>
        {isYield && mayUpload && (
          <Button color="primary" href={addressOf.settings("data/yieldData")} size="lg">
            Upload Yield Files
          </Button>
        )}
      </div>
    )
  );
};
