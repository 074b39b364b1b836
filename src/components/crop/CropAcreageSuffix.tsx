import { Button } from "@/components/ro-ru/button";
import { Spacing } from "@/components/ro-ru/constants";
import { Tooltip } from "@/components/ro-ru/popover";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

interface CropAcreageSuffixProps {
  isDisabled: boolean;
  isMapShown: boolean;
  /** Shows the map, or hides it. */
  onToggle: () => void;
}

const { suffix } = kitStyleSheet.create({
  suffix: { alignItems: "center", display: "flex", gap: Spacing.small },
});

const hint = "Draw crop area on map";

/** The unit of a crop's area, and the way to the map that it can be drawn on. */
export const CropAcreageSuffix = ({ isDisabled, isMapShown, onToggle }: CropAcreageSuffixProps) => (
  <span className={kitStyleSheet.css(suffix)}>
    ac
    <Tooltip message={hint}>
      <Button
        aria-label={hint}
        aria-pressed={isMapShown}
        color="white"
        disabled={isDisabled}
        icon="searchMap"
        onClick={onToggle}
        size="sm"
      />
    </Tooltip>
  </span>
);
