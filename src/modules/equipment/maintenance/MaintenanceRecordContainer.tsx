import type { Dispatch, SetStateAction } from "react";
import type { MaintenanceRecordFragment } from "@/collection/graphql/generated";
import type { MachineReference } from "@/components/equipment";
import { ReadingView } from "@/components/ro-ru/feedback";
import { loadModal } from "@/components/ro-ru/modal";
import { MaintenanceRecords } from "./MaintenanceRecords";
import { useRecords } from "./useRecords";

const MaintenanceRecordModal = loadModal(
  async () => (await import("./MaintenanceRecordModal")).MaintenanceRecordModal,
);

/** What is open in the form: a stored record, or a new one. */
export type OpenedRecord = MaintenanceRecordFragment | "new";

interface MaintenanceRecordContainerProps {
  /** Without one the records of all machines are listed. */
  equipment?: MachineReference;
  record: OpenedRecord | null;
  setRecord: Dispatch<SetStateAction<OpenedRecord | null>>;
}

/** The maintenance of one machine or of all, and the form of the record that is open. */
export const MaintenanceRecordContainer = ({
  equipment,
  record,
  setRecord,
}: MaintenanceRecordContainerProps) => {
  const type = equipment?.__typename === "Tractor" ? "tractor" : "implement";
  return (
    <>
      <ReadingView of={useRecords(equipment)} subject="The maintenance records">
        {(records) => (
          <MaintenanceRecords
            onAddRecord={() => setRecord("new")}
            onEditRecord={({ stored }) => setRecord(stored)}
            records={records}
            showNameColumn={!equipment}
            type={equipment && type}
          />
        )}
      </ReadingView>
      {record && (
        <MaintenanceRecordModal
          machine={equipment && { id: equipment.id, type }}
          onClose={() => setRecord(null)}
          record={record === "new" ? undefined : record}
        />
      )}
    </>
  );
};
