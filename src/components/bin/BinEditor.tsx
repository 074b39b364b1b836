/*
 * Shows one bin's draft in a modal window and carries out saving, deleting and cancelling.
 * ConnectModel supplies the draft as data, with its errors, its status and the actions on it.
 * BinForm reports each change to onChange, and submitting it runs save. Saving and deleting close
 * the window only after they succeed, while cancelling gives up the draft and closes at once.
 */
import { useEffect, useId } from "react";
import { BinsCollection } from "@/collection/bins";
import { CloseX } from "@/components/ro-ru/icon";
import {
  Modal,
  ModalActionButtonGroup,
  ModalBody,
  ModalFooter,
  ModalHeader,
  ModalTitle,
} from "@/components/ro-ru/modal";
import { useDraftGuard } from "@/components/ro-ru/record-form";
import { ConnectModel, type ModelForm } from "@/hoc/connect_model";
import { usePermissions } from "@/hooks";
import { notify } from "@/lib/channel";
import {
  BIN_DETAIL_DELETE,
  BIN_DETAIL_MODAL_CANCEL,
  BIN_DETAIL_MODAL_OPEN_BIN_EDIT,
  BIN_DETAIL_UPDATE_SAVE,
} from "@/lib/metrics/events";
import { describeFailure } from "@/lib/saving";
import type { Bin } from "@/model/bin";
import { confirm } from "@/ui/dialogs";
import { BinForm } from "./BinForm";

interface BinEditorProps {
  /** The bin gets no group here. */
  hidesGroup?: boolean;
  /** Gets the stored bin, before the window closes. */
  onSaved?: (bin: Bin) => void;
  onClose: () => void;
}

/** Adds a bin, or edits and deletes one. It stays open until the server has agreed. */
const BinWindow = ({
  data,
  error,
  giveUp,
  hidesGroup,
  model,
  onChange,
  onClose,
  onDelete,
  onSave,
  onSaved,
  status,
}: BinEditorProps & ModelForm<Bin>) => {
  const { canDelete, canWrite } = usePermissions();
  // The Save button stands in the footer, outside the form, and submits it through this id.
  const formId = useId();
  const isNew = model.isNew();
  const isSaving = status.saving === true;

  // The empty list ties the event to the opening of the window, not to each change. New bins are
  // counted too.
  useEffect(() => BIN_DETAIL_MODAL_OPEN_BIN_EDIT.track(), []);
  useDraftGuard(data, giveUp);

  const save = async () => {
    BIN_DETAIL_UPDATE_SAVE.track();
    const bin = await onSave();
    // A save that yields no bin leaves the window open with the draft in it, and onSaved is not
    // called.
    if (!bin) return;
    onSaved?.(bin);
    onClose();
  };

  const cancel = () => {
    BIN_DETAIL_MODAL_CANCEL.track();
    // The draft is given up before the window closes, so that the unsaved changes don't outlive
    // it.
    giveUp();
    onClose();
  };

  const deleteBin = async () => {
    try {
      await onDelete();
    } catch (failure) {
      notify(describeFailure(failure, "Delete failed. There was a server error."));
      // Without this the code would go on to announce "Bin deleted." and close the window after a
      // failure. It also lets the caller of the action see that it failed.
      throw failure;
    }
    notify("Bin deleted.");
    onClose();
  };

  const askForDelete = () => {
    // Counted when the question is asked, so deletions that are then cancelled are included.
    BIN_DETAIL_DELETE.track();
    const message = `This will delete "${model.get("name")}" and all of its associated data.`;
    // The question may be cancelled.
    confirm({ message, confirm: "DELETE", action: deleteBin }).catch(() => {});
  };

  return (
    <Modal>
      <ModalHeader>
        <ModalTitle>{isNew ? "New" : "Edit"}&nbsp;Storage</ModalTitle>
        <CloseX onClick={cancel} />
      </ModalHeader>
      <ModalBody isSaving={isSaving}>
        <BinForm
          bin={data}
          errors={error}
          hidesGroup={hidesGroup}
          id={formId}
          onChange={onChange}
          onSubmit={save}
        />
      </ModalBody>
      <ModalFooter>
        <ModalActionButtonGroup
          apply={{
            form: formId,
            buttonText: "Save Storage",
            disabled: isSaving || !canWrite("storage"),
            loading: isSaving,
          }}
          cancel={{ action: cancel, buttonText: "Cancel" }}
          danger={
            !isNew &&
            canDelete("storage") && {
              action: askForDelete,
              buttonText: "Delete",
              disabled: isSaving,
            }
          }
        />
      </ModalFooter>
    </Modal>
  );
};

export const BinEditor = ConnectModel<Bin, BinEditorProps>(BinsCollection, BinWindow);
