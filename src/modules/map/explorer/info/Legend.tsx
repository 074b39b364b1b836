/*
 * Draws the colour strip as an image, with its tick labels spread evenly from edge to edge below.
 */
import { Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import type { Legend as LegendData } from "@/lib/map";

const styles = kitStyleSheet.create({
  strip: { display: "block", height: 10, width: "100%" },
  ticks: { display: "flex", justifyContent: "space-between", marginTop: Spacing.xxsmall },
});

/** What the colours on the map mean, from the least to the most. */
export const Legend = ({ src, ticks }: LegendData) => {
  const { css } = kitStyleSheet;
  // An empty `src` becomes undefined, so React leaves the attribute out. Ticks are keyed by
  // position because labels may repeat.
  return (
    <div>
      <img className={css(styles.strip)} src={src || undefined} alt="" />
      <div className={css(styles.ticks)}>
        {ticks.map((tick, index) => (
          <span key={index}>{tick}</span>
        ))}
      </div>
    </div>
  );
};
