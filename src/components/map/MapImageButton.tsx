/*
 * Draws a white button with a small picture, for use inside a row of map controls.
 */
import { Button } from "@/components/ro-ru/button";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

/**
 * MapControl turns pointer events off and children inherit that, so the button must turn them on
 * again to be clickable.
 */
const styles = kitStyleSheet.create({
  button: { pointerEvents: "auto" },
  image: { display: "block", height: 16, width: 16 },
});

interface MapImageButtonProps {
  src: string;
  /**
   * Serves as both the tooltip and the picture's alternative text.
   */
  label: string;
  disabled?: boolean;
  onClick: () => void;
}

/** A control over the map that shows only a picture. */
export const MapImageButton = ({ src, label, disabled, onClick }: MapImageButtonProps) => (
  <Button
    className={kitStyleSheet.css(styles.button)}
    color="white"
    disabled={disabled}
    title={label}
    onClick={onClick}
  >
    <img className={kitStyleSheet.css(styles.image)} src={src} alt={label} />
  </Button>
);
