import { type ReactNode, useState } from "react";
import { CloseX } from "@/components/ro-ru/icon";
import { Modal, ModalBody, ModalFooter, ModalHeader, ModalTitle } from "@/components/ro-ru/modal";
import { askToDiscard } from "@/components/ro-ru/record-form/askToDiscard";
import { useLeaveGuard } from "@/hooks/useLeaveGuard";
import { FilterActionButtonGroup } from "./FilterActionButtonGroup";

/** What the bar above the list hands to its window. */
export interface FilterWindow<Filters> {
  /** Those in force. */
  filters: Filters;
  /** Hears of what was changed alone: a search typed meanwhile stays. */
  onApply: (changes: Partial<Filters>) => void;
  onClear: () => void;
  onClose: () => void;
}

interface ListFilterModalProps<Filters> extends FilterWindow<Filters> {
  title: string;
  /** Draws the controls with what is chosen so far. `choose` lays its changes over that. */
  children: (choices: Filters, choose: (changes: Partial<Filters>) => void) => ReactNode;
  /** May count what is chosen so far. */
  applyText?: string | ((choices: Filters) => string);
  clearText?: string;
}

/** The window for a list's filters. The list hears of them when they are applied. */
export const ListFilterModal = <Filters extends object>({
  title,
  filters,
  children,
  onApply,
  onClear,
  onClose,
  applyText,
  clearText,
}: ListFilterModalProps<Filters>) => {
  const [changes, setChanges] = useState<Partial<Filters>>({});
  const choose = (more: Partial<Filters>) => setChanges((current) => ({ ...current, ...more }));
  // On a phone the window fills the screen, and "Back" is how people leave it.
  useLeaveGuard(Object.keys(changes).length > 0, askToDiscard);

  const choices = { ...filters, ...changes };
  const buttonText = typeof applyText === "function" ? applyText(choices) : applyText;
  const finish = (action: () => void) => () => {
    onClose();
    action();
  };
  return (
    <Modal width={500}>
      <ModalHeader>
        <ModalTitle>{title}</ModalTitle>
        <CloseX onClick={onClose} />
      </ModalHeader>
      <ModalBody>{children(choices, choose)}</ModalBody>
      <ModalFooter>
        <FilterActionButtonGroup
          apply={{ action: finish(() => onApply(changes)), buttonText }}
          cancel={{ action: onClose }}
          reset={{ action: finish(onClear), buttonText: clearText }}
        />
      </ModalFooter>
    </Modal>
  );
};
