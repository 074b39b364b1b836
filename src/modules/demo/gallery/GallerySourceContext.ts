import { createContext } from "react";

/** Loads the source of the examples that are shown. */
export const GallerySourceContext = createContext<() => Promise<string>>(async () => "");
