/*
 * Shows a crop's yield map as a square picture that links to the layer's own page. YieldMap goes
 * through the states in order: an empty box while reading, a retry after a failure, an upload link
 * when there is no layer, and last the picture. The picture is drawn in the browser by
 * useYieldPicture, which needs its span to be mounted before it can measure and render.
 */
import { useEffect, useRef, useState } from "react";
import type { FieldLayerFragment } from "@/collection/graphql/generated";
import type { Reading } from "@/collection/graphql/useReading";
import { Button } from "@/components/ro-ru/button";
import { GreyColors, UIColors } from "@/components/ro-ru/colors";
import { BorderRadius, Typography } from "@/components/ro-ru/constants";
import { useJointFailure } from "@/components/ro-ru/feedback";
import { Link } from "@/components/ro-ru/link";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { addressOf } from "@/lib/addressOf";
import { Yield as YieldRaster } from "@/lib/map";

/** How it stands with the field's yield maps. */
export type YieldMaps = Pick<Reading<unknown>, "hasFailed" | "isLoading" | "readAgain">;

interface YieldMapProps {
  fieldId: number;
  layer?: FieldLayerFragment;
  maps: YieldMaps;
}

const { box } = kitStyleSheet.create({
  box: {
    alignItems: "center",
    aspectRatio: "1",
    backgroundColor: GreyColors.smoke96,
    borderRadius: BorderRadius.medium,
    color: UIColors.primary,
    display: "flex",
    fontSize: Typography.sizes.mn,
    justifyContent: "center",
    overflow: "hidden",
    textAlign: "center",
    "> img": { display: "block", height: "100%", width: "100%" },
  },
});

/**
 * The caller must put place on the element that will hold the picture, as its width sets the size.
 * The picture is undefined until rendering succeeds.
 */
const useYieldPicture = (layer?: FieldLayerFragment) => {
  const place = useRef<HTMLSpanElement>(null);
  const [picture, setPicture] = useState<string>();
  useEffect(() => {
    if (!layer?.details || !place.current) return;
    let isCurrent = true;
    // The box has an aspect ratio of 1, so one measure serves for both sides: a box 180 pixels
    // wide asks for a picture of 180 by 180.
    const size = Math.round(place.current.clientWidth);
    new YieldRaster({ details: layer.details, field: layer.field })
      .renderComposite({ height: size, width: size })
      .then(
        (source) => isCurrent && setPicture(source),
        // The place stays empty; the figures beside it don't need the picture.
        () => {},
      );
    // Runs when the layer changes or the component goes. A rendering that ends later is ignored,
    // and the old picture is cleared so that it can't stand for the new layer.
    return () => {
      isCurrent = false;
      setPicture(undefined);
    };
  }, [layer]);
  return { picture, place };
};

const UnreadMap = ({ onRetry }: { onRetry: () => unknown }) => {
  // When the hook answers with something truthy, only the sentence is shown. Otherwise this place
  // has a retry button of its own.
  if (useJointFailure(onRetry)) return "The map could not be loaded.";
  return (
    <Button color="primary" link onClick={onRetry} size="mn">
      Load the map again
    </Button>
  );
};

/** How much each spot of a crop has yielded, or the way to tell. */
export const YieldMap = ({ fieldId, layer, maps }: YieldMapProps) => {
  const { picture, place } = useYieldPicture(layer);
  const look = kitStyleSheet.css(box);
  if (maps.isLoading) return <span className={look} />;
  // Must come before the check for a missing layer: after a failed reading there may be no layer
  // either, and people would be told to upload a map they already have.
  if (maps.hasFailed) {
    return (
      <span className={look}>
        <UnreadMap onRetry={() => maps.readAgain().catch(() => {})} />
      </span>
    );
  }
  if (!layer) {
    return (
      <Link className={look} href={addressOf.settings("data/yieldData")}>
        Upload Yield
      </Link>
    );
  }
  return (
    <Link
      aria-label="Yield map"
      href={addressOf.fieldLayers(fieldId, { type: "yield.512", id: layer.id })}
    >
      <span ref={place} className={look}>
        {picture && <img alt="" src={picture} />}
      </span>
    </Link>
  );
};
