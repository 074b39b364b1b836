/*
 * Draws a record of texts as a description list, one ruled row for each entry, with the name on
 * the left and the value on the right. Rows follow the key order of the record, so the caller
 * decides the order by how it builds the object.
 */
import { UIColors } from "@/components/ro-ru/colors";
import { Borders, Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

/**
 * Browsers indent a dd by default; the zero margin on the value lets it end flush with the row.
 */
const styles = kitStyleSheet.create({
  list: { margin: `${Spacing.xsmall} 0 0` },
  row: {
    borderTop: Borders.light,
    display: "flex",
    gap: Spacing.small,
    justifyContent: "space-between",
    padding: `${Spacing.xsmall} 0`,
  },
  name: { color: UIColors.quiet },
  value: { margin: 0, textAlign: "right" },
});

/** Figures by their names. */
export const FigureTable = ({ figures }: { figures: Record<string, string> }) => {
  const { css } = kitStyleSheet;
  return (
    <dl className={css(styles.list)}>
      {Object.entries(figures).map(([name, value]) => (
        <div key={name} className={css(styles.row)}>
          <dt className={css(styles.name)}>{name}</dt>
          <dd className={css(styles.value)}>{value}</dd>
        </div>
      ))}
    </dl>
  );
};
