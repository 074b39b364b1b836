/*
 * Sets out the three buttons of a filter window, each of which calls the action it is given;
 * closing the window is left to those actions, as ListFilterModal composes them.
 */
import { Button, CancelButton } from "@/components/ro-ru/button";
import { ModalActionButtonGroup } from "@/components/ro-ru/modal";

/**
 * A missing or empty `buttonText` gives the standard words for apply and reset.
 */
type FilterAction = { action: () => void; buttonText?: string };

type FilterActionButtonGroupProps = {
  apply: FilterAction;
  cancel: FilterAction;
  reset: FilterAction;
};

/** The action buttons of a list's filter modal. */
export const FilterActionButtonGroup = ({ apply, cancel, reset }: FilterActionButtonGroupProps) => (
  <ModalActionButtonGroup>
    <Button color="primary" onClick={apply.action}>
      {apply.buttonText || "Apply filters"}
    </Button>
    <CancelButton onClick={cancel.action}>{cancel.buttonText}</CancelButton>
    <Button color="danger" hollow onClick={reset.action}>
      {reset.buttonText || "Clear all filters"}
    </Button>
  </ModalActionButtonGroup>
);
