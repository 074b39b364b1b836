import { Button } from "@/components/ro-ru/button";
import { BlankSlate } from "@/components/ro-ru/display";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { Body, Col, Header, HeaderCol, Row, Table } from "@/components/ro-ru/table";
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
  // A phone scrolls the table, not the page.
  frame: { overflowX: "auto" },
  cell: { lineHeight: "1.2em", padding: 8, whiteSpace: "nowrap" },
  notes: { minWidth: "12rem", whiteSpace: "normal", width: "100%" },
});

const { css } = kitStyleSheet;

const formatDay = (day: string) => {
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
  const cell = css(styles.cell);
  return (
    <div className={css(styles.frame)}>
      <Table>
        <Header>
          <Row>
            <HeaderCol className={cell}>Date</HeaderCol>
            {showNameColumn && <HeaderCol className={cell}>Equipment</HeaderCol>}
            <HeaderCol className={cell}>Person</HeaderCol>
            <HeaderCol className={cell}>Time Spent</HeaderCol>
            <HeaderCol className={css(styles.cell, styles.notes)}>Notes</HeaderCol>
            <HeaderCol className={cell} />
          </Row>
        </Header>
        <Body>
          {records.map((record) => (
            <Row key={record.id}>
              <Col className={cell}>{formatDay(record.date)}</Col>
              {showNameColumn && <Col className={cell}>{record.equipment.name}</Col>}
              <Col className={cell}>{record.people.map(({ name }) => name).join(", ")}</Col>
              <Col className={cell}>
                {Number(record.laborHours) > 0 && `${record.laborHours} hours`}
              </Col>
              <Col className={css(styles.cell, styles.notes)}>{record.notes}</Col>
              <Col className={cell}>
                <Button color="primary" link onClick={() => onEditRecord(record)}>
                  Edit
                </Button>
              </Col>
            </Row>
          ))}
        </Body>
      </Table>
    </div>
  );
};
