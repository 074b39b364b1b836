/*
 * Opens windows of several kinds from buttons: a form, a long list, a question, a long request and
 * rows of action buttons. Opener owns whether a window is there and hands its content a close
 * function, which the window's buttons, cross or onClose then call. FieldModal adds a second
 * window on top of the first. No button saves or deletes anything; apart from the crop dialog they
 * just close the window.
 */
import { type ReactNode, useState } from "react";
import { Button, CancelButton } from "@/components/ro-ru/button";
import { UIColors } from "@/components/ro-ru/colors";
import { Spacing } from "@/components/ro-ru/constants";
import { FormGroup } from "@/components/ro-ru/form";
import { CloseX } from "@/components/ro-ru/icon";
import { Input } from "@/components/ro-ru/input";
import {
  Dialog,
  LoadingDialog,
  Modal,
  ModalActionButtonGroup,
  ModalBody,
  ModalFooter,
  ModalFooterButton,
  ModalHeader,
  ModalRibbon,
  ModalSection,
  ModalTitle,
} from "@/components/ro-ru/modal";
import { Cluster, Stack } from "@/components/ro-ru/page";
import { Example } from "../gallery/Example";

/**
 * children is a function and not an element, so that the window's content can be given the way to
 * close itself.
 */
type OpenerProps = { text: string; children: (close: () => void) => ReactNode };

const Opener = ({ text, children }: OpenerProps) => {
  // The function is called only while open. Closing therefore unmounts the window, and what was
  // typed in it is gone: after a new name and Save, Edit field opens with North 40 again.
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Button onClick={() => setOpen(true)}>{text}</Button>
      {isOpen && children(() => setOpen(false))}
    </>
  );
};

const FieldModal = ({ close }: { close: () => void }) => {
  // While a crop is added, the form is hidden through hideModal and not taken out of the tree. The
  // name is an uncontrolled input whose text lives in the DOM, so unmounting the form here would
  // lose it. The dialog is a sibling of the form, since as its child it would be hidden with it.
  const [isAddingCrop, setAddingCrop] = useState(false);
  return (
    <>
      <Modal hideModal={isAddingCrop}>
        <ModalHeader>
          <ModalTitle>Edit field</ModalTitle>
          <CloseX onClick={close} />
        </ModalHeader>
        <ModalBody>
          <FormGroup label="Name">
            <Input name="name" defaultValue="North 40" />
          </FormGroup>
          <Button icon="add" onClick={() => setAddingCrop(true)}>
            Add crop
          </Button>
        </ModalBody>
        <ModalFooter>
          <ModalActionButtonGroup
            apply={{ action: close, buttonText: "Save" }}
            cancel={{ action: close, buttonText: "Cancel" }}
            danger={{ action: close, buttonText: "Delete" }}
          />
        </ModalFooter>
      </Modal>
      {isAddingCrop && (
        <Dialog
          dialogHeading="Add a crop"
          dialogBody="The field's window comes back, with what was typed in it."
          dialogControls={<Button onClick={() => setAddingCrop(false)}>Back</Button>}
          onClose={() => setAddingCrop(false)}
        />
      )}
    </>
  );
};

/**
 * Plain inline style for the ribbon of the long window, built once because it depends on no state.
 */
const ribbon = { background: UIColors.primary, color: UIColors.white, padding: Spacing.small };

const longText = Array.from({ length: 40 }, (_, line) => (
  <p key={line}>Load {line + 1}: 940 bushels of corn to the elevator.</p>
));

/**
 * In the question, Cancel, Delete and onClose share the same close function, which is why Escape
 * can answer like Cancel.
 */
export const ModalExamples = () => (
  <>
    <Example title="Form" note="It hides while the window that it opened is shown.">
      <Opener text="Edit field">{(close) => <FieldModal close={close} />}</Opener>
    </Example>
    <Example title="Taller than the screen">
      <Opener text="Show loads">
        {(close) => (
          <Modal width={800}>
            <ModalHeader>
              <ModalTitle>Loads</ModalTitle>
              <CloseX onClick={close} />
            </ModalHeader>
            <ModalRibbon style={ribbon}>The elevator is open until eight</ModalRibbon>
            <ModalSection>{longText}</ModalSection>
            <ModalFooterButton onClick={close}>Close</ModalFooterButton>
          </Modal>
        )}
      </Opener>
    </Example>
    <Example title="Question" note="Escape answers like Cancel.">
      <Opener text="Delete field">
        {(close) => (
          <Dialog
            dialogHeading="Are you sure?"
            dialogBody="Delete North 40 with its crops and activities?"
            dialogControls={
              <Cluster end>
                <CancelButton onClick={close} />
                <Button color="danger" onClick={close}>
                  Delete
                </Button>
              </Cluster>
            }
            onClose={close}
          />
        )}
      </Opener>
    </Example>
    <Example title="Long request" note="Press Escape to leave it here.">
      <Opener text="Deactivate account">
        {(close) => <LoadingDialog dialogMessage="Processing request" onClose={close} />}
      </Opener>
    </Example>
    <Example title="Action buttons" note="On phones they stand below each other.">
      <Stack>
        <ModalActionButtonGroup>
          <Button color="primary">Apply</Button>
          <CancelButton />
          <Button color="danger" hollow>
            Delete
          </Button>
        </ModalActionButtonGroup>
        <ModalActionButtonGroup variant="clustered">
          <Button color="primary">Apply</Button>
          <CancelButton />
          <Button color="danger" hollow>
            Delete
          </Button>
        </ModalActionButtonGroup>
      </Stack>
    </Example>
  </>
);
