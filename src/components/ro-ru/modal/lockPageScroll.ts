import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

const { locked } = kitStyleSheet.create({ locked: { overflow: "hidden" } });

/** Stops the page behind a modal from scrolling, or lets it scroll again. */
export const lockPageScroll = (isLocked: boolean) => {
  const { body, documentElement: root } = document;
  const mark = kitStyleSheet.css(locked);
  if (body.classList.contains(mark) === isLocked) return;
  // The scroll bar goes with the lock: without its room the page would move sideways.
  const barWidth = window.innerWidth - root.offsetWidth;
  body.style.paddingRight = isLocked ? `${barWidth}px` : "";
  body.classList.toggle(mark, isLocked);
};
