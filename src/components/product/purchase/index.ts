/*
 * Gathers what other code uses for logging purchases. The modal comes through a dynamic import,
 * and only its props type is imported directly.
 */
import { loadModal } from "@/components/ro-ru/modal";
import type { PurchaseFormModalProps } from "./PurchaseFormModal";

export { NewPurchaseButton } from "./NewPurchaseButton";
export { ProductPurchaseForm } from "./ProductPurchaseForm";
export { type NewPurchase, usePurchaseFormModal } from "./usePurchaseFormModal";

export const PurchaseFormModal = loadModal<PurchaseFormModalProps>(
  async () => (await import("./PurchaseFormModal")).PurchaseFormModal,
);
