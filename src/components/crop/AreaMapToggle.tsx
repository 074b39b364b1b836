import { cx } from "@emotion/css";
import { Button } from "@/components/ro-ru/button";
import { Borders } from "@/components/ro-ru/constants";
import { Tooltip } from "@/components/ro-ru/popover";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

interface AreaMapToggleProps {
  className?: string;
  /** What can be drawn. */
  hint: string;
  isDisabled: boolean;
  isMapShown: boolean;
  /** Shows the map, or hides it. */
  onToggle: () => void;
}

const styles = kitStyleSheet.create({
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

/** The way from an area's number to the map that it can be drawn on. */
export const AreaMapToggle = ({
  className,
  hint,
  isDisabled,
  isMapShown,
  onToggle,
}: AreaMapToggleProps) => (
  <Tooltip message={hint}>
    <Button
      aria-label={hint}
      aria-pressed={isMapShown}
      className={cx(kitStyleSheet.css(styles.button), className)}
      color="white"
      disabled={isDisabled}
      icon="searchMap"
      onClick={onToggle}
    />
  </Tooltip>
);
