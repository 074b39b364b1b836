import { createContext } from "react";
import type { FlagClient } from "./types";

/** The flag client of the signed-in user, once the global providers have started it. */
export const FlagClientContext = createContext<FlagClient | null>(null);
