/*
 * Draws activities as a table whose rows hold a tick box, linked cells and a menu. Permissions and
 * the given activities decide which columns there are. That decision is used twice, in drawRow for
 * the cells and in shownColumns for the widths, so the two lists must keep the same order and
 * conditions. Ticks live in the selection shared by the page, so the tables of several groups add
 * to the same set of ids.
 */
import type { ReactNode } from "react";
import { ActivityPopoverButton, getProductNames } from "@/components/activity/list";
import { GreyColors, UIColors } from "@/components/ro-ru/colors";
import { Mixins, Spacing, Typography } from "@/components/ro-ru/constants";
import { IconContainer, type IconName } from "@/components/ro-ru/icon";
import { Tooltip } from "@/components/ro-ru/popover";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { Col, LongBody, Row, Table } from "@/components/ro-ru/table";
import { usePermissions } from "@/hooks";
import { addressOf } from "@/lib/addressOf";
import { formatDay } from "@/lib/format";
import { useActivityBulkSelection } from "./useActivityBulkSelection";
import type { ListedActivity } from "./useAugmentedActivities";

/** Beside the menu, a small window leaves little room. */
const small = "@media (max-width: 70em)";

const styles = kitStyleSheet.create({
  table: { tableLayout: "fixed" },
  cell: { padding: 0, "@media print": { padding: 0 } },
  link: {
    ...Mixins.cutOff,
    color: "inherit",
    display: "block",
    padding: `${Spacing.small} ${Spacing.xsmall}`,
    [small]: {
      fontSize: Typography.sizes.sm,
      padding: `${Spacing.small} ${Spacing.xxsmall}`,
    },
    ":hover": { color: "inherit", textDecoration: "none" },
    "@media print": { padding: Spacing.xxsmall },
  },
  date: { fontWeight: Typography.weights.bold },
  icons: {
    alignItems: "center",
    color: UIColors.green,
    display: "flex",
    gap: Spacing.xxsmall,
    height: "1.4em",
    [small]: { flexWrap: "wrap", height: "auto" },
  },
  status: {
    alignItems: "center",
    display: "flex",
    gap: Spacing.xxsmall,
    justifyContent: "flex-end",
  },
  done: { color: UIColors.green },
  late: { color: UIColors.danger },
  selected: {
    backgroundColor: "#edf6ff",
    outline: `1px solid ${UIColors.blue}`,
    outlineOffset: -1,
  },
  row: { ":hover": { backgroundColor: GreyColors.smoke99 } },
  // As high as with its menu, so that a ticked row doesn't shrink.
  control: { height: 65, textOverflow: "clip", "@media print": { display: "none" } },
});

const { css } = kitStyleSheet;

const hasSource = ({ isAAR, isMachineData }: ListedActivity) => Boolean(isAAR || isMachineData);

/**
 * The icon has no text of its own, so the tooltip's message is also its label for screen readers.
 */
const SourceIcon = ({ icon, meaning }: { icon: IconName; meaning: string }) => (
  <Tooltip message={meaning}>
    <IconContainer aria-label={meaning} icon={icon} role="img" size="regular" />
  </Tooltip>
);

const SourceIcons = ({ isAAR, isMachineData }: ListedActivity) => (
  <span className={css(styles.icons)}>
    {isAAR && <SourceIcon icon="aar" meaning="Logged with Automatic Activity Recording" />}
    {isMachineData && <SourceIcon icon="integrations" meaning="Logged from machine data" />}
  </span>
);

/**
 * The flags and the text come from describeStatus, merged into the activity when the list is read.
 * Cancelled and overdue share the danger colour.
 */
const Status = ({ isCancelled, isDone, isOverdue, isWorkOrder, statusText }: ListedActivity) => (
  <span className={css(styles.status)}>
    {isWorkOrder && <IconContainer icon="assignment" size="regular" />}
    <span className={css(isDone && styles.done, (isCancelled || isOverdue) && styles.late)}>
      {statusText}
    </span>
  </span>
);

/**
 * The columns of all groups stand below each other, with icons or without. The products take what is
 * left.
 */
const columns = kitStyleSheet.create({
  checkbox: { width: "2rem", [small]: { width: "1.75rem" }, "@media print": { display: "none" } },
  date: { width: "4.5rem", [small]: { width: "3.5rem" } },
  icons: { width: "3rem", [small]: { width: "1.75rem" } },
  dateAndNoIcons: { width: "7.5rem", [small]: { width: "5.25rem" } },
  type: { width: "6.75rem", [small]: { width: "4.5rem" } },
  field: { width: "17%", [small]: { width: "6rem" } },
  crop: { width: "6rem", [small]: { width: "4.25rem" } },
  products: {},
  acreage: { width: "4.5rem", [small]: { width: "3.25rem" } },
  cost: { width: "5.25rem", [small]: { width: "3.75rem" } },
  status: { width: "6.25rem", [small]: { width: "4.75rem" } },
  menu: { width: "3.25rem", "@media print": { display: "none" } },
});

/**
 * Cuts decimals off instead of rounding: 12.9 becomes "12" and 0.6 becomes "0". Null and undefined
 * count as 0, and numeric text is converted first.
 */
const whole = (amount: unknown) => String(Math.trunc(Number(amount ?? 0)));

interface ActivityListingProps {
  activities: readonly ListedActivity[];
}

/** Activities in a table, thousands if need be. Every cell leads to the activity's page. */
export const ActivityListing = ({ activities }: ActivityListingProps) => {
  const selection = useActivityBulkSelection();
  const { canDelete, canRead } = usePermissions();
  // Without this right both the cost cell and its column are left out; dropping just one would
  // shift the widths of the columns after it.
  const showCostPerAcre = canRead("is_financial");
  // Looks at this table's activities alone, so one group can have the icon column while the next
  // has none.
  const hasIconColumn = activities.some(hasSource);

  const drawRow = (activity: ListedActivity) => {
    const { acreage, crop, date, field, id, inputs, totalCostPerAcre, type } = activity;
    const isSelected = selection.has(id);
    // Pairs of content and an optional extra class. The date has to stay first, because position 0
    // is the one cell link that the Tab key stops at. The optional cells are wrapped twice: the
    // outer array is spread away, the inner one is the pair. An acreage of null shows as "--" to
    // differ from a true 0.
    const cells: [content: ReactNode, look?: string][] = [
      [formatDay(date), css(styles.date)],
      ...(hasIconColumn
        ? ([[hasSource(activity) && <SourceIcons key="icons" {...activity} />]] as [ReactNode][])
        : []),
      [type?.name ?? "Unknown"],
      [field.name],
      [crop.commodity.name],
      [getProductNames(inputs)],
      [acreage === null ? "--" : `${whole(acreage)} ac`],
      ...(showCostPerAcre ? ([[`$${whole(totalCostPerAcre)} / ac`]] as [ReactNode][]) : []),
      [<Status key="status" {...activity} />],
    ];
    // A ticked row gives up its hover colour and its menu. Both control cells remain, even without
    // the right to delete, so that the cells still line up with shownColumns.
    return (
      <Row className={css(isSelected ? styles.selected : styles.row)}>
        <Col className={css(styles.control)}>
          {/* Nothing else can be done with many at once. */}
          {canDelete("activities") && (
            <input
              aria-label={`Select ${type?.name ?? "Unknown"}, ${field.name}, ${formatDay(date)}`}
              checked={isSelected}
              onChange={() => selection.toggle(id)}
              type="checkbox"
            />
          )}
        </Col>
        {cells.map(([content, look], position) => (
          <Col key={position} className={css(styles.cell)}>
            <a
              className={`${css(styles.link)} ${look ?? ""}`}
              // An empty cell can be pressed too.
              aria-label={content ? undefined : "Open activity"}
              href={addressOf.activity(id)}
              // The row is one thing to go through by key, not nine.
              tabIndex={position ? -1 : undefined}
            >
              {content}
            </a>
          </Col>
        ))}
        <Col className={css(styles.control)}>
          {!isSelected && <ActivityPopoverButton activity={activity} />}
        </Col>
      </Row>
    );
  };

  // With icons, the first two data columns take 4.5 + 3 = 7.5rem, the width of dateAndNoIcons; in
  // a small window it is 3.5 + 1.75 = 5.25rem. The type column thus starts at the same place in
  // both kinds of table. Without the right to see costs one entry is false, and the map below
  // skips it.
  const shownColumns = [
    columns.checkbox,
    ...(hasIconColumn ? [columns.date, columns.icons] : [columns.dateAndNoIcons]),
    columns.type,
    columns.field,
    columns.crop,
    columns.products,
    columns.acreage,
    showCostPerAcre && columns.cost,
    columns.status,
    columns.menu,
  ];
  // The fixed layout takes the widths from the col elements, so long product names can't widen a
  // column, whichever rows are drawn.
  return (
    <Table style={styles.table}>
      <colgroup>
        {shownColumns.map((look, position) => look && <col key={position} className={css(look)} />)}
      </colgroup>
      <LongBody
        drawRow={drawRow}
        estimatedHeight={66}
        getKey={({ id }) => id}
        records={activities}
      />
    </Table>
  );
};
