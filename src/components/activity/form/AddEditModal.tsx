/*
 * Shows the activity form and ties its two halves together. useActivityForm holds the values and
 * the crops, and the controls send their changes back through change, changeType and changeCrops.
 * useActivitySave takes the crops and the filled-in values, and keeps count of the crops that are
 * stored already. If a save stores only some of them, those leave the editable list and the form
 * goes on with the rest, while StoredNotice and the buttons tell the user so.
 */
import { useState } from "react";
import { useUnits } from "@/collection/graphql/units";
import { EquipmentChooser } from "@/components/equipment";
import { DatePicker } from "@/components/ra-di";
import { FileAttachmentsAdapter } from "@/components/ro-ru/attachments";
import { Select, TextArea } from "@/components/ro-ru/choice";
import { demandValue, FormGroup } from "@/components/ro-ru/form";
import { CloseX } from "@/components/ro-ru/icon";
import { SecondStep } from "@/components/ro-ru/loading";
import { Modal, ModalBody, ModalFooter, ModalHeader, ModalTitle } from "@/components/ro-ru/modal";
import { useDraftGuard } from "@/components/ro-ru/record-form";
import { useAuth } from "@/context/auth";
import { usePermissions } from "@/hooks";
import { useCurrentCropYear } from "@/hooks/cropYear";
import { isValidDate } from "@/lib/validation";
import { isNative } from "@/mobile";
import { FieldCropFormGroup } from "../area/FieldCropFormGroup";
import type { SaveResult } from "../WriteActivityResult";
import type { ActivityFormData, ActivityKind } from "./ActivityFormData";
import { ActivityInputChooser } from "./ActivityInputChooser";
import { ActivityTypeChooser } from "./ActivityTypeChooser";
import { ColumnPair } from "./ColumnPair";
import { FormButtons } from "./FormButtons";
import type { ActivityDefaults, WritableActivity } from "./formatActivityData";
import { getCategoryOptions } from "./getCategoryOptions";
import { PeopleChooser } from "./PeopleChooser";
import { StoredNotice } from "./StoredNotice";
import { TotalOfEach } from "./TotalOfEach";
import { useActivityForm } from "./useActivityForm";
import { useActivitySave } from "./useActivitySave";
import { WaterInput } from "./WaterInput";

export interface ActivityAddEditModalProps {
  /** Is edited, or copied if it comes without its id. */
  activity?: WritableActivity;
  /** What a new activity starts with. */
  defaults?: ActivityDefaults;
  /** The user gives up. */
  onClose: () => void;
  /**
   * The button for it appears if this is given, the activity is an edited one and the user has the
   * right to delete.
   */
  onDelete?: () => void;
  onSaveSuccess: (result: SaveResult) => void;
}

interface AddEditModalProps extends ActivityAddEditModalProps {
  /**
   * Must be loaded before the form is drawn. ActivityAddEditModal sees to that and shows its
   * opening modal in the meantime.
   */
  activityTypes: readonly ActivityKind[];
}

/**
 * The select's handler takes any value other than "PLANNED" as "COMPLETED", so a further status
 * added here would need a change there, too.
 */
const statuses = [
  { label: "Completed", value: "COMPLETED" },
  { label: "Planned", value: "PLANNED" },
];

/** A cancelled activity stays so until another status is chosen. */
const cancelled = { disabled: true, label: "Cancelled", value: "CANCELLED" };

/**
 * A form with an id reads "Edit 2024 Activity" or "Edit 2024 Work". Without one, it reads "Log
 * 2024 Activity" or "Assign 2024 Work".
 */
const getTitle = ({ id, isWorkOrder }: ActivityFormData, cropYear: number) => {
  const creation = isWorkOrder ? "Assign" : "Log";
  return `${id ? "Edit" : creation} ${cropYear} ${isWorkOrder ? "Work" : "Activity"}`;
};

/**
 * Must agree with the person row of the form, which demands somebody for a work order alone. A
 * planned work order reads "Assigned to", a completed activity that is none reads "Completed by
 * (optional)".
 */
const getPeopleLabel = ({ isWorkOrder, status }: ActivityFormData) => {
  const label = status === "PLANNED" ? "Assigned to" : "Completed by";
  return isWorkOrder ? label : `${label} (optional)`;
};

/** The controls of the activity form. */
export const AddEditModal = ({
  activity,
  activityTypes,
  defaults,
  onClose,
  onDelete,
  onSaveSuccess,
}: AddEditModalProps) => {
  const [cropYear] = useCurrentCropYear();
  const { currentUser } = useAuth();
  // Saving is held back while files are on their way, as the form's images may not be complete
  // before that.
  const [isUploading, setUploading] = useState(false);
  // Amounts can't be judged without the units.
  useUnits();
  // Has to come before useActivitySave, which is given the crops and the filled-in values from
  // here.
  const { form, change, crops, changeCrops, category, ...state } = useActivityForm({
    activity,
    activityTypes,
    defaults,
  });
  const { giveUp, isSaving, save, settle, storedCrops } = useActivitySave({
    activity,
    crops,
    filledIn: state.filledIn,
    // Takes out what is stored, so the next save is given only the crops that remain: of 1, 2 and
    // 3, with 1 and 3 stored, 2 is left. The updater filters the current list, not the one from
    // the render in which the save began.
    onPartlyStored: (cropIds) =>
      changeCrops((current) => current.filter(({ crop }) => !cropIds.includes(crop.id))),
    onSaveSuccess,
  });

  // Values and crops are two separate states, so each needs its own guard. With only the first, a
  // changed choice of crops would go unnoticed.
  useDraftGuard(form, giveUp);
  useDraftGuard(crops, giveUp);

  // A copy comes without its id and therefore counts as new, though an activity was passed in.
  // This also decides whether one crop or several can be chosen.
  const isEdited = form.id !== undefined;
  const isPlanned = form.status === "PLANNED";
  // Other programs assign work to several people, too.
  const isSharedOrder = form.isWorkOrder === true && form.people.length > 1;
  // Stored crops still count, as the amounts were entered for all of them. With two crops, of
  // which one is stored, the sum stays 2: the area inputs remain disabled and the note on totals
  // remains in place, instead of changing between two attempts.
  const isOnSeveral = crops.length + storedCrops.length > 1;
  const { canDelete } = usePermissions();
  const mayNotify = currentUser?.role === "admin" || currentUser?.role === "manager";
  // The running work is given up first. After that, onClose is right only if nothing was stored;
  // otherwise settle ends the form, so that the stored activities are not treated as if the user
  // had dropped them all.
  const close = () => {
    giveUp();
    if (storedCrops.length) settle();
    else onClose();
  };

  // The person row takes several people for a plain activity and one for a work order. A work
  // order that arrives with two keeps the multiple choice and shows an error, so that one can be
  // removed; with one left, the row turns into a single choice. The cancelled status is listed
  // only while the form has it, and can't be picked again after leaving it. A date that is cleared
  // arrives as undefined and is stored as an empty text, which ActivityFormData allows.
  return (
    <Modal width={635}>
      <ModalHeader>
        <ModalTitle>{getTitle(form, cropYear)}</ModalTitle>
        <CloseX onClick={close} />
      </ModalHeader>
      <ModalBody isSaving={isSaving}>
        <ActivityTypeChooser
          activityTypes={getCategoryOptions(activityTypes, activity?.type?.id)}
          onChange={state.changeType}
          value={state.activityType}
        />
        <FieldCropFormGroup
          activityType={state.activityType}
          bulkAttributes={crops}
          mode={isEdited ? "edit" : "create"}
          onChange={changeCrops}
        />
        {category === "IRRIGATING" && (
          <WaterInput {...form.irrigation} onChange={(irrigation) => change({ irrigation })} />
        )}
        {isOnSeveral && form.irrigation?.amountRate === "TOTAL" && (
          <FormGroup>
            <TotalOfEach />
          </FormGroup>
        )}
        {state.hasInputs && (
          <FormGroup label={<strong>Inputs (optional)</strong>}>
            <ActivityInputChooser
              disableArea={isOnSeveral}
              inputs={form.inputs}
              onChange={(inputs) => change({ inputs })}
            />
          </FormGroup>
        )}
        <SecondStep>
          <ColumnPair>
            <FormGroup label="Status">
              <Select
                block
                name="status"
                onChange={({ target }) =>
                  change({ status: target.value === "PLANNED" ? "PLANNED" : "COMPLETED" })
                }
                options={form.status === "CANCELLED" ? [cancelled, ...statuses] : statuses}
                value={form.status}
              />
            </FormGroup>
            <FormGroup
              label={isPlanned ? "Target date" : "Date completed"}
              obstacle={demandValue("Date", isValidDate(form.date))}
            >
              <DatePicker
                display="block"
                onChange={(date = "") => change({ date })}
                outputFormat="yyyy-MM-dd"
                size="large"
                value={form.date}
              />
            </FormGroup>
          </ColumnPair>
          <FormGroup
            error={isSharedOrder && "Choose one person"}
            label={getPeopleLabel(form)}
            obstacle={form.isWorkOrder && demandValue("Person", form.people.length)}
          >
            <PeopleChooser
              hasAccessOnly={defaults?.isWorkOrder === true}
              isMulti={!form.isWorkOrder || isSharedOrder}
              onChange={(people) => change({ people })}
              value={form.people}
            />
          </FormGroup>
          <FormGroup label="Equipment & implements (optional)">
            <EquipmentChooser
              multiple
              onChange={(equipment) => change({ equipment })}
              value={form.equipment}
            />
          </FormGroup>
          <FormGroup label="Notes (optional)">
            <TextArea
              name="notes"
              onChange={({ target }) => change({ notes: target.value })}
              // The phone's keyboard takes the lower half of the screen.
              onFocus={({ target }) => isNative() && target.scrollIntoView()}
              placeholder="Type to add a note..."
              value={form.notes}
            />
          </FormGroup>
          <FormGroup label="Attachments (optional)">
            <FileAttachmentsAdapter
              carousel
              files={form.images}
              onChange={(images) => change({ images })}
              onUploading={setUploading}
            />
          </FormGroup>
        </SecondStep>
      </ModalBody>
      <ModalFooter>
        <StoredNotice remaining={crops} stored={storedCrops} />
        <FormButtons
          canNotify={form.isWorkOrder === true && mayNotify}
          isBusy={isUploading}
          isComplete={state.isValid}
          isEdited={isEdited}
          isPartlyStored={storedCrops.length > 0}
          isSaving={isSaving}
          isWorkOrder={form.isWorkOrder === true}
          onClose={close}
          onDelete={isEdited && canDelete("activities") ? onDelete : undefined}
          onSave={save}
        />
      </ModalFooter>
    </Modal>
  );
};
