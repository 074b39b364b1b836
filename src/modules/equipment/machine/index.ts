import { loadModal } from "@/components/ro-ru/modal";

// The forms come when they are opened.
export const ImplementModal = loadModal(
  async () => (await import("./ImplementModal")).ImplementModal,
);
export const TractorModal = loadModal(async () => (await import("./TractorModal")).TractorModal);
