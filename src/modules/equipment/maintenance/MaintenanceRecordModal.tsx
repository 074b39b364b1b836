/*
 * Opens the form for one maintenance record, stored or new. The frame and the form state are set
 * up at once, while the rows wait inside the frame for the lists of machines and people. Both a
 * save and a confirmed deletion end by calling onClose.
 */
import { deleteMaintenanceRecord, maintenanceRecordRequests } from "@/collection/graphql/equipment";
import type { MaintenanceRecordFragment } from "@/collection/graphql/generated";
import { ReadingView } from "@/components/ro-ru/feedback";
import { FormModal, useRecordForm } from "@/components/ro-ru/record-form";
import { useAuth } from "@/context/auth";
import { usePermissions } from "@/hooks";
import { confirm } from "@/ui/dialogs";
import { MaintenanceRecordForm } from "./MaintenanceRecordForm";
import {
  type MaintainedMachine,
  maintenanceRecordSchema,
  toRecordValues,
} from "./maintenanceRecordSchema";
import { useMachinesAndPeople } from "./useMachinesAndPeople";

interface MaintenanceRecordModalProps {
  /** Without one the modal adds a record, for the machine if one is given. */
  record?: MaintenanceRecordFragment;
  /**
   * Only fills in a new record; a stored one keeps the machine it names.
   */
  machine?: MaintainedMachine;
  onClose: () => void;
}

/** Notes what was done on a machine, or changes or deletes such a note. */
export const MaintenanceRecordModal = ({
  machine = undefined,
  onClose,
  record,
}: MaintenanceRecordModalProps) => {
  const { currentUser } = useAuth();
  const { canDelete } = usePermissions();
  const form = useRecordForm({
    onSaved: onClose,
    record,
    requests: maintenanceRecordRequests,
    schema: maintenanceRecordSchema,
    // The second spread must come last to override the empty machine and people of a new record
    // with the given machine and the current user. For a stored record it spreads false, which
    // adds nothing. With no machine given, the schema refuses the form until one is chosen.
    toValues: (stored?: MaintenanceRecordFragment) => ({
      ...toRecordValues(stored),
      ...(!stored && { equipment: machine, people: currentUser ? [currentUser.id] : [] }),
    }),
  });

  // Takes the record as an argument, so that it is known to exist by the time its id is read.
  const askToDelete = ({ id }: MaintenanceRecordFragment) =>
    confirm({
      message: "Delete this maintenance record and all of its associated data?",
      confirm: "DELETE",
      // The modal closes after the promise resolves. On a rejection it stays open with what was
      // typed.
      action: () => deleteMaintenanceRecord(id),
    }).then(onClose, () => {});

  return (
    <FormModal
      disabledUntilValid
      form={form}
      id="maintenanceRecordFormModal"
      layout="flow-horizontal"
      onClose={onClose}
      onDelete={record && canDelete("equipment") ? () => askToDelete(record) : undefined}
      title={record ? "Edit maintenance record" : "New maintenance record"}
    >
      <ReadingView of={useMachinesAndPeople()} subject="Your machines and people">
        {(named) => <MaintenanceRecordForm {...named} />}
      </ReadingView>
    </FormModal>
  );
};
