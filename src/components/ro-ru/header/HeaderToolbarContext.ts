import { type ComponentType, createContext } from "react";

/** The toolbar at the right of every page header. The app shell provides it. */
export const HeaderToolbarContext = createContext<ComponentType | null>(null);
