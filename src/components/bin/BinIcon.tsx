import { cx } from "@emotion/css";
import { GreyColors, getCropColorClass } from "@/components/ro-ru/colors";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

interface BinIconProps {
  /** How high the grain stands, in percent of the icon: 76 reaches the eaves. */
  percent: number;
  /** The colour of the grain. */
  color?: string;
  /** Any length. */
  size: string;
}

const styles = kitStyleSheet.create({
  icon: { flexShrink: 0, position: "relative" },
  grain: { bottom: 0, left: "10%", position: "absolute", right: "10%" },
  outline: { display: "block", position: "relative" },
});

/** A bin, filled as the real one is. */
export const BinIcon = ({ percent, color, size }: BinIconProps) => {
  const { css } = kitStyleSheet;
  return (
    <div className={css(styles.icon, { height: size, width: size })}>
      {color && (
        <div
          className={cx(getCropColorClass(color), css(styles.grain))}
          style={{ height: `${percent}%` }}
        />
      )}
      <svg
        aria-hidden
        className={css(styles.outline)}
        viewBox="0 0 100 100"
        fill="none"
        stroke={GreyColors.smoke60}
        strokeLinejoin="round"
        strokeWidth="3"
      >
        <path fill={GreyColors.smoke95} d="M6 24 44 4h12l38 20z" />
        <path d="M10 24v74.5h80V24" />
        <path strokeWidth="1" opacity="0.6" d="M10 43h80M10 62h80M10 81h80" />
      </svg>
    </div>
  );
};
