import type { ReactNode } from "react";
import { Row } from "@/components/ro-ru/grid";

/**
 * The page's columns. Write the side column first and the main column second: side by side, the
 * side column stands at the right; stacked, it stands on top.
 */
export const Content = ({ children }: { children?: ReactNode }) => <Row reverse>{children}</Row>;
