import { GreyColors, UIColors } from "@/components/ro-ru/colors";
import { BorderRadius, Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

/** Counts pixels from base to tip. */
export const ARROW_SIZE = 8;
export const BORDER_COLOR = GreyColors.smoke80;
export const BACKGROUND_COLOR = UIColors.white;

/** The look of floating panels. */
export const popoverStyles = kitStyleSheet.create({
  popover: {
    backgroundColor: BACKGROUND_COLOR,
    border: `1px solid ${BORDER_COLOR}`,
    borderRadius: BorderRadius.medium,
    boxShadow: `0 4px 16px ${UIColors.shadowTwo}`,
    boxSizing: "border-box",
    maxWidth: "calc(100vw - 1rem)",
    outline: "none",
    overflowWrap: "break-word",
    padding: Spacing.regular,
    position: "relative",
    // Above modals, from which a panel may open.
    zIndex: 5000,
  },
  withCloseX: { paddingRight: Spacing.xxxlarge },
  closeX: { position: "absolute", right: Spacing.small, top: Spacing.small },
});
