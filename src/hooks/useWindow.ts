import { createContext, useContext } from "react";

/** Lets a test stand in for the browser's window. */
export const WindowContext = createContext<Window | null>(null);

/** The page's window: address, document, storage and network state are reached through it. */
export const useWindow = (): Window => useContext(WindowContext) ?? window;
