import { useMemo, useState } from "react";
import { EXPLORER_VIEW_TYPE_CHANGE } from "@/lib/metrics";
import type { QueryParams } from "@/lib/query-string";
import {
  type ImageryType,
  type LayerLists,
  type LayerRecord,
  type LayerType,
  toDisplayLayer,
  types,
} from "./layerTypes";

interface Wish {
  ids: (number | undefined)[];
  /** Describes the layer that was shown last. */
  description?: string;
}

/** The first record that is wished for, or else the newest. */
const findRecord = (records: readonly LayerRecord[], { ids, description }: Wish) =>
  records.find(({ id }) => id !== undefined && ids.includes(id)) ??
  records.find((record) => "layer" in record && record.details.description === description) ??
  records.at(-1);

/** What the explorer shows: one layer of one type. Another field's takes its place by itself. */
export const useShownLayer = (allLayers: LayerLists, defaultLayer: QueryParams = {}) => {
  const [type, setType] = useState(
    () => types.find(({ value }) => value === defaultLayer.type) ?? types[0],
  );
  const [imageryType, setImageryType] = useState<ImageryType>("True Color");
  const addressId = Number(defaultLayer.id);
  const [wish, setWish] = useState<Wish>({ ids: [addressId] });

  const list = allLayers[type.name];
  const record = findRecord(list.records, wish);
  const activeLayer = useMemo(
    () => record && toDisplayLayer(record, imageryType),
    [imageryType, record],
  );

  /** What the address has asked for counts again whenever the user looks for something else. */
  const keepLayer = () =>
    setWish({
      ids: [addressId, activeLayer?.id],
      description: activeLayer?.details.description,
    });

  return {
    activeLayer,
    imageryType,
    list,
    type,
    setActive: ({ id }: LayerRecord) => setWish({ ids: [id] }),
    setImageryType: (kind: ImageryType) => {
      keepLayer();
      setImageryType(kind);
    },
    setType: (next: LayerType) => {
      if (next === type) return;
      EXPLORER_VIEW_TYPE_CHANGE.track({
        current_layer_type: next.text,
        previous_layer_type: type.text,
      });
      keepLayer();
      setType(next);
    },
  };
};
