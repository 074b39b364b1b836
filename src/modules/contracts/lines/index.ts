import { loadModal } from "@/components/ro-ru/modal";

/** Its form comes when it is opened. */
export const PricingAndDeliveryModal = loadModal(
  async () => (await import("./PricingAndDeliveryModal")).PricingAndDeliveryModal,
);
