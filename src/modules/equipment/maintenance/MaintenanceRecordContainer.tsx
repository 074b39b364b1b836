import type { Dispatch, SetStateAction } from "react";
import type { MachineReference } from "@/components/equipment";
import { MaintenanceRecordModal } from "./MaintenanceRecordModal";
import { MaintenanceRecords } from "./MaintenanceRecords";
import { useRecords } from "./useRecords";
import type { OpenedRecord } from "./useRecordWrite";

interface MaintenanceRecordContainerProps {
  /** Without one the records of all machines are listed. */
  equipment?: MachineReference;
  /** The record that is open in the form. */
  record: OpenedRecord | null;
  setRecord: Dispatch<SetStateAction<OpenedRecord | null>>;
}

/** The maintenance of one machine or of all, and the form of the record that is open. */
export const MaintenanceRecordContainer = ({
  equipment,
  record,
  setRecord,
}: MaintenanceRecordContainerProps) => {
  const type = equipment && (equipment.__typename === "Tractor" ? "tractor" : "implement");
  return (
    <>
      <MaintenanceRecords
        onAddRecord={() => setRecord({ equipment })}
        onEditRecord={setRecord}
        records={useRecords(equipment)}
        showNameColumn={!equipment}
        type={type}
      />
      {record && (
        <MaintenanceRecordModal
          onClose={() => setRecord(null)}
          // Another record may have been opened meanwhile.
          onFailure={(fields) => setRecord((current) => current ?? fields)}
          record={record}
        />
      )}
    </>
  );
};
