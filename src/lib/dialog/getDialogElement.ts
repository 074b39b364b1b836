/** The page's place for everything that lies above the screen: `#dialog`, after `#layout`. */
export const getDialogElement = (): HTMLElement =>
  document.getElementById("dialog") ?? document.body;
