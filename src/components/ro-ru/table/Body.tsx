import type { ReactNode } from "react";

/** A table's body section. */
export const Body = ({ children }: { children?: ReactNode }) => <tbody>{children}</tbody>;
