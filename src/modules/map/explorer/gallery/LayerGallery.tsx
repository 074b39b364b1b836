/*
 * Lets the user pick the layer shown on the map, by click, by arrow key or by year. The layer
 * itself belongs to the parent: each way ends in `onChange`, and the choice comes back as `value`.
 * The one state kept here is the year, which narrows the strip for imagery alone.
 */
import dayjs from "dayjs";
import { uniq } from "lodash-es";
import { useEffect, useEffectEvent, useState } from "react";
import type { DisplayLayer } from "@/collection/graphql/fieldLayers";
import type { ImageryType, LayerRecord, LayerType } from "../layerTypes";
import { GalleryFrame } from "./GalleryFrame";
import { GalleryStrip } from "./GalleryStrip";
import { GalleryYear } from "./GalleryYear";
import { LayerButton } from "./LayerButton";

interface LayerGalleryProps {
  fieldId: number;
  type: LayerType;
  /** All of that type, the oldest first. */
  layers: readonly LayerRecord[];
  /** The one on the map. */
  value: DisplayLayer;
  imageryType: ImageryType;
  onChange: (layer: LayerRecord) => void;
}

const steps: Record<string, number | undefined> = { ArrowLeft: -1, ArrowRight: 1 };

/**
 * dayjs reads undefined as now but null as an invalid date, so a layer without a date counts as
 * one of the current year.
 */
const getYear = ({ date }: Pick<LayerRecord, "date">) => dayjs(date ?? undefined).year();

/** All layers of one type, of satellite pictures those of a year. The arrow keys step through all. */
export const LayerGallery = ({ type, layers, value, onChange, ...shared }: LayerGalleryProps) => {
  const [selectedYear, setSelectedYear] = useState(() => getYear(value));
  const isImagery = type.value === "imagery";
  const getLayersOf = (year: number) => layers.filter((layer) => getYear(layer) === year);

  // An effect event sees the latest `layers` and `value`, although the listener is added only
  // once. Past either end the index finds nothing and the key is ignored: from index 0, ArrowLeft
  // looks up -1.
  const step = useEffectEvent(({ key }: KeyboardEvent) => {
    const distance = steps[key];
    if (!distance) return;
    const next = layers[layers.findIndex(({ id }) => id === value.id) + distance];
    if (next) onChange(next);
  });
  useEffect(() => {
    const listen = (event: KeyboardEvent) => step(event);
    document.addEventListener("keyup", listen);
    return () => document.removeEventListener("keyup", listen);
  }, []);

  const chooseYear = (year: number) => {
    setSelectedYear(year);
    // Filtering keeps the order, oldest first, so the last one is the newest.
    const newest = getLayersOf(year).at(-1);
    if (newest) onChange(newest);
  };

  // `uniq` keeps first occurrences, so the years stay in ascending order, as `GalleryYear`
  // expects. `shared` hands `fieldId` and `imageryType` on to the buttons.
  return (
    <GalleryFrame>
      {isImagery && (
        <GalleryYear onChange={chooseYear} value={selectedYear} years={uniq(layers.map(getYear))} />
      )}
      <GalleryStrip>
        {(isImagery ? getLayersOf(selectedYear) : layers).map((layer) => (
          <LayerButton
            key={layer.id}
            {...shared}
            onClick={onChange}
            selected={layer.id === value.id}
            type={type}
            value={layer}
          />
        ))}
      </GalleryStrip>
    </GalleryFrame>
  );
};
