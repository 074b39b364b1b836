/** How long a page may take to get as long as it was, in milliseconds. */
const patience = 5000;
const gestures = ["keydown", "pointerdown", "touchstart", "wheel"];

/** How far each address was scrolled when it was last shown, by its location hash. */
const positions = new Map<string, number>();

let letGo = () => {};

/**
 * The address changes before its screen is drawn. Until then it is still the last screen that scrolls,
 * and where that one stands says nothing about the new address.
 */
export const rememberScrolling = (page: Window, getShownHash: () => string): void => {
  const remember = () => {
    const { hash } = page.location;
    if (hash === getShownHash()) positions.set(hash, page.scrollY);
  };
  page.addEventListener("scroll", remember, { passive: true });
};

/**
 * Shows a page again where the user left it. The browser tries that by itself, but too early: our lists
 * are drawn after their address has changed. The place is held while the page fills, until the user
 * does something.
 */
export const returnToPosition = (page: Window): void => {
  letGo();
  const top = positions.get(page.location.hash);
  // It grows with the page, while the body stays as high as the window.
  const layout = page.document.getElementById("layout");
  if (!top || !layout || !("ResizeObserver" in page)) return;

  const observer = new ResizeObserver(() => page.scrollTo(0, top));
  observer.observe(layout);
  const timer = setTimeout(() => letGo(), patience);
  letGo = () => {
    observer.disconnect();
    clearTimeout(timer);
    for (const gesture of gestures) page.removeEventListener(gesture, letGo, true);
    letGo = () => {};
  };
  for (const gesture of gestures) page.addEventListener(gesture, letGo, true);
};

/** Shows a page from its start. */
export const startAtTop = (page: Window): void => {
  letGo();
  page.scrollTo(0, 0);
};
