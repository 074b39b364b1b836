/*
 * Puts its children into a small grey chip that flows with the text; which status they show, and
 * in what words, is up to the caller.
 */
import type { ReactNode } from "react";
import { GreyColors } from "@/components/ro-ru/colors";
import { BorderRadius, Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

const { chip } = kitStyleSheet.create({
  chip: {
    display: "inline-block",
    padding: Spacing.xxsmall,
    backgroundColor: GreyColors.smoke97,
    borderRadius: BorderRadius.medium,
  },
});

export const ContractStatus = ({ children }: { children: ReactNode }) => (
  <span className={kitStyleSheet.css(chip)}>{children}</span>
);
