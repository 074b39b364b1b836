import { cx } from "@emotion/css";
import { UIColors } from "@/components/ro-ru/colors";
import { Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

interface ColorSpinnerProps {
  /** Its width and height, as a length of the style sheet. */
  size?: string;
  color?: string;
  className?: string;
}

const styles = kitStyleSheet.create({
  box: { marginLeft: "auto", marginRight: "auto" },
  // Turned by the rotation "spinner" of the global style sheet.
  ring: { borderRadius: "50%", animation: "spinner 2.5s ease infinite" },
});

/** A turning ring with a gap. */
export const ColorSpinner = ({
  size = Spacing.xxxlarge,
  color = UIColors.regular,
  className,
}: ColorSpinnerProps) => {
  const square = { width: size, height: size };
  const border = { border: `2px solid ${color}`, borderRightColor: "transparent" };
  return (
    <div className={cx(kitStyleSheet.css(styles.box, square), className)}>
      <div className={kitStyleSheet.css(styles.ring, square, border)} />
    </div>
  );
};
