/*
 * Draws the activities of one crop, as table rows on wide screens and as cards on a phone. The
 * activities come in already fetched and grouped, and ListWrapper decides how many of them are
 * displayed before either form is drawn. Logging starts from the same function whether the list is
 * empty or not, and opens the shared activity editor with the crop filled in. A click on a table
 * row goes to the page of that activity instead.
 */
import { Fragment } from "react";
import type {
  ActivityListFragmentFragment as Activity,
  FieldCropFragment,
} from "@/collection/graphql/generated";
import { useUnits } from "@/collection/graphql/units";
import { ActivityCard, useActivityEditor } from "@/components/activity/list";
import { BlankDetail, ListWrapper } from "@/components/field/detail";
import { Button } from "@/components/ro-ru/button";
import { UIColors } from "@/components/ro-ru/colors";
import { Borders, Spacing, Typography } from "@/components/ro-ru/constants";
import { IconContainer } from "@/components/ro-ru/icon";
import { Tooltip } from "@/components/ro-ru/popover";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { Body, Col, Row, Table } from "@/components/ro-ru/table";
import { useViewType } from "@/hooks";
import { addressOf } from "@/lib/addressOf";
import { formatDose, formatFullDay } from "@/lib/format";
import { History } from "@/lib/history";

/**
 * FieldActivities passes an empty array, not undefined, for a crop without work, so the length can
 * be read without a check.
 */
interface FieldActivitiesTableProps {
  /** Those of the crop. */
  activities: readonly Activity[];
  crop: FieldCropFragment;
}

const styles = kitStyleSheet.create({
  cards: { display: "flex", flexDirection: "column", gap: Spacing.xsmall },
  table: { margin: 0, tableLayout: "fixed" },
  cell: {
    border: "none",
    borderTop: Borders.light,
    maxWidth: "none",
    padding: `${Spacing.small} ${Spacing.xsmall}`,
  },
  date: { width: 100 },
  source: { color: UIColors.green, width: 40 },
  type: { fontWeight: Typography.weights.medium, width: 200 },
  inputs: { overflowWrap: "anywhere", whiteSpace: "normal" },
  // A line ends between two products.
  input: { display: "inline-block" },
  status: { textAlign: "right", width: 100 },
  done: { color: UIColors.green },
  late: { color: UIColors.danger },
  log: { marginTop: Spacing.small, textAlign: "right" },
});

const { css } = kitStyleSheet;

/** What was applied, as "Urea (120 lb / ac)". */
const Inputs = ({ inputs }: Pick<Activity, "inputs">) => {
  // FieldActivities draws no table before the units are there, so on that path the lookup below
  // has data to search.
  const { findEnumValue } = useUnits();
  return inputs.map(({ amount, amountRate, amountUnit, id, product }) => {
    // An input without an amount is left out, product name included. Zero is not null, so an
    // amount of 0 is still listed.
    if (amount === null) return null;
    const unit = findEnumValue("ActivityInputAmountUnit", amountUnit)?.display;
    // The unit is written only for a rate per acre. With 1234.5 pounds of Urea, PER_ACRE gives
    // "Urea (1,235 lb / ac)" and TOTAL gives "Urea (1,235)". A unit that isn't found also leaves
    // the bare number, so "undefined / ac" can't appear.
    const rate = amountRate === "PER_ACRE" && unit ? ` ${unit} / ac` : "";
    return (
      <Fragment key={id}>
        <span
          className={css(styles.input)}
        >{`${product.name} (${formatDose(amount)}${rate})`}</span>{" "}
      </Fragment>
    );
  });
};

/**
 * The order of the rows is that of the activities handed in; nothing is sorted here.
 */
const ActivityRows = ({ activities }: { activities: readonly Activity[] }) => (
  <Table style={styles.table}>
    <Body>
      {activities.map((activity) => {
        const { date, id, inputs, isCancelled, isDone, isMachineData, isOverdue } = activity;
        return (
          <Row key={id} onClick={() => History.navigate(addressOf.activity(id), { trigger: true })}>
            <Col className={css(styles.cell, styles.date)}>{formatFullDay(date)}</Col>
            <Col className={css(styles.cell, styles.source)}>
              {isMachineData && (
                <Tooltip message="Logged from machine data">
                  <IconContainer icon="integrations" size="medium" />
                </Tooltip>
              )}
            </Col>
            <Col className={css(styles.cell, styles.type)}>{activity.type?.name ?? "--"}</Col>
            <Col className={css(styles.cell, styles.inputs)}>
              <Inputs inputs={inputs} />
            </Col>
            <Col
              className={css(
                styles.cell,
                styles.status,
                isDone && styles.done,
                (isCancelled || isOverdue) && styles.late,
              )}
            >
              {activity.statusText}
            </Col>
          </Row>
        );
      })}
    </Body>
  </Table>
);

/** The work on one crop of a field, and the way to log more. */
export const FieldActivitiesTable = ({ activities, crop }: FieldActivitiesTableProps) => {
  // The editor belongs to the ActivityEditorProvider that FieldActivities puts around all its
  // tables, so an open form doesn't depend on this table staying mounted.
  const { open } = useActivityEditor();
  const isPhone = useViewType() === "mobile";
  const log = () => open({ defaults: { crop } });

  // The empty case returns before ListWrapper, which otherwise brings the button, so it has to
  // draw its own "Log Activity".
  if (!activities.length) {
    return (
      <>
        <BlankDetail>
          <p>No activities yet this year</p>
        </BlankDetail>
        <div className={css(styles.log)}>
          <Button color="primary" lightWeight link onClick={log}>
            Log Activity
          </Button>
        </div>
      </>
    );
  }
  // The wrapper gets the full list and hands back the part to draw. Both forms must use
  // `displayed`, or showing and hiding more would change nothing.
  return (
    <ListWrapper buttonAction={log} buttonLabel="Log Activity" list={activities}>
      {({ displayed }) =>
        isPhone ? (
          <div className={css(styles.cards)}>
            {displayed.map((activity) => (
              <ActivityCard key={activity.id} activity={activity} />
            ))}
          </div>
        ) : (
          <ActivityRows activities={displayed} />
        )
      }
    </ListWrapper>
  );
};
