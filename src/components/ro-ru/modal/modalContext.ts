import { createContext } from "react";

/** The box that scrolls when the modal is taller than the screen; null until it is on the page. */
export const modalContext = createContext<{ container: HTMLElement | null }>({ container: null });
