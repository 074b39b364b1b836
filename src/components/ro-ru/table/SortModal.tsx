/*
 * Shows a dialog with one radio button for each order and hands the chosen one back by its
 * position in the labels. The choice lives here until Apply, so pressing a radio button sorts
 * nothing yet. Cancel and the cross only call onClose, and the choice is not reported.
 */
import { useState } from "react";
import { Button, CancelButton } from "@/components/ro-ru/button";
import { Radio, RadioGroup } from "@/components/ro-ru/choice";
import { CloseX } from "@/components/ro-ru/icon";
import {
  Modal,
  ModalActionButtonGroup,
  ModalBody,
  ModalFooter,
  ModalHeader,
} from "@/components/ro-ru/modal";

interface SortModalProps {
  /** As in "Buyer (A to Z)". */
  labels: readonly string[];
  /** The position of the order that the list has, or -1. */
  current: number;
  /** Gets the position of the chosen order. */
  onApply: (position: number) => void;
  onClear: () => void;
  onClose: () => void;
  isSorted: boolean;
}

/** Orders a list on phones, where no columns can be pressed. */
export const SortModal = ({
  current,
  isSorted,
  labels,
  onApply,
  onClear,
  onClose,
}: SortModalProps) => {
  // With no current order, -1 becomes 0, so the first order is already marked and Apply has a
  // valid position to report.
  const [chosen, setChosen] = useState(Math.max(current, 0));
  // Returns a handler and runs nothing while drawing. On a click the dialog is closed first, then
  // the action runs. The radio values count from 1: the second label has position 1 and value "2",
  // which onChange turns back into 1.
  const finish = (action: () => void) => () => {
    onClose();
    action();
  };
  return (
    <Modal aria-label="Sort by" width={530}>
      <ModalHeader>
        <span />
        <CloseX onClick={onClose} />
      </ModalHeader>
      <ModalBody>
        <RadioGroup
          label="SORT BY"
          name="sort_options"
          onChange={({ value }) => setChosen(Number(value) - 1)}
        >
          {labels.map((label, position) => (
            <Radio
              key={label}
              checked={chosen === position}
              label={label}
              value={String(position + 1)}
            />
          ))}
        </RadioGroup>
      </ModalBody>
      <ModalFooter>
        <ModalActionButtonGroup>
          <Button color="primary" onClick={finish(() => onApply(chosen))}>
            Apply
          </Button>
          <CancelButton onClick={onClose} />
          {isSorted && (
            <Button color="danger" hollow onClick={finish(onClear)}>
              Clear sort
            </Button>
          )}
        </ModalActionButtonGroup>
      </ModalFooter>
    </Modal>
  );
};
