import styled from "@emotion/styled";
import { UIColors } from "@/components/ro-ru/colors";
import { Borders } from "@/components/ro-ru/constants";
import { styleVars } from "@/components/ro-ru/screen";

/** The frame of the side menu, below the banner if there is one. */
export const DesktopNavigationMenuContainer = styled.nav({
  position: "fixed",
  top: "var(--primary-banner-height, 0px)",
  bottom: 0,
  left: 0,
  zIndex: 200,
  display: "flex",
  flexDirection: "column",
  width: styleVars.mainMenuWidth_desktop,
  borderRight: Borders.regular,
  backgroundColor: UIColors.white,
  "@media print": { display: "none" },
});
