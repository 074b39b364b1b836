/*
 * Wraps rows in a table body, adding no look or behaviour.
 */
import type { ReactNode } from "react";

export const Body = ({ children }: { children?: ReactNode }) => <tbody>{children}</tbody>;
