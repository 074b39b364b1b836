/*
 * Lets the user edit the base of a file name and puts the ending back on when saving. The dialog
 * closes after onSave has resolved; cancelling aborts the signal given to onSave and closes at
 * once.
 */
import { type FormEvent, useId, useState } from "react";
import { CancelButton } from "@/components/ro-ru/button";
import { demandValue, Form, FormGroup, SaveButton } from "@/components/ro-ru/form";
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
import { useAsyncFn } from "@/hooks";

interface RenameFileModalProps {
  name: string;
  onClose: () => void;
  onSave: (name: string, signal: AbortSignal) => Promise<void>;
}

/** "map.pdf" is "map" and ".pdf"; ".env" and "notes" have no ending. */
const splitName = (name: string): [base: string, ending: string] => {
  // The last point counts: "a.tar.gz" has it at 5, which gives "a.tar" and ".gz". A point at 0
  // doesn't open an ending, hence the test for more than 0.
  const point = name.lastIndexOf(".");
  return point > 0 ? [name.slice(0, point), name.slice(point)] : [name, ""];
};

/** Renames a file, which keeps its ending. */
export const RenameFileModal = ({ name, onClose, onSave }: RenameFileModalProps) => {
  const [base, ending] = splitName(name);
  const [text, setText] = useState(base);
  const formId = useId();
  // The initializer makes one controller on the first render and later renders keep it, so that
  // cancel aborts the very signal a running save was given.
  const [patience] = useState(() => new AbortController());
  const [{ loading }, save] = useAsyncFn(async () => {
    await onSave(`${text.trim()}${ending}`, patience.signal);
    // Is reached only when onSave resolves; a rejection leaves the dialog open with the typed
    // text.
    onClose();
  }, [onSave, text, ending, onClose, patience]);
  const cancel = () => {
    patience.abort();
    onClose();
  };
  const isBlank = !text.trim();

  const submit = (event: FormEvent) => {
    event.preventDefault();
    // Guards the form's own submit, whatever the button does: a text of mere blanks or a save
    // still running starts nothing.
    if (!isBlank && !loading) save();
  };
  return (
    <Modal width={480}>
      <ModalHeader>
        <ModalTitle>Rename attachment</ModalTitle>
        <CloseX onClick={cancel} />
      </ModalHeader>
      <ModalBody isSaving={loading}>
        <Form id={formId} onSubmit={submit}>
          <FormGroup label="File Name" obstacle={demandValue("File Name", !isBlank)}>
            <Input
              name="name"
              autoSelect
              onChange={({ target }) => setText(target.value)}
              value={text}
            />
          </FormGroup>
        </Form>
      </ModalBody>
      <ModalFooter>
        <ModalActionButtonGroup>
          <SaveButton
            disabled={loading}
            form={formId}
            isIncomplete={isBlank}
            loading={loading}
            type="submit"
          >
            Save
          </SaveButton>
          <CancelButton onClick={cancel} />
        </ModalActionButtonGroup>
      </ModalFooter>
    </Modal>
  );
};
