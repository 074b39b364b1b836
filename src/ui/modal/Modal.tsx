/*
 * Lets event-driven views use the React window. render mounts it on the body, clicks on its js-
 * classes then become triggers or method calls, and close puts the safe-close options before the
 * teardown. Calling remove directly skips both that check and the "closed" event.
 */
import { flushSync } from "react-dom";
import { createRoot, type Root } from "react-dom/client";
import { View } from "@/model/base";
import { ModalWindow, type ModalWindowProps } from "./ModalWindow";

export interface SafeClose {
  /** Ask before closing. */
  safeclose?: boolean;
  /** The question. */
  safeclose_msg?: string;
  /** Don't even ask: stay open. */
  strong?: boolean;
}

/** Shows what an older view has drawn in a window of its own, and tells which controls were pressed. */
export class Modal extends View {
  readonly #windowProps: ModalWindowProps;
  #root?: Root;
  #safeClose: SafeClose = {};

  constructor(windowProps: ModalWindowProps) {
    super();
    this.#windowProps = windowProps;
  }

  override events() {
    return {
      "click .js-close-modal": () => this.close(),
      "click .js-modal-backdrop": () => this.close(),
      "click .js-modal-next": () => this.trigger("next"),
      "click .js-modal-prev": () => this.trigger("previous"),
      "click .js-modal-delete": () => this.#askForDelete(true),
      "click .js-modal-delete-no": () => this.#askForDelete(false),
      "click .js-modal-delete-yes": (event: Event) => this.trigger("delete", event),
      remove: () => this.remove(),
    };
  }

  /** The window is on the page when this returns. */
  override render(): this {
    const root = createRoot(this.el);
    this.#root = root;
    document.body.append(this.el);
    // React would otherwise render later, and a caller that looks for the content right after
    // render would find nothing.
    flushSync(() => root.render(<ModalWindow {...this.#windowProps} />));
    return this;
  }

  /**
   * Replaces the former options as a whole; without an argument, close stops asking.
   */
  setSafeClose(options: SafeClose = {}): void {
    this.#safeClose = options;
  }

  close(): this {
    const { safeclose, safeclose_msg, strong } = this.#safeClose;
    // With safeclose and strong it stays open without a question; strong alone has no effect. Both
    // outcomes return this, so only "closed" tells them apart.
    if (safeclose && (strong || !window.confirm(safeclose_msg))) return this;
    this.trigger("closed");
    return this.remove();
  }

  override remove(): this {
    this.undelegateEvents();
    this.#root?.unmount();
    // Makes a second remove skip the unmount.
    this.#root = undefined;
    this.el.remove();
    return super.remove();
  }

  #askForDelete(isAsked: boolean) {
    for (const control of this.find(".js-modal-delete")) control.hidden = isAsked;
    for (const control of this.find(".js-modal-delete-confirm")) control.hidden = !isAsked;
  }
}
