import { Suspense } from "react";
import { LoadingWrapper } from "@/components/ro-ru/feedback";
import { confirm } from "@/ui/dialogs";
import { MachineModal } from "../machine/MachineModal";
import { MaintenanceRecordForm } from "./MaintenanceRecordForm";
import { type OpenedRecord, type RecordFields, useRecordWrite } from "./useRecordWrite";

interface MaintenanceRecordModalProps {
  record: OpenedRecord;
  onClose: () => void;
  /** Gets what was typed in a record that could not be stored. The form has closed by then. */
  onFailure: (fields: RecordFields) => void;
}

const formId = "maintenanceRecordForm";

/** Notes what was done on a machine, or changes or deletes such a note. */
export const MaintenanceRecordModal = ({
  onClose,
  onFailure,
  record,
}: MaintenanceRecordModalProps) => {
  const { fields, isValid, onChange, onDelete, onSave } = useRecordWrite(record);

  const submit = () => {
    if (!isValid) return;
    onClose();
    onSave().catch(() => onFailure(fields));
  };
  const remove = () =>
    confirm({
      message: "Delete this maintenance record and all of its associated data?",
      confirm: "DELETE",
      action: onDelete,
    }).then(onClose, () => {});

  return (
    <MachineModal
      id="maintenanceRecordFormModal"
      title={fields.id ? "Edit maintenance record" : "New maintenance record"}
      formId={formId}
      submitText="Save"
      isValid={isValid}
      onClose={onClose}
      onDelete={fields.id ? remove : undefined}
    >
      <Suspense fallback={<LoadingWrapper />}>
        <MaintenanceRecordForm
          formFields={fields}
          formId={formId}
          onChange={onChange}
          onSubmit={submit}
        />
      </Suspense>
    </MachineModal>
  );
};
