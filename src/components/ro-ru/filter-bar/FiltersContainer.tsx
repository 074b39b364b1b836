/*
 * Lays its children out in a full-width row, with the free room between them.
 */
import type { ReactNode } from "react";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

/**
 * A single child stands at the start of the row.
 */
const { bar } = kitStyleSheet.create({
  bar: {
    display: "flex",
    alignItems: "center",
    justifyContent: "space-between",
    width: "100%",
  },
});

/** The bar above a list. */
export const FiltersContainer = ({ children }: { children?: ReactNode }) => (
  <div className={kitStyleSheet.css(bar)}>{children}</div>
);
