import { useLayoutEffect } from "react";
import { EventChannel } from "@/lib/channel";
import { getDialogElement, keepFocusInside } from "@/lib/dialog";
import { lockPageScroll } from "./lockPageScroll";

type ModalPlacementProps = { holder: HTMLElement; isHidden: boolean };

/**
 * Puts a modal's holder on the page and announces it. It stands before the modal's content, so that
 * the content is on the page by the time it measures itself or takes the focus.
 */
export const ModalPlacement = ({ holder, isHidden }: ModalPlacementProps) => {
  useLayoutEffect(() => {
    const channel = EventChannel.getChannel("modal");
    getDialogElement().append(holder);
    lockPageScroll(true);
    channel.fire("open");
    return () => {
      holder.remove();
      lockPageScroll(false);
      channel.fire("close");
    };
  }, [holder]);

  useLayoutEffect(() => {
    lockPageScroll(!isHidden);
    const dialog = holder.querySelector<HTMLElement>("[role=dialog]");
    if (dialog && !isHidden) return keepFocusInside(dialog);
  }, [holder, isHidden]);

  return null;
};
