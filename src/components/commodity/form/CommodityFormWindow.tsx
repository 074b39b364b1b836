/*
 * Frames the commodity form in a modal with its title and buttons. The surrounding provider holds
 * the values and does the saving, while this window decides when to save and whom to tell. A
 * stored commodity goes to `onSave`; after a failed save nothing is called, so the window stays
 * open with what was typed.
 */
import type { CommodityFragment } from "@/collection/graphql/generated";
import { CancelButton } from "@/components/ro-ru/button";
import { Spacing } from "@/components/ro-ru/constants";
import { SaveButton } from "@/components/ro-ru/form";
import { CloseX } from "@/components/ro-ru/icon";
import { Modal, ModalBody, ModalFooter, ModalHeader, ModalTitle } from "@/components/ro-ru/modal";
import { Cluster } from "@/components/ro-ru/page";
import { useDraftGuard } from "@/components/ro-ru/record-form";
import { CommodityForm } from "./CommodityForm";
import { useCommodityForm } from "./useCommodityForm";

export interface CommodityFormWindowProps {
  /**
   * Called on cancelling only, so the owner must close the window itself after `onSave`.
   */
  onClose: () => void;
  /** Gets the stored commodity. */
  onSave: (commodity: CommodityFragment) => void;
}

/**
 * Ties the save button to the form, since the button sits in the footer, outside the form element.
 */
const FORM_ID = "commodityForm";

/** The window around the form of the surrounding provider. */
export const CommodityFormWindow = ({ onClose, onSave }: CommodityFormWindowProps) => {
  const { giveUp, isNew, isSaving, isValid, save, values } = useCommodityForm();
  useDraftGuard(values, giveUp);

  const submit = async () => {
    // A submit during a running save is ignored, so the same commodity isn't sent twice.
    if (!isValid || isSaving) return;
    const commodity = await save();
    if (commodity) onSave(commodity);
  };

  // Both the close icon and the cancel button come through here, so neither can skip giving up.
  const cancel = () => {
    giveUp();
    onClose();
  };

  return (
    <Modal width={700}>
      <ModalHeader>
        <ModalTitle>{isNew ? "Add commodity" : "Edit commodity"}</ModalTitle>
        <CloseX onClick={cancel} />
      </ModalHeader>
      <ModalBody isSaving={isSaving}>
        <CommodityForm formId={FORM_ID} onSubmit={submit} />
      </ModalBody>
      <ModalFooter>
        <Cluster end space={Spacing.small}>
          <CancelButton onClick={cancel} />
          <SaveButton
            disabled={isSaving}
            form={FORM_ID}
            isIncomplete={!isValid}
            loading={isSaving}
            type="submit"
          >
            {isNew ? "Add commodity" : "Save"}
          </SaveButton>
        </Cluster>
      </ModalFooter>
    </Modal>
  );
};
