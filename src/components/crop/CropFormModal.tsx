import type { BasicFieldFragment } from "@/collection/graphql/generated";
import type { SelectOption } from "@/components/ro-ru/choice";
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
import { CropForm } from "./CropForm";
import type { CropDefaults, SavedCrop } from "./CropFormValues";
import { getSoleField } from "./getSoleField";
import { useCropForm } from "./useCropForm";

interface CropFormModalProps {
  /** The harvest years to choose from. */
  allYears: readonly SelectOption[];
  crop: CropDefaults;
  /** Set while a request runs: no button can be pressed then. */
  disabled?: boolean;
  /** Where the crop grows, as far as that is known. */
  fields: readonly BasicFieldFragment[];
  /** Ends a save that is still under way when the user leaves the page. */
  giveUp?: () => void;
  immutableCropYear?: boolean;
  onClose?: () => void;
  onDelete: (cropId: number) => void;
  onSave: (crop: SavedCrop) => void;
}

/** Adds a crop to fields, or edits one. */
export const CropFormModal = ({
  allYears,
  crop,
  disabled = false,
  fields,
  giveUp,
  immutableCropYear = false,
  onClose = () => {},
  onDelete,
  onSave,
}: CropFormModalProps) => {
  const { values, savedCrop, onSent, change, ...form } = useCropForm(crop, fields);
  useDraftGuard(values, giveUp);
  const { id, cropYear } = values;
  const deletion = id !== undefined && {
    action: () => onDelete(id),
    buttonText: "Delete crop",
    disabled,
  };

  const save = () => {
    if (!savedCrop) return;
    onSent(savedCrop);
    onSave(savedCrop);
  };
  return (
    <Modal width={700}>
      <ModalHeader>
        <ModalTitle>{id === undefined ? `Add ${cropYear} crop` : "Edit crop"}</ModalTitle>
        <CloseX onClick={onClose} />
      </ModalHeader>
      <ModalBody isSaving={disabled}>
        <CropForm
          {...values}
          {...form}
          immutableCropYear={immutableCropYear}
          isSingle={getSoleField(fields) !== false}
          onChange={change}
          years={allYears}
        />
      </ModalBody>
      <ModalFooter>
        <ModalActionButtonGroup
          apply={{
            action: save,
            buttonText: "Save crop",
            disabled,
            isIncomplete: !savedCrop,
          }}
          cancel={{ action: onClose, buttonText: "Cancel" }}
          danger={deletion}
        />
      </ModalFooter>
    </Modal>
  );
};
