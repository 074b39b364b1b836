/*
 * Renders a button that stays readable in little space: the label is always its `title`, while the
 * visible text depends on the kind of screen.
 */
import { Button, type ButtonProps } from "@/components/ro-ru/button";
import { UIColors } from "@/components/ro-ru/colors";
import { Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { useViewType } from "@/hooks";

interface ControlButtonProps {
  label: string;
  icon?: ButtonProps["icon"];
  /** Comes from the interface's palette, or is any other colour. */
  color?: string;
  id?: string;
  onClick: () => void;
}

/**
 * `pointerEvents` lets the button take clicks even if an ancestor has turned them off.
 */
const styles = kitStyleSheet.create({
  button: { margin: Spacing.xxsmall, padding: Spacing.xxsmall, pointerEvents: "auto" },
});

/**
 * Typed for any string key, so that a colour outside the palette looks up as undefined and is then
 * used as it stands.
 */
const colors: Record<string, string> = UIColors;

/** A button over a map. Phones show its icon alone. */
export const ControlButton = ({ label, icon, color, id, onClick }: ControlButtonProps) => {
  // Without an icon the text stays even on a phone, or the button would be empty.
  const hasLabel = useViewType() !== "mobile" || !icon;
  return (
    <Button
      id={id}
      className={kitStyleSheet.css(styles.button)}
      color="white"
      icon={icon}
      title={label}
      onClick={onClick}
    >
      {hasLabel && <span style={{ color: color && (colors[color] ?? color) }}>{label}</span>}
    </Button>
  );
};
