/*
 * Puts the purchase form into a modal and joins it to the hook that holds the fields and does the
 * saving. If only some of the rows could be stored, the modal names those and keeps the others for
 * another try. Closing it then counts as a success, so the caller is told of the stored ones even
 * though the rest was given up.
 */
import { type FocusEvent, useEffect } from "react";
import { Button, CancelButton } from "@/components/ro-ru/button";
import { Spacing } from "@/components/ro-ru/constants";
import { SaveButton } from "@/components/ro-ru/form";
import { CloseX } from "@/components/ro-ru/icon";
import {
  Modal,
  ModalActionButtonGroup,
  ModalBody,
  ModalFooter,
  ModalHeader,
  ModalTitle,
} from "@/components/ro-ru/modal";
import { WarningBanner } from "@/components/warning-banner";
import { usePermissions } from "@/hooks";
import { useViewType } from "@/hooks/useViewType";
import { PRODUCT_LOG_PURCHASE_MODAL_OPEN } from "@/lib/metrics";
import { isNative } from "@/mobile";
import { ProductPurchaseForm } from "./ProductPurchaseForm";
import { type PurchaseFormOptions, usePurchaseFormModal } from "./usePurchaseFormModal";

export interface PurchaseFormModalProps extends PurchaseFormOptions {
  onClose: () => void;
}

const modalId = "purchaseFormModal";
/**
 * Ties the save button in the footer to the form in the body, which it doesn't lie within.
 */
const formId = "productPurchaseForm";

/** The click of a tap comes later than the focus, by so many milliseconds at most. */
const TAP = 400;

/**
 * A phone's keyboard takes the lower half of the screen: what is typed in moves up, with its label. It
 * keeps still under the finger, which would else press what has moved there.
 */
const scrollToField = ({ target }: FocusEvent) => {
  // In React, focus events bubble, so buttons inside the form arrive here as well. Only inputs are
  // moved.
  if (!(target instanceof HTMLInputElement)) return;
  // In the native app the window scrolls, elsewhere the modal itself.
  const scrolled = isNative() ? window : document.getElementById(modalId);
  const row = target.labels?.[0] ?? target;
  // The position is measured when the time is up, not at the focus, as the layout may have shifted
  // by then. A label at y = 320 is scrolled by 320 and so reaches the top of the view, as far as
  // there is room to scroll.
  const timer = setTimeout(() => scrolled?.scrollBy(0, row.getBoundingClientRect().y), TAP);
  // A new touch during the wait calls the scroll off. After the timer has run, clearing it does
  // nothing, and `once` removes the listener.
  document.addEventListener("touchstart", () => clearTimeout(timer), { once: true });
};

/**
 * The count matters only for new purchases: two rows give "Log purchases", and if one of them is
 * stored, the row left over gives "Log purchase".
 */
const getSaveText = (isCreate: boolean, rows: number) => {
  if (!isCreate) return "Update purchase";
  return rows > 1 ? "Log purchases" : "Log purchase";
};

/** Logs what was bought, or changes or deletes one purchase. */
export const PurchaseFormModal = ({ onClose, ...options }: PurchaseFormModalProps) => {
  const { formFields, giveUp, isCreate, isSaving, isValid, onChange, onDelete, onSave, stored } =
    usePurchaseFormModal(options);
  const { canDelete } = usePermissions();
  const isPhone = useViewType() === "mobile";
  // The empty dependency list counts the opening, not every render.
  useEffect(() => PRODUCT_LOG_PURCHASE_MODAL_OPEN.track(), []);

  const close = () => {
    giveUp();
    // Who opened the form has something new to show.
    if (stored.length) options.onSaveSuccess();
    else onClose();
    // The window itself was scrolled to the fields in the native app, so the page goes back to its
    // top.
    if (isNative()) window.scrollTo(0, 0);
  };

  return (
    <Modal id={modalId} width={800}>
      <ModalHeader>
        <ModalTitle>{`${isCreate ? "Log" : "Edit"} ${options.cropYear} Input Purchase`}</ModalTitle>
        <CloseX onClick={close} />
      </ModalHeader>
      <ModalBody>
        {stored.length > 0 && (
          <div role="alert" style={{ marginBottom: Spacing.medium }}>
            <WarningBanner
              message={`Logged: ${stored.map(({ product }) => product.name).join(", ")}. Only what is left below is still to be logged.`}
            />
          </div>
        )}
        <ProductPurchaseForm
          formFields={formFields}
          formId={formId}
          isSaving={isSaving}
          onChange={onChange}
          onFocus={isPhone ? scrollToField : undefined}
          onSubmit={onSave}
        />
      </ModalBody>
      <ModalFooter>
        <ModalActionButtonGroup>
          <SaveButton form={formId} isIncomplete={!isValid} loading={isSaving} type="submit">
            {getSaveText(isCreate, formFields.inputs.length)}
          </SaveButton>
          <CancelButton onClick={close}>{stored.length ? "Close" : "Cancel"}</CancelButton>
          {!isCreate && canDelete("inputs") && (
            <Button color="danger" link onClick={onDelete}>
              Delete
            </Button>
          )}
        </ModalActionButtonGroup>
      </ModalFooter>
    </Modal>
  );
};
