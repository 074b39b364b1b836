import { Button } from "@/components/ro-ru/button";
import { Borders, Spacing } from "@/components/ro-ru/constants";
import { Tooltip } from "@/components/ro-ru/popover";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

interface CropAcreageSuffixProps {
  /** What can be drawn. */
  hint?: string;
  isDisabled: boolean;
  isMapShown: boolean;
  /** Shows the map, or hides it. */
  onToggle: () => void;
}

const styles = kitStyleSheet.create({
  /** The button ends where the input does. */
  suffix: {
    alignItems: "center",
    display: "flex",
    gap: Spacing.small,
    marginRight: `-${Spacing.small}`,
  },
  button: {
    borderBottom: 0,
    borderLeft: Borders.regular,
    borderRadius: 0,
    borderTop: 0,
    display: "flex",
    height: "2.25rem",
    paddingBottom: 0,
    paddingTop: 0,
  },
});

/** The unit of an area, and the way to the map that it can be drawn on. */
export const CropAcreageSuffix = ({
  hint = "Draw crop area on map",
  isDisabled,
  isMapShown,
  onToggle,
}: CropAcreageSuffixProps) => (
  <span className={kitStyleSheet.css(styles.suffix)}>
    ac
    <Tooltip message={hint}>
      <Button
        aria-label={hint}
        aria-pressed={isMapShown}
        className={kitStyleSheet.css(styles.button)}
        color="white"
        disabled={isDisabled}
        icon="searchMap"
        onClick={onToggle}
      />
    </Tooltip>
  </span>
);
