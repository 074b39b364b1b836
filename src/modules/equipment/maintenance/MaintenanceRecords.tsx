import { Button } from "@/components/ro-ru/button";
import { BlankSlate } from "@/components/ro-ru/display";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { DataTable } from "@/components/ro-ru/table";
import type { MachineKind } from "../pictures/constants";
import type { ListedRecord } from "./useRecords";

interface MaintenanceRecordsProps {
  records: readonly ListedRecord[];
  onAddRecord: () => void;
  onEditRecord: (record: ListedRecord) => void;
  /** Tells the machine of each record. */
  showNameColumn: boolean;
  type?: MachineKind;
}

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

/** "2024-04-05" reads "4/5/2024". */
const toSlashes = (day: string) => {
  const [year, month, date] = day.split("-").map(Number);
  return `${month}/${date}/${year}`;
};

export const MaintenanceRecords = ({
  onAddRecord,
  onEditRecord,
  records,
  showNameColumn,
  type,
}: MaintenanceRecordsProps) => {
  if (!records.length) {
    const title = type ? `No maintenance records for this ${type}.` : "No maintenance records";
    return (
      <BlankSlate title={title}>
        <Button onClick={onAddRecord}>Log maintenance</Button>
      </BlankSlate>
    );
  }
  return (
    <DataTable
      columns={[
        { heading: "Date", draw: ({ date }) => toSlashes(date), style: styles.cell },
        showNameColumn && {
          heading: "Equipment",
          draw: ({ equipment }) => equipment.name,
          style: styles.cell,
        },
        {
          heading: "Person",
          draw: ({ people }) => people.map(({ name }) => name).join(", "),
          style: styles.cell,
        },
        {
          heading: "Time Spent",
          draw: ({ laborHours }) => Number(laborHours) > 0 && `${laborHours} hours`,
          style: styles.cell,
        },
        { heading: "Notes", draw: ({ notes }) => notes, style: styles.notes },
        {
          heading: " ",
          draw: (record) => (
            <Button color="primary" link onClick={() => onEditRecord(record)}>
              Edit
            </Button>
          ),
          style: styles.cell,
        },
      ]}
      getKey={({ id }) => id}
      values={records}
    />
  );
};
