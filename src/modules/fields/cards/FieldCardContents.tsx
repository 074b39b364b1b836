/*
 * Fills a field's card with four stacked parts: the linked map and name with the menu beside them,
 * the rainfall chart, the forecast, and a footer with acres, crops and irrigation. The field, its
 * crops and their loading state come in as props, while rainfall and forecast get only the field's
 * id. No element wraps the parts, so they become direct children of the flex column in FieldCard.
 */
import { CropMapImage } from "@/components/field/thumbnail";
import { UIColors } from "@/components/ro-ru/colors";
import { Borders, Spacing, Typography } from "@/components/ro-ru/constants";
import { IconContainer } from "@/components/ro-ru/icon";
import { Link } from "@/components/ro-ru/link";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { usePermissions } from "@/hooks/usePermissions";
import { addressOf } from "@/lib/addressOf";
import { formatAcres } from "@/lib/format";
import { LazyForecastContainer } from "../forecast";
import { RainfallHistogram } from "../rainfall";
import { FieldCardMenu } from "./FieldCardMenu";
import { FieldCropButton } from "./FieldCropButton";
import type { FieldItemProps } from "./FieldItemProps";
import { FieldName } from "./FieldName";

/**
 * `flex: 1` with `minWidth: 0` lets the link shrink below the width of its content, so a long name
 * can't push the menu out of the header. On hover only the element with a `title` is underlined,
 * which is the field's name and not its group. The footer's automatic top margin takes up the
 * card's spare height and so keeps the footer at the bottom.
 */
const styles = kitStyleSheet.create({
  header: { alignItems: "center", display: "flex", gap: Spacing.xsmall },
  link: {
    alignItems: "center",
    display: "flex",
    flex: 1,
    gap: Spacing.small,
    minWidth: 0,
    textDecoration: "none",
    ":hover": { textDecoration: "none" },
    ":hover [title]": { textDecoration: "underline" },
  },
  name: { maxWidth: "12.5rem", minWidth: 0 },
  section: { borderTop: Borders.light, marginTop: Spacing.small, paddingTop: Spacing.small },
  rain: { minHeight: "5.75rem" },
  footer: {
    alignItems: "center",
    display: "flex",
    fontSize: Typography.sizes.rg,
    gap: Spacing.small,
    justifyContent: "space-between",
    lineHeight: 1.4,
    marginTop: "auto",
    overflowWrap: "anywhere",
    // "Add crops" must not make its card's footer higher than the others.
    "& button": { lineHeight: "inherit", verticalAlign: "baseline" },
  },
  irrigation: {
    alignItems: "center",
    color: UIColors.quiet,
    display: "flex",
    flex: "none",
    fontSize: Typography.sizes.sm,
    gap: Spacing.xxsmall,
  },
});

export const FieldCardContents = ({ field, crops, cropsState, showGroupName }: FieldItemProps) => {
  // Decides only whether the menu is drawn; FieldCropButton makes the same check itself before it
  // offers "Add crops".
  const { canWrite } = usePermissions();
  const { css } = kitStyleSheet;
  return (
    <>
      <div className={css(styles.header)}>
        <Link href={addressOf.field(field.id)} className={css(styles.link)}>
          <CropMapImage canDraw field={field} crops={crops} />
          <span className={css(styles.name)}>
            <FieldName field={field} showGroupName={showGroupName} />
          </span>
        </Link>
        {canWrite("fields") && <FieldCardMenu field={field} />}
      </div>
      <div className={css(styles.section, styles.rain)}>
        <RainfallHistogram fieldId={field.id} />
      </div>
      <div className={css(styles.section)}>
        <LazyForecastContainer fieldId={field.id} />
      </div>
      <div className={css(styles.section, styles.footer)}>
        <span>
          {formatAcres(field.acreage)}
          <FieldCropButton
            crops={crops}
            cropsState={cropsState}
            fieldId={field.id}
            separator=" · "
          />
        </span>
        {field.isIrrigated && (
          <span className={css(styles.irrigation)}>
            <IconContainer icon="irrigation" size="regular" />
            Irrigated
          </span>
        )}
      </div>
    </>
  );
};
