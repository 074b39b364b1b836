import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

const { locked } = kitStyleSheet.create({ locked: { overflow: "hidden" } });

/** Stops the page behind a modal from scrolling, or lets it scroll again. */
export const lockPageScroll = (isLocked: boolean) =>
  document.body.classList.toggle(kitStyleSheet.css(locked), isLocked);
