/*
 * Guards the contrast of the quiet text colour on the light grounds it has to be read on.
 */
import { expect, it } from "vitest";
import { toRgb } from "@/lib/colors";
import { GreyColors } from "./GreyColors";
import { UIColors } from "./UIColors";

/** Of WCAG 2. */
const getLuminance = (color: string): number => {
  const [red, green, blue] = toRgb(color).map((channel) => {
    const part = channel / 255;
    return part <= 0.03928 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4;
  });
  return 0.2126 * red! + 0.7152 * green! + 0.0722 * blue!;
};

it.each([UIColors.white, GreyColors.smoke96])(
  "text that stands back can be read on %s",
  (ground) => {
    // The lighter colour goes on top, so the ratio is at least 1. On white it is about 5.06.
    const contrast = (getLuminance(ground) + 0.05) / (getLuminance(UIColors.quiet) + 0.05);
    expect(contrast).toBeGreaterThan(4.5);
  },
);
