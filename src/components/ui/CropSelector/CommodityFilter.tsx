import { cx } from "@emotion/css";
import { sortBy, uniqBy } from "lodash-es";
import { useEffect, useEffectEvent, useState } from "react";
import { getCropColorClass } from "@/components/ro-ru/colors";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { CropPill } from "./CropPill";
import { cropFilter } from "./cropFilterStyle";

interface CommodityFilterProps {
  /** The commodity filtered by, or null for all crops. */
  activeCommodity?: number | null;
  /** What is offered. One that comes more than once is offered once. */
  commodities: readonly { id: number; name: string; color: string }[];
  /** More may be offered soon. */
  loading?: boolean;
  /** What the choice of all crops is called. */
  nameOfAll?: string;
  onChange?: (change: { commodity_id: number | null }) => void;
}

/** Filters by a commodity. It shows the chosen one until it is clicked. */
export const CommodityFilter = ({
  activeCommodity = null,
  commodities,
  loading = false,
  nameOfAll = "All Crops",
  onChange,
}: CommodityFilterProps) => {
  const [isCollapsed, setCollapsed] = useState(true);
  const pills = sortBy(uniqBy(commodities, "id"), "name").map(({ id, name, color }) => ({
    id,
    name,
    className: getCropColorClass(color),
  }));
  const isMissing = activeCommodity !== null && !pills.some(({ id }) => id === activeCommodity);

  const choose = (id: number | null) => {
    setCollapsed(true);
    onChange?.({ commodity_id: id });
  };

  const dropCommodity = useEffectEvent(() => choose(null));
  useEffect(() => {
    if (isMissing && !loading) dropCommodity();
  }, [isMissing, loading]);

  return (
    <div className={cx("js-commodity-filter", kitStyleSheet.css(cropFilter))}>
      <h4 className="small-caps-heading">crop</h4>
      <div className={cx("commodity-filter", { collapsed: isCollapsed })}>
        {[{ id: null, name: nameOfAll, className: "all-crops" }, ...pills].map(
          ({ id, name, className }) => (
            <CropPill
              key={id}
              className={className}
              isActive={id === activeCommodity}
              name={name}
              onClick={() => (isCollapsed ? setCollapsed(false) : choose(id))}
            />
          ),
        )}
      </div>
    </div>
  );
};
