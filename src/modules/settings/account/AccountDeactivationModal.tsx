/*
 * Asks for confirmation before an account is deleted, and keeps what is typed in its own state.
 * The modal deletes nothing itself: it only reports the decision through its two callbacks.
 * Whether the user is an administrator changes the warning and the button's text, but not the word
 * that is asked for.
 */
import { useState } from "react";
import { Button, CancelButton } from "@/components/ro-ru/button";
import { FormGroup } from "@/components/ro-ru/form";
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
import { Stack } from "@/components/ro-ru/page";

interface AccountDeactivationModalProps {
  /** All other accounts of the farm go too. */
  isAdmin: boolean;
  /**
   * Called by the cross in the header and by the cancel button alike. The caller has to take the
   * modal away, as it doesn't hide itself.
   */
  onClose: () => void;
  /**
   * Reached only through the red button, which stays disabled until the word is right.
   */
  onConfirm: () => void;
}

/** Asks for a word to be typed, so that nobody deletes an account by a wrong click. */
export const AccountDeactivationModal = ({
  isAdmin,
  onClose,
  onConfirm,
}: AccountDeactivationModalProps) => {
  // Starts empty, so the red button starts disabled. The comparison is exact, with nothing trimmed
  // and no change of case: "delete" and "DELETE " both leave the button disabled, "DELETE" enables
  // it. As the text lives here, a modal that was closed and mounted again asks for the word anew.
  const [confirmation, setConfirmation] = useState("");
  return (
    <Modal width={625}>
      <ModalHeader>
        <ModalTitle>Are you sure you want to delete your account?</ModalTitle>
        <CloseX onClick={onClose} />
      </ModalHeader>
      <ModalBody>
        <Stack>
          <p>
            {isAdmin
              ? "Your account and all associated user accounts will be permanently deleted. "
              : "Your account and any associated user data will be permanently deleted. "}
            You will not be able to recover deleted accounts or any associated data.
          </p>
          <p>
            <strong>
              By clicking Delete Account you agree to permanent deletion of all data entered into
              the Graindel Zuvu system.
            </strong>
          </p>
          <FormGroup label="Please enter the word DELETE to confirm.">
            <Input
              display="block"
              name="deleteConfirmation"
              onChange={({ target }) => setConfirmation(target.value)}
            />
          </FormGroup>
        </Stack>
      </ModalBody>
      <ModalFooter>
        <ModalActionButtonGroup>
          <Button color="danger" disabled={confirmation !== "DELETE"} onClick={onConfirm}>
            {isAdmin ? "Delete all accounts" : "Delete account"}
          </Button>
          <CancelButton onClick={onClose} />
        </ModalActionButtonGroup>
      </ModalFooter>
    </Modal>
  );
};
