/*
 * Lists maintenance records as a table, with a card for each record as the other way to draw it,
 * or a blank slate when there are none. Rows and cards take their texts from the same description,
 * so they agree. The component changes nothing itself: adding and editing are handed to the
 * callbacks.
 */
import { Button } from "@/components/ro-ru/button";
import { BlankSlate } from "@/components/ro-ru/display";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { DataTable } from "@/components/ro-ru/table";
import { usePermissions } from "@/hooks";
import type { MachineKind } from "../pictures/constants";
import { describeRecord } from "./describeRecord";
import { MaintenanceCard } from "./MaintenanceCard";
import type { ListedRecord } from "./useRecords";

interface MaintenanceRecordsProps {
  records: readonly ListedRecord[];
  onAddRecord: () => void;
  /**
   * Gets the listed record with its names filled in; the record as it was read is in its stored
   * field.
   */
  onEditRecord: (record: ListedRecord) => void;
  /** Tells the machine of each record. */
  showNameColumn: boolean;
  /**
   * Used just for the wording of the blank slate.
   */
  type?: MachineKind;
}

/**
 * The notes take the width left over and may wrap, while the other cells stay on one line.
 */
const styles = kitStyleSheet.create({
  cell: { lineHeight: "1.2em", padding: 8, whiteSpace: "nowrap" },
  notes: {
    lineHeight: "1.2em",
    maxWidth: "none",
    minWidth: "12rem",
    padding: 8,
    whiteSpace: "normal",
    width: "100%",
  },
});

export const MaintenanceRecords = ({
  onAddRecord,
  onEditRecord,
  records,
  showNameColumn,
  type,
}: MaintenanceRecordsProps) => {
  // Governs the "Log maintenance" button, the Edit column and the handler of the cards, so a
  // reader without the right sees no way to edit.
  const mayEdit = usePermissions().canWrite("equipment");
  // The button for a new record is drawn only here, when the list is empty.
  if (!records.length) {
    const title = type ? `No maintenance records for this ${type}.` : "No maintenance records";
    return (
      <BlankSlate title={title}>
        {mayEdit && <Button onClick={onAddRecord}>Log maintenance</Button>}
      </BlankSlate>
    );
  }
  // A column that isn't wanted stands in the list as false.
  return (
    <DataTable
      columns={[
        { heading: "Date", draw: (record) => describeRecord(record).date, style: styles.cell },
        showNameColumn && {
          heading: "Equipment",
          // The name is missing when the machine has gone, which leaves the cell empty.
          draw: ({ equipment }) => equipment.name,
          style: styles.cell,
        },
        {
          heading: "Person",
          draw: (record) => describeRecord(record).people,
          style: styles.cell,
        },
        {
          heading: "Time Spent",
          // Hours that are null or 0 give an empty text rather than "0 hours".
          draw: (record) => describeRecord(record).time,
          style: styles.cell,
        },
        { heading: "Notes", draw: ({ notes }) => notes, style: styles.notes },
        mayEdit && {
          heading: " ",
          draw: (record) => (
            <Button color="primary" link onClick={() => onEditRecord(record)}>
              Edit
            </Button>
          ),
          style: styles.cell,
        },
      ]}
      drawCard={(record) => (
        <MaintenanceCard
          onEdit={mayEdit ? () => onEditRecord(record) : undefined}
          record={record}
          showName={showNameColumn}
        />
      )}
      getKey={({ id }) => id}
      values={records}
    />
  );
};
