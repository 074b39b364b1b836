/** Reading, changing and writing colour texts. */

export type Rgb = readonly [red: number, green: number, blue: number];
/** Hue in degrees, saturation and lightness in percent. */
type Hsl = readonly [hue: number, saturation: number, lightness: number];

const hexDigits = /^#([0-9a-f]{3}|[0-9a-f]{6})$/i;
const numbers = /-?\d*\.?\d+/g;

const hexToRgb = (hex: string): Rgb => {
  // Doubles each digit of the short form, #abc to #aabbcc; the # is no hex digit and stays single.
  const digits = hex.length === 4 ? hex.replace(/[0-9a-f]/gi, "$&$&") : hex;
  const value = Number.parseInt(digits.slice(1), 16);
  return [value >> 16, (value >> 8) & 255, value & 255];
};

const hslToRgb = ([hue, saturation, lightness]: Hsl): Rgb => {
  const light = lightness / 100;
  // The farthest a channel may stand from the lightness without leaving 0 to 1.
  const spread = (saturation / 100) * Math.min(light, 1 - light);
  const channel = (offset: number) => {
    // Twelve steps of 30 degrees make the circle. For pure red, hue 0 at 100 % and 50 %, the red
    // channel has position 0 and part -1, so 255 * (0.5 + 0.5) = 255. Green and blue stand at 8
    // and 4, where part is 1 and the result 0.
    const position = (offset + hue / 30) % 12;
    const part = Math.max(-1, Math.min(position - 3, 9 - position, 1));
    return Math.round(255 * (light - spread * part));
  };
  return [channel(0), channel(8), channel(4)];
};

const rgbToHsl = ([red, green, blue]: Rgb): Hsl => {
  const [r, g, b] = [red / 255, green / 255, blue / 255];
  const high = Math.max(r, g, b);
  const span = high - Math.min(r, g, b);
  const lightness = high - span / 2;
  // A grey has no hue, and black or white would divide by zero below.
  if (span === 0) return [0, 0, lightness * 100];

  const saturation = span / (1 - Math.abs(2 * lightness - 1));
  // Sixths of the circle, counted from the strongest channel. Adding 6 keeps hues just below red
  // positive: 255, 0, 255 gives -1, then 5, so 300 degrees.
  const sector =
    high === r ? ((g - b) / span + 6) % 6 : high === g ? (b - r) / span + 2 : (r - g) / span + 4;
  return [sector * 60, saturation * 100, lightness * 100];
};

const readNumbers = (color: string): Rgb => {
  // Anything after the third number, such as alpha, is dropped here.
  const [first, second, third] = (color.match(numbers) ?? []).map(Number);
  if (first === undefined || second === undefined || third === undefined) {
    throw new Error(`Not a colour: ${color}`);
  }
  return [first, second, third];
};

/** Takes hex, rgb and hsl texts; an alpha part is ignored. */
export const toRgb = (color: string): Rgb => {
  if (hexDigits.test(color)) return hexToRgb(color);
  return color.startsWith("hsl") ? hslToRgb(readNumbers(color)) : readNumbers(color);
};

/**
 * An hsl text is read directly, as the way through whole rgb channels would round it.
 */
const toHsl = (color: string): Hsl =>
  color.startsWith("hsl") ? readNumbers(color) : rgbToHsl(toRgb(color));

/** Channels are cut to whole numbers and held within a byte. */
export const toHex = (rgb: Rgb): string => {
  const digits = rgb.map((channel) =>
    Math.max(0, Math.min(255, Math.trunc(channel)))
      .toString(16)
      .padStart(2, "0"),
  );
  return `#${digits.join("")}`;
};

const writeHsl = (hsl: Hsl): string => {
  const [hue, saturation, lightness] = hsl.map((part) => Number(part.toFixed(1)));
  return `hsl(${hue}, ${saturation}%, ${lightness}%)`;
};

/** Multiplies the lightness: 1.05 lightens by 5 %, 0.95 darkens by 5 %. */
export const scaleLightness = (color: string, factor: number): string => {
  const [hue, saturation, lightness] = toHsl(color);
  // 95 % times 1.1 would be 104.5, so it is held at 100.
  return writeHsl([hue, saturation, Math.min(100, lightness * factor)]);
};

/**
 * A grey, at saturation 0, stays grey whatever the factor.
 */
export const scaleSaturation = (color: string, factor: number): string => {
  const [hue, saturation, lightness] = toHsl(color);
  return writeHsl([hue, saturation * factor, lightness]);
};
