/*
 * Draws the lines of the chooser's menu: a field with or without a crop, a commodity with all its
 * crops, and the heading above a group. Both kinds of options are turned into texts, a badge and
 * one callback, and share a base row for layout and pressing. The components hold no selection of
 * their own; a choice goes up to the caller as whole crop objects, or as a field id where a crop
 * is to be added.
 */
import { type ReactNode, useId } from "react";
import type { ChooserFieldCropFragment, FieldCropFragment } from "@/collection/graphql/generated";
import { CropMapImage } from "@/components/field/thumbnail";
import { Button } from "@/components/ro-ru/button";
import { clickArea } from "@/components/ro-ru/clickable";
import { GreyColors, UIColors } from "@/components/ro-ru/colors";
import { Borders, Spacing, Typography } from "@/components/ro-ru/constants";
import { CropBadge, wrapOccurrences } from "@/components/ro-ru/crop-badge";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { formatAcres, formatCount, formatHundredths } from "@/lib/format";
import type { CommodityOption, FieldItem } from "./buildOptions";

/**
 * The texts may shrink below their natural width and break anywhere, while the badge keeps its
 * size. A long field name therefore wraps instead of pushing the button out of the row.
 */
const styles = kitStyleSheet.create({
  row: {
    alignItems: "center",
    borderBottom: Borders.regular,
    display: "flex",
    gap: Spacing.small,
    minHeight: 52,
    padding: `${Spacing.xxsmall} ${Spacing.small}`,
  },
  choice: { cursor: "pointer", ":hover": { backgroundColor: GreyColors.smoke99 } },
  badge: { flexShrink: 0 },
  texts: { flexGrow: 1, lineHeight: 1.3, minWidth: 0, overflowWrap: "anywhere" },
  title: { fontSize: Typography.sizes.rg },
  subtitle: { color: UIColors.quiet, fontSize: Typography.sizes.mn },
});

const { css } = kitStyleSheet;

interface FieldCropOptionBaseProps {
  badge: ReactNode;
  title: ReactNode;
  subtitle: ReactNode;
  buttonText: string;
  /** Without it the row only tells what there is. */
  onChoose?: () => void;
}

/** A row of the menu. A press anywhere on it chooses it. */
const FieldCropOptionBase = ({
  badge,
  buttonText,
  onChoose,
  subtitle,
  title,
}: FieldCropOptionBaseProps) => {
  // Many rows carry a button with the same word, such as "Select". The id ties the button to the
  // row's title and subtitle, so that a screen reader can tell which one it belongs to.
  const id = useId();
  // Whether onChoose is there decides on the pointer, the hover colour and the button together, so
  // a row without it doesn't look as if it could be pressed.
  return (
    <div {...clickArea(onChoose)} className={css(styles.row, Boolean(onChoose) && styles.choice)}>
      <div className={css(styles.badge)}>{badge}</div>
      <div id={id} className={css(styles.texts)}>
        <div className={css(styles.title)}>{title}</div>
        <div className={css(styles.subtitle)}>{subtitle}</div>
      </div>
      {onChoose && (
        <Button aria-describedby={id} onClick={onChoose}>
          {buttonText}
        </Button>
      )}
    </div>
  );
};

interface FieldOptionProps {
  item: FieldItem;
  /** All crops of the item's field in the crop year. */
  crops: readonly FieldCropFragment[];
  /** Absent for those who may not add crops. */
  onAddCrop?: (fieldId: number) => void;
  /**
   * Called only for an item that has a crop; a field without one goes through onAddCrop.
   */
  onSelect: (crop: ChooserFieldCropFragment) => void;
  search: string;
}

/** A field's crop, or a field that can be given one. */
export const FieldOption = ({
  crops,
  item: { crop, field },
  onAddCrop,
  onSelect,
  search,
}: FieldOptionProps) => {
  // With a crop the area is the crop's own, which may differ from that of its field; without one
  // the field's area is shown.
  const acres = formatAcres((crop ?? field).acreage);
  // Stays undefined when onAddCrop is absent. A field without a crop then becomes a plain row with
  // neither a button nor a press.
  const addCrop = onAddCrop && (() => onAddCrop(field.id));
  return (
    <FieldCropOptionBase
      badge={<CropMapImage commodity={crop?.commodity} crops={crops} field={field} />}
      buttonText={crop ? "Select" : "Add crop"}
      onChoose={crop ? () => onSelect(crop) : addCrop}
      subtitle={
        crop ? (
          <>
            {acres} · {crop.cropYear} {wrapOccurrences(crop.commodity.name, search)}
          </>
        ) : (
          acres
        )
      }
      title={wrapOccurrences(field.name, search)}
    />
  );
};

interface CropOptionProps {
  /**
   * Its fieldCrops are handed over all at once when the row is chosen, and their number is what
   * the subtitle counts as fields.
   */
  option: CommodityOption;
  onSelect: (crops: readonly ChooserFieldCropFragment[]) => void;
  search: string;
}

/** All crops of one commodity. */
export const CropOption = ({ onSelect, option, search }: CropOptionProps) => (
  <FieldCropOptionBase
    badge={<CropBadge color={option.commodity.color} stripe />}
    buttonText="Select"
    onChoose={() => onSelect(option.fieldCrops)}
    subtitle={`${formatHundredths(option.acreage)} ac · ${formatCount(option.fieldCrops.length, "field")}`}
    title={wrapOccurrences(option.name, search)}
  />
);

interface GroupHeadingProps {
  name: string;
  /**
   * Shown as given. It is not counted from the rows below the heading, so the caller has to keep
   * the two in step.
   */
  totalFields: number;
  /** Without it nothing can be chosen at once. */
  onSelectAll?: () => void;
}

const heading = kitStyleSheet.create({
  bar: {
    alignItems: "center",
    backgroundColor: GreyColors.smoke96,
    display: "flex",
    fontSize: Typography.sizes.sm,
    justifyContent: "space-between",
    padding: `${Spacing.xsmall} ${Spacing.small}`,
    textTransform: "uppercase",
  },
});

export const GroupHeading = ({ name, onSelectAll, totalFields }: GroupHeadingProps) => (
  <div className={css(heading.bar)}>
    <span>
      {name} · {formatCount(totalFields, "field")}
    </span>
    {onSelectAll && (
      <Button color="primary" link onClick={onSelectAll} size="sm">
        Select all
      </Button>
    )}
  </div>
);
