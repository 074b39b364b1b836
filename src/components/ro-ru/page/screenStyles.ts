import { styleVars } from "@/components/ro-ru/screen/styleVars";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { narrow } from "@/components/ro-ru/styles/mediaQueries";

/** The screen behind open menus. The menu's phase decides whether it shows. */
export const screenStyles = kitStyleSheet.create({
  screen: {
    display: "none",
    position: "fixed",
    inset: 0,
    zIndex: styleVars.screenOverlay_zIndex,
    [narrow]: {
      display: "none",
      opacity: 0,
      zIndex: styleVars.screenOverlayMobile_zIndex,
      backgroundColor: styleVars.screenOverlay_color,
    },
  },
});
