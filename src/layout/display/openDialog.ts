import { once } from "lodash-es";
import type { View } from "@/model/base";
import { Modal, type ModalWindowProps, type SafeClose } from "@/ui/modal";

/** Shows the view in a window. The two end together, also when the address changes. */
export const openDialog = (view: View, options: ModalWindowProps): void => {
  const modal = new Modal({ ...options, content: view.el }).render();
  const leave = () => view.remove();
  let hasFinished = false;
  const end = once(() => {
    window.removeEventListener("hashchange", leave);
    modal.remove();
    view.remove();
  });

  modal.on("removed", end);
  for (const event of ["next", "previous", "delete", "closed"]) {
    modal.on(event, (detail) => view.trigger(event, detail));
  }
  view.on("safeclose", (safeClose?: SafeClose) => modal.setSafeClose(safeClose));
  view.on("complete", () => modal.close());
  view.once("finish", () => {
    hasFinished = true;
    end();
  });
  view.once("removed", () => {
    if (!hasFinished) view.trigger("cancel").trigger("finish");
  });
  // The address change that opened the dialog may still be under way.
  setTimeout(() => {
    if (!hasFinished) window.addEventListener("hashchange", leave);
  });
};
