/*
 * Confirms and carries out the deletion of a marketed crop. The parent owns the typed text, and
 * the delete button is enabled only while that text equals the confirmation word. Confirming runs
 * the request under an abort signal and closes the modal on success. Cancelling, by the cross or
 * the button, aborts that signal first and then closes.
 */
import { useState } from "react";
import { deleteMarketedCrop } from "@/collection/graphql/marketing";
import { Button, CancelButton } from "@/components/ro-ru/button";
import { Spacing } from "@/components/ro-ru/constants";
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
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { useBusy } from "@/hooks/useBusy";
import { runUntilCancelled } from "@/lib/saving";
import { cardStyles } from "./cardStyles";

interface DeleteCropModalProps {
  cropId: number;
  onClose: () => void;
  /** What was typed so far. It outlasts the window. */
  onType: (text: string) => void;
  typed: string;
}

/**
 * Compared exactly, so "delete" or "DELETE " with a trailing space keeps the button disabled. The
 * same constant is shown in the instruction, which keeps the two in step.
 */
const CONFIRMATION = "DELETE";

const { paragraph } = kitStyleSheet.create({
  paragraph: { margin: `0 0 ${Spacing.regular}`, lineHeight: 1.4 },
});

/** Asks for a word before a plan goes, as its contracts go with it. */
export const DeleteCropModal = ({ cropId, onClose, onType, typed }: DeleteCropModalProps) => {
  const [isDeleting, run] = useBusy();
  // The initialiser function makes one controller for the life of the modal instead of one per
  // render. An aborted controller cannot be used again, but cancelling also closes the modal, and
  // the next opening mounts with a fresh one.
  const [patience] = useState(() => new AbortController());
  const { css } = kitStyleSheet;

  // The failure handler is the second argument of the same `then`, so a failed request skips
  // `onClose` and leaves the modal open. It covers the request alone: an error thrown by `onClose`
  // would not be swallowed.
  const confirm = () =>
    run(() => runUntilCancelled(patience.signal, () => deleteMarketedCrop(cropId))).then(
      onClose,
      () => {
        // The user was told, and may try again.
      },
    );
  // Both ways of cancelling must come through here, because calling `onClose` alone would leave
  // the signal unaborted.
  const cancel = () => {
    patience.abort();
    onClose();
  };
  return (
    <Modal>
      <ModalHeader>
        <ModalTitle>Are you sure you want to delete this crop?</ModalTitle>
        <CloseX onClick={cancel} />
      </ModalHeader>
      <ModalBody>
        <p className={css(paragraph)}>
          <span className={css(cardStyles.underlined, cardStyles.emphasised)}>
            This action cannot be undone.
          </span>{" "}
          Deleting a marketed crop will remove the crop and all associated contracts and marketing
          data.
        </p>
        <p className={css(paragraph, cardStyles.emphasised)}>
          Enter the word <span className={css(cardStyles.underlined)}>{CONFIRMATION}</span> to
          confirm this action
        </p>
        <Input
          aria-label="Confirmation"
          controlled
          display="block"
          onChange={({ target }) => onType(target.value)}
          size="large"
          value={typed}
        />
      </ModalBody>
      <ModalFooter>
        <ModalActionButtonGroup>
          <Button
            color="danger"
            disabled={typed !== CONFIRMATION}
            hollow
            loading={isDeleting}
            onClick={confirm}
          >
            Delete this crop and all associated data
          </Button>
          <CancelButton onClick={cancel} />
        </ModalActionButtonGroup>
      </ModalFooter>
    </Modal>
  );
};
