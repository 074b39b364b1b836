import { useLayoutEffect } from "react";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { EventChannel } from "@/lib/channel";
import { getDialogElement, keepInputInside } from "@/lib/dialog";

const { locked } = kitStyleSheet.create({ locked: { overflow: "hidden" } });

/** Stops the page behind a modal from scrolling, or lets it scroll again. */
const lockPageScroll = (isLocked: boolean) => {
  const { body, documentElement: root } = document;
  const mark = kitStyleSheet.css(locked);
  if (body.classList.contains(mark) === isLocked) return;
  // The scroll bar goes with the lock: without its room the page would move sideways.
  body.style.paddingRight = isLocked ? `${window.innerWidth - root.offsetWidth}px` : "";
  body.classList.toggle(mark, isLocked);
};

type ModalPlacementProps = { holder: HTMLElement; isHidden: boolean };

/**
 * Puts a modal's holder on the page and announces it. It stands before the modal's content, so that
 * the content is on the page by the time it measures itself or takes the focus.
 */
export const ModalPlacement = ({ holder, isHidden }: ModalPlacementProps) => {
  useLayoutEffect(() => {
    const channel = EventChannel.getChannel("modal");
    // The lock measures the page, which takes longer once the modal stands on it.
    lockPageScroll(true);
    getDialogElement().append(holder);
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
    if (dialog && !isHidden) return keepInputInside(dialog);
  }, [holder, isHidden]);

  return null;
};
