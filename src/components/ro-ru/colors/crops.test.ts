/*
 * Pins down the colours worked out for crops: which are too light for white text, the three
 * shares, darkening, and the fallback style.
 */
import { describe, expect, it } from "vitest";
import { CropsColorPalette, darkenBy, getCropColors, getCropStylesFromColor, isLight } from ".";

describe("crop colours", () => {
  it("finds the colours that cannot carry white text", () => {
    const light = Object.entries(CropsColorPalette).filter(([, color]) => isLight(color));
    expect(light.map(([id]) => id).sort()).toEqual(
      [
        ...["almost-white", "white", "dark-yellow", "yellow", "light-yellow", "sky-blue"],
        ...["light-tan", "tan", "medium-red", "seafoam-green", "default-bar-background"],
      ].sort(),
    );
  });

  // An empty colour counts as grey, and "gray" ends in plain black. Fractions of a channel are
  // dropped: the blue of yellow is 92, and 92 less a fifth is 73.6, which becomes 73 or "49".
  it.each([
    ["yellow", "#ffe15c", "#ccb449", "#fff3bd"],
    ["grey", "#454a54", "#373b43", "#b4b6ba"],
    ["", "#454a54", "#373b43", "#b4b6ba"],
    ["gray", "#000000", "#000000", "#999999"],
    ["light-purple", "#d17ed3", "#a764a8", "#eccbed"],
  ])("gives the shares of a %s crop", (color, hedged, priced, unprotected) => {
    expect(getCropColors({ color })).toEqual({ hedged, priced, unprotected });
  });

  it.each([
    ["#fff", "#cccccc"],
    ["#FFE15C", "#ccb449"],
  ])("darkens %s", (color, darker) => expect(darkenBy(color, 0.2)).toBe(darker));

  // "toString" exists on every plain object by inheritance, so a lookup without an own-key check
  // would find a function.
  it.each([undefined, "", "none", "full-purple", "toString"])(
    "draws a crop of the colour %s plainly",
    (id) =>
      expect(getCropStylesFromColor(id)).toMatchObject({
        background: "hsl(220, 10%, 30%)",
        color: "#FFFFFF",
      }),
  );
});
