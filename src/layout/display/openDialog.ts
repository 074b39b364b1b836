import { once } from "lodash-es";
import type { View } from "@/model/base";
import type { Modal, ModalWindowProps, SafeClose } from "@/ui/modal";

/**
 * Shows the view in a window. The two end together, also when the address changes, and also before
 * the window has loaded.
 */
export const openDialog = (view: View, options: ModalWindowProps): void => {
  let modal: Modal | undefined;
  let safeClose: SafeClose | undefined;
  let hasEnded = false;
  let hasFinished = false;
  const leave = () => view.remove();
  const end = once(() => {
    hasEnded = true;
    window.removeEventListener("hashchange", leave);
    modal?.remove();
    view.remove();
  });

  view.on("safeclose", (changed?: SafeClose) => {
    safeClose = changed;
    modal?.setSafeClose(changed);
  });
  view.on("complete", () => {
    if (modal) modal.close();
    else end();
  });
  view.once("finish", () => {
    hasFinished = true;
    end();
  });
  view.once("removed", () => {
    if (!hasFinished) view.trigger("cancel").trigger("finish");
  });
  // The address change that opened the dialog may still be under way.
  setTimeout(() => {
    if (!hasEnded) window.addEventListener("hashchange", leave);
  });

  // The first page does without the older layer's windows.
  void import("@/ui/modal").then(({ Modal }) => {
    if (hasEnded) return;
    modal = new Modal({ ...options, content: view.el }).render();
    modal.setSafeClose(safeClose);
    modal.on("removed", end);
    for (const event of ["next", "previous", "delete", "closed"]) {
      modal.on(event, (detail) => view.trigger(event, detail));
    }
  });
};
