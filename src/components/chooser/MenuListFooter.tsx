import type { ReactNode } from "react";
import { Borders, Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

const { footer } = kitStyleSheet.create({
  footer: {
    borderTop: Borders.regular,
    padding: `${Spacing.large} ${Spacing.small}`,
    textAlign: "center",
    whiteSpace: "pre-wrap",
    "> :nth-child(2)": { display: "inline-block", marginTop: 10 },
  },
});

/** What stands below the options of a chooser, such as a way to add one. */
export const MenuListFooter = ({ children }: { children: ReactNode }) => (
  <div className={kitStyleSheet.css(footer)}>{children}</div>
);
