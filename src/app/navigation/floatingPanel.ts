import { UIColors } from "@/components/ro-ru/colors";
import { BorderRadius, Borders, Spacing } from "@/components/ro-ru/constants";

/** What the phone's bar and drawer share: white boxes above the page, a little off its edges. */
export const floatingPanel = {
  position: "fixed",
  left: Spacing.xsmall,
  zIndex: 3000,
  width: `calc(100% - ${Spacing.regular})`,
  border: Borders.regular,
  borderRadius: BorderRadius.xxlarge,
  backgroundColor: UIColors.white,
  boxShadow: `0 4px 16px ${UIColors.shadowTwo}`,
  "@media print": { display: "none" },
} as const;
