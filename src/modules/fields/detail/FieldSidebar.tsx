/*
 * Fills the side column of a field's page with its map and its crop history, framed by parts that
 * depend on the view. On mobile the name and description stand on top, because FieldDetail leaves
 * the title out of its header there. In other views the table of facts comes last; on mobile
 * FieldDetails draws it instead.
 */
import { upperFirst } from "lodash-es";
import { DetailsWidget } from "@/components/field/detail";
import { UIColors } from "@/components/ro-ru/colors";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { addressOf } from "@/lib/addressOf";
import { CropHistory } from "./crops/CropHistory";
import { FieldMap } from "./FieldMap";
import type { FieldPartProps } from "./FieldPartProps";
import { FieldDetailsTable } from "./facts/FieldDetailsTable";

interface FieldSidebarProps extends FieldPartProps {
  /** The field's group and acres. */
  description: string;
}

/**
 * `overflowWrap` breaks a long name without spaces, which at this size could otherwise run out of
 * a narrow screen.
 */
const styles = kitStyleSheet.create({
  heading: { marginBottom: Spacing.regular, textAlign: "center" },
  name: {
    fontSize: Typography.sizes.xxl,
    lineHeight: 1.2,
    margin: 0,
    overflowWrap: "anywhere",
  },
  description: { color: UIColors.quiet, marginTop: Spacing.xxsmall },
});

/** Where a field lies, and what grows on it. */
export const FieldSidebar = ({ description, ...shared }: FieldSidebarProps) => {
  // `shared` holds the props that FieldDetails gets too; `description` is split off as it belongs
  // to this column alone.
  const { field, isMobile, onEdit, year } = shared;
  const { css } = kitStyleSheet;
  return (
    <>
      {isMobile && (
        <div className={css(styles.heading)}>
          <h1 className={css(styles.name)}>{upperFirst(field.name)}</h1>
          <div className={css(styles.description)}>{description}</div>
        </div>
      )}
      <FieldMap field={field} isMobile={isMobile} year={year} />
      <DetailsWidget
        title="Crops"
        more="All crops"
        moreUrl={addressOf.fieldAspect(field.id, "crop_history")}
      >
        <CropHistory fieldId={field.id} year={year} />
      </DetailsWidget>
      {!isMobile && (
        <DetailsWidget title="Field Details">
          <FieldDetailsTable fieldId={field.id} onAddLandValue={onEdit} />
        </DetailsWidget>
      )}
    </>
  );
};
