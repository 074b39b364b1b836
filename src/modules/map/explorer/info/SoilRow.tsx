/*
 * Draws a soil as a button with a colour swatch, a title and lines of description. Selection is
 * decided by the parent: `isSelected` is announced through `aria-pressed`, while `isFaded` dims
 * the rows that were not chosen.
 */
import { cx } from "@emotion/css";
import type { LayerInfoRow } from "@/collection/graphql/fieldLayers";
import { BorderRadius, Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { plainButton } from "../plainButton";

interface SoilRowProps {
  id: string;
  soil: LayerInfoRow;
  isSelected: boolean;
  /** Another one is chosen. */
  isFaded: boolean;
  onClick: () => void;
}

const styles = kitStyleSheet.create({
  row: {
    ...plainButton,
    display: "flex",
    gap: Spacing.xsmall,
    padding: `${Spacing.xsmall} 0`,
    width: "100%",
  },
  faded: { opacity: 0.4 },
  swatch: { borderRadius: BorderRadius.small, flex: "none", height: 16, width: 16 },
  title: { fontWeight: Typography.weights.medium },
});

/** One soil of the field, with its colour on the map. */
export const SoilRow = ({ id, soil, isSelected, isFaded, onClick }: SoilRowProps) => {
  const { css } = kitStyleSheet;
  // `cx` joins the generated classes with fixed names, which it passes through unchanged. The
  // swatch's colour comes with the data, so it is set inline. Description lines are their own keys
  // and must differ within one soil.
  return (
    <button
      id={id}
      type="button"
      aria-pressed={isSelected}
      className={cx(css(styles.row, isFaded && styles.faded), isFaded && "gz-faded")}
      onClick={onClick}
    >
      <span
        className={cx("soil-legend-swatch", css(styles.swatch))}
        style={{ backgroundColor: soil.color.code }}
      />
      <span>
        <span className={css(styles.title)}>{soil.title}</span>
        {soil.description.map((line) => (
          <div key={line}>{line}</div>
        ))}
      </span>
    </button>
  );
};
