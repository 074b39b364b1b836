import { StripePattern } from "@/lib/map";

/** Stripes for land that belongs to two things. They show only on maps that the pattern is added to. */
export const getLayerFillPattern = (mainColor: string, spaceColor: string): StripePattern =>
  new StripePattern({
    angle: 120,
    color: mainColor,
    opacity: 0.7,
    spaceColor,
    spaceOpacity: 0.7,
  });
