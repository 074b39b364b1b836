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

const styles = kitStyleSheet.create({
  frame: { overflowX: "auto", "@media print": { overflow: "visible" } },
  cell: { padding: 0, "@media print": { padding: 0 } },
  link: {
    ...Mixins.cutOff,
    color: "inherit",
    display: "block",
    padding: `${Spacing.small} ${Spacing.xsmall}`,
    // The menu at the end of the row has to fit on a tablet as well.
    "@media (max-width: 70em)": { maxWidth: 120, padding: `${Spacing.small} ${Spacing.xxsmall}` },
    ":hover": { color: "inherit", textDecoration: "none" },
    "@media print": { padding: Spacing.xxsmall },
  },
  date: { fontWeight: Typography.weights.bold },
  products: { maxWidth: 200, "@media (max-width: 70em)": { maxWidth: 100 } },
  icons: {
    alignItems: "center",
    color: UIColors.green,
    display: "flex",
    gap: Spacing.xxsmall,
    height: "1.4em",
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
  control: { height: 65, width: 1, "@media print": { display: "none" } },
});

const { css } = kitStyleSheet;

const hasSource = ({ isAAR, isMachineData }: ListedActivity) => Boolean(isAAR || isMachineData);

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

const Status = ({ isCancelled, isDone, isOverdue, isWorkOrder, statusText }: ListedActivity) => (
  <span className={css(styles.status)}>
    {isWorkOrder && <IconContainer icon="assignment" size="regular" />}
    <span className={css(isDone && styles.done, (isCancelled || isOverdue) && styles.late)}>
      {statusText}
    </span>
  </span>
);

const whole = (amount: unknown) => String(Math.trunc(Number(amount ?? 0)));

interface ActivityListingProps {
  activities: readonly ListedActivity[];
}

/** Activities in a table, thousands if need be. Every cell leads to the activity's page. */
export const ActivityListing = ({ activities }: ActivityListingProps) => {
  const selection = useActivityBulkSelection();
  const { canDelete, canRead } = usePermissions();
  const showCostPerAcre = canRead("is_financial");
  const hasIconColumn = activities.some(hasSource);

  const drawRow = (activity: ListedActivity) => {
    const { acreage, crop, date, field, id, inputs, totalCostPerAcre, type } = activity;
    const isSelected = selection.has(id);
    const cells: [content: ReactNode, look?: string][] = [
      [formatDay(date), css(styles.date)],
      ...(hasIconColumn
        ? ([[hasSource(activity) && <SourceIcons key="icons" {...activity} />]] as [ReactNode][])
        : []),
      [type?.name ?? "Unknown"],
      [field.name],
      [crop.commodity.name],
      [getProductNames(inputs), css(styles.products)],
      [acreage === null ? "--" : `${whole(acreage)} ac`],
      ...(showCostPerAcre ? ([[`$${whole(totalCostPerAcre)} / ac`]] as [ReactNode][]) : []),
      [<Status key="status" {...activity} />],
    ];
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

  return (
    <div className={css(styles.frame)}>
      <Table>
        <LongBody drawRow={drawRow} getKey={({ id }) => id} records={activities} />
      </Table>
    </div>
  );
};
