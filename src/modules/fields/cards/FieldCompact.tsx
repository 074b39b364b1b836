/*
 * Draws a field as one row that follows the field's link wherever it is pressed, except on the
 * buttons and links raised above it. The view type decides in the markup whether the crops stand
 * with the acres beside the name or in a column of their own. Media queries decide separately how
 * the columns share the width and which of them are hidden. New props redraw the row only when
 * they differ by value.
 */
import { isEqual } from "lodash-es";
import { memo } from "react";
import { GreyColors, UIColors } from "@/components/ro-ru/colors";
import { BorderRadius, Borders, Spacing, Typography } from "@/components/ro-ru/constants";
import { Link } from "@/components/ro-ru/link";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { useHasMachineData } from "@/hooks/useHasMachineData";
import { usePermissions } from "@/hooks/usePermissions";
import { useViewType } from "@/hooks/useViewType";
import { addressOf } from "@/lib/addressOf";
import { RainfallSummary } from "../rainfall";
import { FieldCardMenu } from "./FieldCardMenu";
import { FieldCropButton } from "./FieldCropButton";
import type { FieldItemProps } from "./FieldItemProps";
import { FieldName } from "./FieldName";

/** A column that takes its share of the row's width. */
const column = (share: number) => ({ flex: `${share} 1 0`, minWidth: 0 });
/**
 * In a media query em and rem both follow the browser's initial font size, so at 16px `wide`
 * starts at 640px and `narrow` ends at 960px. Between the two both apply: the columns share the
 * width, but acreage and menu are hidden.
 */
const wide = "@media (min-width: 40em)";
const narrow = "@media (max-width: 60rem)";

// The field's link covers the row; what else can be pressed stands above it.
const aboveLink = { "a, button": { position: "relative", zIndex: 1 } } as const;

/**
 * With all columns shown the shares are 3 + 1 + 3 + 1 + 3 + 1 = 12, so the name takes a quarter of
 * the width that the gaps leave. The link's `::after` fills the row because the row is its nearest
 * positioned ancestor; a position on `name` itself would shrink the area to that column. An empty
 * source column goes away in small windows but keeps its place in wide ones, so that the rows line
 * up.
 */
const styles = kitStyleSheet.create({
  row: {
    alignItems: "center",
    backgroundColor: UIColors.white,
    border: Borders.regular,
    borderRadius: BorderRadius.medium,
    // The browser lays out only the rows near the window.
    containIntrinsicSize: "auto 2.5rem",
    contentVisibility: "auto",
    display: "flex",
    fontSize: Typography.sizes.rg,
    gap: Spacing.small,
    lineHeight: 1.4,
    minHeight: "3.5rem",
    padding: `${Spacing.xsmall} ${Spacing.regular}`,
    position: "relative",
    ":hover": { backgroundColor: GreyColors.smoke99 },
    "@media print": { breakInside: "avoid", contentVisibility: "visible" },
  },
  name: { flex: "0 1 auto", minWidth: 0, ...aboveLink, [wide]: column(3) },
  link: {
    textDecoration: "none",
    ":hover": { textDecoration: "none" },
    // The doubled selector wins over `aboveLink`, which would make the link cover only itself.
    "&&": { position: "static" },
    "::after": { content: '""', inset: 0, position: "absolute" },
  },
  source: {
    flex: "none",
    textAlign: "center",
    ":empty": { display: "none" },
    [wide]: { ...column(1), ":empty": { display: "block" } },
  },
  crops: { ...column(3), ...aboveLink },
  acreage: { ...column(1), textAlign: "right", [narrow]: { display: "none" } },
  rain: { flex: "none", marginLeft: "auto", ...aboveLink, [wide]: column(3) },
  menu: {
    ...column(1),
    ...aboveLink,
    display: "flex",
    justifyContent: "flex-end",
    [narrow]: { display: "none" },
  },
});

/** Marks a field that came from a machine-data provider. */
const IntegrationMark = () =>
  useHasMachineData() && (
    <img
      alt="Imported from an integration"
      height={20}
      src="/images/fields/integration-arrow.svg"
      title="Imported from an integration"
      width={15}
    />
  );

/** A field in one line. */
export const FieldCompact = memo(({ field, crops, cropsState, showGroupName }: FieldItemProps) => {
  const { canWrite } = usePermissions();
  const isDesktop = useViewType() === "desktop";
  // Rounded to whole acres: 79.6 becomes "80 ac".
  const acres = `${Math.round(field.acreage)} ac`;
  // Used in one of two places, never in both. Only beside the acres does it need the dot, as in
  // "80 ac · Corn".
  const grown = (
    <FieldCropButton
      crops={crops}
      cropsState={cropsState}
      fieldId={field.id}
      separator={isDesktop ? undefined : " · "}
    />
  );
  const { css } = kitStyleSheet;
  return (
    <article aria-label={field.name} className={css(styles.row)}>
      <div className={css(styles.name)}>
        <Link href={addressOf.field(field.id)} className={css(styles.link)}>
          <FieldName field={field} showGroupName={showGroupName} />
        </Link>
        {!isDesktop && (
          <>
            {acres}
            {grown}
          </>
        )}
      </div>
      <div className={css(styles.source)}>{field.source === "LEAF" && <IntegrationMark />}</div>
      {isDesktop && <div className={css(styles.crops)}>{grown}</div>}
      <div className={css(styles.acreage)}>{acres}</div>
      <div className={css(styles.rain)}>
        <RainfallSummary fieldId={field.id} />
      </div>
      {canWrite("fields") && (
        <div className={css(styles.menu)}>
          <FieldCardMenu field={field} />
        </div>
      )}
    </article>
  );
}, isEqual);
