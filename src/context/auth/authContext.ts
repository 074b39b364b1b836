/*
 * Holds the session for the tree below; undefined means no provider above.
 */
import { createContext } from "react";
import type { useAuthContext } from "./useAuthContext";

export type Session = ReturnType<typeof useAuthContext>;

export const authContext = createContext<Session | undefined>(undefined);
