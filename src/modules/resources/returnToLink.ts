import { focusedElement } from "@/lib/dialog";

/** How long a page may take to show its links again, in milliseconds. */
const patience = 5000;

/**
 * Gives the focus to the link that leads to an address, once the page is drawn again that the user came
 * from. Who moves by key would begin at its top otherwise.
 */
export const returnToLink = (fragment: string): void => {
  const observer = new MutationObserver(() => {
    if (focusedElement() !== document.body) return;
    const links = document.querySelectorAll<HTMLAnchorElement>("#main a[href]");
    const link = [...links].find(({ hash }) => hash.replace(/^#\/?/, "") === fragment);
    if (!link) return;
    observer.disconnect();
    link.focus({ preventScroll: true });
  });
  observer.observe(document.body, { childList: true, subtree: true });
  setTimeout(() => observer.disconnect(), patience);
};
