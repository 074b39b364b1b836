import { cx } from "@emotion/css";
import { sortBy, uniqBy } from "lodash-es";
import { useEffect, useEffectEvent, useState } from "react";
import { useYearFieldCrops } from "@/collection/graphql/fieldCrops";
import { getCropColorClass } from "@/components/ro-ru/colors";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { CropPill } from "./CropPill";
import { cropFilter } from "./cropFilterStyle";

interface CropSelectorProps {
  /** The commodity filtered by, or null for all crops. */
  activeCommodity?: number | null;
  onChange?: (change: { commodity_id: number | null }) => void;
  /** The selected crop year unless given. */
  year?: number;
}

const allCrops = { id: null, name: "All Crops", className: "all-crops" };

/** Filters by one of the commodities that grow in a year. It shows the chosen one until it is clicked. */
export const CropSelector = ({ activeCommodity, onChange, year }: CropSelectorProps) => {
  const { crops, loading } = useYearFieldCrops(year);
  const [isCollapsed, setCollapsed] = useState(true);
  const commodities = uniqBy(crops, ({ commodity }) => commodity.id).map(({ commodity }) => ({
    id: commodity.id,
    name: commodity.name,
    className: getCropColorClass(commodity.color),
  }));
  const pills = [allCrops, ...sortBy(commodities, "name")];

  const choose = (id: number | null) => {
    setCollapsed(true);
    onChange?.({ commodity_id: id });
  };

  const dropMissingCommodity = useEffectEvent(() => {
    if (!pills.some(({ id }) => id === activeCommodity)) choose(null);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the year's crops have come
  useEffect(() => {
    if (!loading) dropMissingCommodity();
  }, [loading, crops]);

  return (
    <div className={cx("js-commodity-filter", kitStyleSheet.css(cropFilter))}>
      <h4 className="small-caps-heading">crop</h4>
      <div className={cx("commodity-filter", { collapsed: isCollapsed })}>
        {pills.map(({ id, name, className }) => (
          <CropPill
            key={id}
            className={className}
            isActive={id === activeCommodity}
            name={name}
            onClick={() => (isCollapsed ? setCollapsed(false) : choose(id))}
          />
        ))}
      </div>
    </div>
  );
};
