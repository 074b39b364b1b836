/*
 * Holds the looks shared by the carousel and its dots. The strip scrolls natively with its
 * scrollbar hidden, and snapping lets it rest at the start of a slide.
 */
import { UIColors } from "@/components/ro-ru/colors";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

const DOT = "hsl(220, 20%, 70%)";

/**
 * A dot button is 12 + 8 + 12 = 32 pixels high and centered 24 above the carousel's lower edge, so
 * it reaches from 8 to 40 and just fits the bottom padding. The row lets the pointer through and
 * its buttons take it back.
 */
export const carouselStyles = kitStyleSheet.create({
  carousel: { alignItems: "center", display: "flex", paddingBottom: 40, position: "relative" },
  strip: {
    display: "flex",
    flex: 1,
    margin: 0,
    minWidth: 0,
    overflowX: "auto",
    padding: 0,
    scrollbarWidth: "none",
    scrollSnapType: "x mandatory",
    "::-webkit-scrollbar": { display: "none" },
  },
  step: {
    background: UIColors.white,
    border: "none",
    color: UIColors.blue,
    cursor: "pointer",
    flexShrink: 0,
    height: 40,
    padding: 8,
    width: 40,
    ":disabled": { color: "hsl(220, 20%, 90%)", cursor: "default" },
    ":focus-visible": { outlineOffset: -4 },
  },
  dots: {
    bottom: 24,
    display: "flex",
    justifyContent: "center",
    left: 0,
    pointerEvents: "none",
    position: "absolute",
    right: 0,
    transform: "translateY(50%)",
  },
  // The dot is small; what takes the finger around it isn't.
  dotButton: {
    background: "none",
    border: "none",
    cursor: "pointer",
    padding: "12px 4px",
    pointerEvents: "auto",
  },
  dot: {
    backgroundColor: UIColors.white,
    border: `1px solid ${DOT}`,
    borderRadius: "50%",
    display: "block",
    height: 8,
    width: 8,
  },
  currentDot: { backgroundColor: DOT },
});
