import type { ReactNode } from "react";
import { PageSummary } from "@/components/ro-ru/display";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

const { printed } = kitStyleSheet.create({
  printed: { "@media print": { "&& > div": { display: "flex" } } },
});

/** The strip of headline figures, also on paper: of money, the totals are what it is printed for. */
export const PrintedSummary = ({ children }: { children: ReactNode }) => (
  <div className={kitStyleSheet.css(printed)}>
    <PageSummary>{children}</PageSummary>
  </div>
);
