/*
 * Draws one group of fields: a header with their number and a button for the whole group, then a
 * row for each field with its crops, name and acreage. No selection is kept here. It is read from
 * `selectedFields`, and both kinds of button call the same `onSelect`, which tells a group from a
 * single field by what it is given.
 */
import { upperFirst } from "lodash-es";
import type { BasicFieldFragment, FieldCropFragment } from "@/collection/graphql/generated";
import { CropMapImage } from "@/components/field/thumbnail";
import { Button } from "@/components/ro-ru/button";
import { GreyColors, UIColors } from "@/components/ro-ru/colors";
import { Borders, Mixins, Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { writeDecimals } from "@/lib/decimal";
import { formatCount } from "@/lib/format";
import type { CarbonEnrollment } from "./useCarbonEnrollment";

interface GroupedFieldsProps extends Pick<CarbonEnrollment, "onSelect" | "selectedFields"> {
  /** Those of the group. */
  fields: readonly BasicFieldFragment[];
  /**
   * Called for every row at each render, so it has to stay cheap.
   */
  getCrops: (fieldId: number) => readonly FieldCropFragment[];
  groupName: string;
}

/**
 * Header and rows share this, so their contents line up at the edges. `as const` keeps values such
 * as "center" from widening to plain strings when it is spread.
 */
const row = {
  alignItems: "center",
  borderBottom: Borders.light,
  display: "flex",
  gap: Spacing.small,
  padding: `${Spacing.xsmall} ${Spacing.regular}`,
} as const;

/**
 * The header sticks to the top of the scrolling box while its rows pass. Its background and
 * `zIndex` keep them from showing through or above it.
 */
const styles = kitStyleSheet.create({
  header: {
    ...row,
    backgroundColor: GreyColors.smoke97,
    fontSize: Typography.sizes.sm,
    fontWeight: Typography.weights.medium,
    justifyContent: "space-between",
    position: "sticky",
    textTransform: "uppercase",
    top: 0,
    zIndex: 1,
  },
  row,
  selected: { backgroundColor: GreyColors.smoke95 },
  text: { flex: 1, minWidth: 0 },
  name: { ...Mixins.cutOff, fontWeight: Typography.weights.medium },
  acres: { color: UIColors.quiet, fontSize: Typography.sizes.mn },
});

/** One group of the fields that can be shared, to be chosen whole or one by one. */
export const GroupedFields = ({
  fields,
  getCrops,
  groupName,
  onSelect,
  selectedFields,
}: GroupedFieldsProps) => {
  const { css } = kitStyleSheet;
  // `includes` compares by identity, so `selectedFields` must hold the very objects of `fields`,
  // not copies. With two of three selected this is false, and the button adds the third. With all
  // three it is true, and the button takes them all out.
  const areAllSelected = fields.every((field) => selectedFields.includes(field));

  return (
    <section aria-label={groupName}>
      <header className={css(styles.header)}>
        {groupName} · {formatCount(fields.length, "field")}
        <Button color="primary" link onClick={() => onSelect(fields, areAllSelected)} size="sm">
          {areAllSelected ? "Deselect all" : "Select all"}
        </Button>
      </header>
      {fields.map((field) => {
        const isSelected = selectedFields.includes(field);
        const name = upperFirst(field.name);
        // The word is both the visible text and the start of the `aria-label`, which adds the
        // field's name: "Select North 40".
        const action = isSelected ? "Selected" : "Select";
        return (
          <div key={field.id} className={css(styles.row, isSelected && styles.selected)}>
            <CropMapImage crops={getCrops(field.id)} field={field} />
            <div className={css(styles.text)}>
              <div className={css(styles.name)}>{name}</div>
              <div className={css(styles.acres)}>{writeDecimals(field.acreage, 1)} ac</div>
            </div>
            <Button
              aria-label={`${action} ${name}`}
              aria-pressed={isSelected}
              color="primary"
              hollow
              onClick={() => onSelect(field)}
            >
              {action}
            </Button>
          </div>
        );
      })}
    </section>
  );
};
