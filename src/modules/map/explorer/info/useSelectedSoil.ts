import { useEffect, useEffectEvent, useState } from "react";
import type { DisplayLayer } from "@/collection/graphql/fieldLayers";
import { Soil } from "@/lib/map";
import { EXPLORER_LAYER_INTERACTION } from "@/lib/metrics";

type SoilId = Soil["selectedId"];

interface SelectedSoilOptions {
  fieldId: number;
  layer?: DisplayLayer;
  onSelect: () => void;
}

/** The soil that is chosen on the map or in the list; both change the map layer, which tells of it. */
export const useSelectedSoil = ({ fieldId, layer, onSelect }: SelectedSoilOptions) => {
  const [selectedId, setSelectedId] = useState<SoilId>(null);
  const soil = layer?.layer instanceof Soil ? layer.layer : undefined;

  const take = useEffectEvent((id: SoilId) => {
    setSelectedId(id);
    onSelect();
    EXPLORER_LAYER_INTERACTION.track({
      entity_id: layer?.id,
      field_id: fieldId,
      layer_type: layer?.type,
    });
  });

  useEffect(() => {
    if (!soil) return;
    const listen = () => take(soil.selectedId);
    soil.on("layer:changed", listen);
    return () => {
      soil.off("layer:changed", listen);
      // Off the map, it forgets what was chosen.
      setSelectedId(null);
    };
  }, [soil]);

  return { selectedId, select: (id: SoilId) => soil?.highlightFeature(id) };
};
