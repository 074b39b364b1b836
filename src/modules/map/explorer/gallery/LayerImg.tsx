import { getTypeUrl } from "@/collection/graphql/fieldLayers";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { useAsync } from "@/hooks/useAsync";
import { Yield } from "@/lib/map";
import type { ImageryType, LayerRecord, LayerType } from "../layerTypes";

interface LayerImgProps {
  layer: LayerRecord;
  type: LayerType;
  imageryType: ImageryType;
  /** It is on the map, too. */
  selected: boolean;
}

/** Counts pixels: twice the size at which it is shown, for fine screens. */
const size = { height: 140, width: 140 };

const signs: Partial<Record<LayerType["value"], string>> = {
  imagery: "/images/map/thumb-crop-health@2x.png",
  "soil.ssurgo": "/images/map/thumb-soil@2x.png",
  "yield.512": "/images/map/thumb-yield@2x.png",
};

const { picture } = kitStyleSheet.create({
  picture: { display: "block", height: "100%", objectFit: "contain", width: "100%" },
});

const Picture = ({ src, selected }: { src?: string; selected?: boolean }) => (
  <img
    className={kitStyleSheet.css(picture)}
    // On a bad line the map's own picture comes first.
    fetchPriority={selected ? "high" : "low"}
    loading="lazy"
    src={src}
    alt=""
  />
);

/** The coloured yields over their land. They take a moment to be drawn. */
const YieldPicture = ({ raster }: { raster: Yield }) => {
  const { error, value } = useAsync(() => raster.renderComposite(size), [raster]);
  return <Picture src={value ?? (error ? signs["yield.512"] : undefined)} />;
};

/** A small picture of a layer, or else the sign of its type. */
export const LayerImg = ({ layer, type, imageryType, selected }: LayerImgProps) => {
  if (!("layer" in layer)) {
    const src = getTypeUrl(layer, imageryType) || signs[type.value];
    return <Picture selected={selected} src={src} />;
  }
  if (layer.layer instanceof Yield) return <YieldPicture raster={layer.layer} />;
  return <Picture src={signs[type.value]} />;
};
