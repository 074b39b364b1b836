import type { ReactNode } from "react";
import { Borders, Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

const { footer } = kitStyleSheet.create({
  footer: { marginTop: Spacing.xxlarge, paddingTop: Spacing.large, borderTop: Borders.regular },
});

/** Holds the buttons of a page that is one form. */
export const EditorFooter = ({ children }: { children: ReactNode }) => (
  <footer className={kitStyleSheet.css(footer)}>{children}</footer>
);
