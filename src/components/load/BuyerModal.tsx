/*
 * Shows a form for a new buyer in a modal and stores it through the buyers collection.
 * `ConnectModel` supplies the draft, its errors, its saving status and the functions that change,
 * save or drop it. The fields write into the draft as the user types, and the footer's button
 * submits the form. A stored buyer goes to `onSaved` before the modal closes.
 */
import { useId } from "react";
import { BuyersCollection } from "@/collection/buyers";
import { TextArea } from "@/components/ro-ru/choice";
import { demandValue, Form, FormGroup } from "@/components/ro-ru/form";
import { CloseX } from "@/components/ro-ru/icon";
import { Input } from "@/components/ro-ru/input";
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
import type { Buyer } from "@/model/buyer";

interface BuyerModalProps {
  /** Gets the stored buyer, before the window closes. */
  onSaved: (buyer: Buyer) => void;
  onClose: () => void;
}

/**
 * The names serve as keys of the draft and of its errors alike. `as const` keeps them as literal
 * types, which that access needs.
 */
const fields = [
  { name: "name", label: "Name" },
  { name: "city", label: "City" },
  { name: "state", label: "State" },
  { name: "phone", label: "Phone number" },
] as const;

const BuyerWindow = ({
  data,
  error,
  giveUp,
  onChange,
  onClose,
  onSave,
  onSaved,
  status,
}: BuyerModalProps & ModelForm<Buyer>) => {
  const isSaving = status.saving === true;
  // Ties the save button to the form, as it stands in the footer outside the form element.
  const formId = useId();
  useDraftGuard(data, giveUp);
  // Without a buyer in return nothing is handed on and the window stays open, so the user can
  // correct the input and try again.
  const save = async () => {
    const buyer = await onSave();
    if (!buyer) return;
    onSaved(buyer);
    onClose();
  };

  // Drops the draft before closing, unlike a save, which leaves the draft to `onSave`.
  const cancel = () => {
    giveUp();
    onClose();
  };

  // A name of mere blanks trims to an empty string and counts as missing, both for the field's
  // obstacle and for the button. The notes get their text as a default value, so the text area
  // keeps its own content after the first render, while the inputs follow the draft.
  return (
    <Modal>
      <ModalHeader>
        <ModalTitle>New Buyer</ModalTitle>
        <CloseX onClick={cancel} />
      </ModalHeader>
      <ModalBody isSaving={isSaving}>
        <Form id={formId} onSubmit={save}>
          {fields.map(({ name, label }) => (
            <FormGroup
              key={name}
              error={error[name]}
              label={label}
              obstacle={name === "name" && demandValue(label, data.name?.trim())}
            >
              <Input
                display="block"
                name={name}
                onChange={({ target }) => onChange({ [name]: target.value })}
                value={data[name]}
              />
            </FormGroup>
          ))}
          <FormGroup label="Notes">
            <TextArea
              name="notes"
              defaultValue={data.notes ?? ""}
              onChange={({ target }) => onChange({ notes: target.value })}
            />
          </FormGroup>
        </Form>
      </ModalBody>
      <ModalFooter>
        <ModalActionButtonGroup
          apply={{
            form: formId,
            buttonText: "Save Buyer",
            disabled: isSaving,
            isIncomplete: !data.name?.trim(),
            loading: isSaving,
          }}
          cancel={{ action: cancel, buttonText: "Cancel" }}
        />
      </ModalFooter>
    </Modal>
  );
};

/** Adds a buyer of grain. */
export const BuyerModal = ConnectModel<Buyer, BuyerModalProps>(BuyersCollection, BuyerWindow);
