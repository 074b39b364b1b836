import { useState } from "react";
import type { DisplayLayer } from "@/collection/graphql/fieldLayers";
import type { ImageryType } from "../layerTypes";
import { InfoCard } from "./InfoCard";
import { LayerInfo } from "./LayerInfo";
import { useSelectedSoil } from "./useSelectedSoil";

interface LayerCardProps {
  fieldId: number;
  /** The one on the map. */
  layer?: DisplayLayer;
  isLoading: boolean;
  /** How a satellite picture is coloured, when one is shown. */
  imageryType?: ImageryType;
  onImageryType: (type: ImageryType) => void;
}

/** Tells of the layer on the map. Folded away once, it stays so with the layers that follow. */
export const LayerCard = ({
  fieldId,
  layer,
  isLoading,
  imageryType,
  onImageryType,
}: LayerCardProps) => {
  const [showInfo, setShowInfo] = useState(true);
  const { selectedId, select } = useSelectedSoil({
    fieldId,
    layer,
    onSelect: () => setShowInfo(true),
  });
  if (isLoading) return <InfoCard title="Loading..." />;
  if (!layer) return null;

  const { data, description, title } = layer.details;
  return (
    <InfoCard
      description={description}
      more={showInfo}
      onToggle={() => setShowInfo(!showInfo)}
      title={title}
    >
      {data && (
        <LayerInfo
          imageryType={imageryType}
          layer={data}
          onClick={select}
          onImageryType={onImageryType}
          selectedId={selectedId}
        />
      )}
    </InfoCard>
  );
};
