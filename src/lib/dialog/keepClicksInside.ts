/** Two clicks are one double click within so many milliseconds, and so many pixels to each side. */
const INTERVAL = 500;
const REACH = 12;

const mouseEvents = ["mousedown", "mouseup", "click", "dblclick"];

/** It neither takes the focus from where it is nor closes what listens for clicks beside it. */
const swallow = (event: Event) => {
  event.preventDefault();
  event.stopPropagation();
};

/** Stands above all else where the user has just clicked. */
const shieldPage = ({ clientX, clientY }: MouseEvent, duration: number) => {
  const shield = document.createElement("div");
  const size = `${2 * REACH}px`;
  Object.assign(shield.style, {
    height: size,
    left: `${clientX - REACH}px`,
    position: "fixed",
    top: `${clientY - REACH}px`,
    width: size,
    zIndex: "2147483647",
  });
  for (const type of mouseEvents) shield.addEventListener(type, swallow);
  document.body.append(shield);
  setTimeout(() => shield.remove(), duration);
};

/**
 * Keeps the second click of a double click on a dialog from what lies beneath it, if the first one
 * closes the dialog. Returns the function to call as it closes.
 */
export const keepClicksInside = (dialog: HTMLElement): (() => void) => {
  let lastClick: { event: MouseEvent; time: number } | undefined;
  const remember = (event: MouseEvent) => {
    // A key clicks too, though at no place.
    if (event.detail > 0) lastClick = { event, time: performance.now() };
  };
  // Before the click does its work, which may close the dialog at once.
  dialog.addEventListener("click", remember, true);

  return () => {
    dialog.removeEventListener("click", remember, true);
    if (!lastClick) return;
    const timeLeft = lastClick.time + INTERVAL - performance.now();
    if (timeLeft > 0) shieldPage(lastClick.event, timeLeft);
  };
};
