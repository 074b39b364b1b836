import { createContext } from "react";

/** The width of a slide in its strip, and its width to its height. */
export const SlideSizeContext = createContext({ width: "100%", aspectRatio: "100 / 125" });
