/*
 * Draws one choice of the crop filter as a pressable button, whose active or inactive class
 * decides what the collapsed filter still shows of it.
 */
import { cx } from "@emotion/css";

interface CropPillProps {
  name: string;
  className: string;
  isActive: boolean;
  onClick: () => void;
}

/** A commodity to filter by. */
export const CropPill = ({ name, className, isActive, onClick }: CropPillProps) => (
  <button
    type="button"
    aria-pressed={isActive}
    className={cx("commodity-pill", className, isActive ? "active" : "inactive")}
    onClick={onClick}
  >
    <span className="text-container">{name}</span>
    <span className="change-crop">change</span>
  </button>
);
