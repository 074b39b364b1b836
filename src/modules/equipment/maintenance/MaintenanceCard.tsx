/*
 * Draws one maintenance record as a card: a heading, a line of facts and the notes if there are
 * any. With onEdit the card itself can be clicked and an Edit button is shown; without it the card
 * can only be read.
 */
import { Button } from "@/components/ro-ru/button";
import { UIColors } from "@/components/ro-ru/colors";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { Card } from "@/components/ro-ru/display";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { describeRecord } from "./describeRecord";
import type { ListedRecord } from "./useRecords";

interface MaintenanceCardProps {
  /** Is given to those who may change the record. */
  onEdit?: () => void;
  record: ListedRecord;
  /**
   * Makes the machine's name the heading and moves the date down to the facts. Otherwise the date
   * is the heading and isn't repeated below.
   */
  showName: boolean;
}

/**
 * Long words break rather than widen the card, and pre-line keeps the line breaks typed into the
 * notes.
 */
const styles = kitStyleSheet.create({
  head: {
    alignItems: "baseline",
    display: "flex",
    gap: Spacing.small,
    justifyContent: "space-between",
  },
  title: { fontWeight: Typography.weights.medium, overflowWrap: "anywhere" },
  facts: { color: UIColors.quiet, fontSize: Typography.sizes.mn },
  notes: { marginTop: Spacing.xsmall, overflowWrap: "anywhere", whiteSpace: "pre-line" },
});

const { css } = kitStyleSheet;

/** What on a phone stands for a row of the records. */
export const MaintenanceCard = ({ onEdit, record, showName }: MaintenanceCardProps) => {
  // Time is an empty text when no hours are noted, and people when nobody is named. The filter
  // below drops such parts, so a record with just a date and 3 hours reads "date · 3 hours",
  // without a stray dot.
  const { date, people, time } = describeRecord(record);
  return (
    <Card onClick={onEdit}>
      <div className={css(styles.head)}>
        <span className={css(styles.title)}>{showName ? record.equipment.name : date}</span>
        {onEdit && (
          <Button color="primary" link onClick={onEdit}>
            Edit
          </Button>
        )}
      </div>
      <div className={css(styles.facts)}>
        {[showName && date, people, time].filter(Boolean).join(" · ")}
      </div>
      {record.notes && <div className={css(styles.notes)}>{record.notes}</div>}
    </Card>
  );
};
