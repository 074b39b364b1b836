/*
 * Draws the frame around a card's content and lays a translucent sheet over crops that have no
 * plan. The sheet comes after the children and so covers them, except for what raises itself with
 * a z-index, as the plan and remove buttons do.
 */
import type { ReactNode } from "react";
import { UIColors } from "@/components/ro-ru/colors";
import { BorderRadius, Borders, Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { isPlan, type ShownCrop } from "./ShownCrop";

interface MarketingCropCardWrapProps {
  children: ReactNode;
  /**
   * Left out while a plan is still loading, and then the frame is not dimmed.
   */
  marketedCrop?: ShownCrop;
}

/**
 * The card's relative position is what holds the absolute overlay within it. Without it the
 * overlay would stretch over some outer element.
 */
const styles = kitStyleSheet.create({
  card: {
    position: "relative",
    display: "flex",
    flexDirection: "column",
    gap: Spacing.regular,
    boxSizing: "border-box",
    height: "100%",
    padding: Spacing.large,
    backgroundColor: UIColors.white,
    border: Borders.regular,
    borderRadius: BorderRadius.large,
    "@media (max-width: 34.285rem)": { padding: Spacing.regular },
  },
  overlay: {
    position: "absolute",
    inset: 0,
    backgroundColor: UIColors.overlayLight,
    borderRadius: "inherit",
  },
});

/** The frame of a crop card. A crop without a plan is dimmed, but for what can be done about that. */
export const MarketingCropCardWrap = ({ children, marketedCrop }: MarketingCropCardWrapProps) => (
  <div className={kitStyleSheet.css(styles.card)}>
    {children}
    {marketedCrop && !isPlan(marketedCrop) && <div className={kitStyleSheet.css(styles.overlay)} />}
  </div>
);
