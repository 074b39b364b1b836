/*
 * Draws a list of prices as a filled outline in a PNG, stretched over the full width however many
 * there are.
 */
import { encodePng } from "./encodePng.ts";

const WIDTH = 640;
const HEIGHT = 240;
const sky = [247, 249, 250, 255];
const land = [65, 162, 89, 255];

/** Prices as hills, the oldest on the left. */
export const drawPrices = (prices: readonly number[]) => {
  const [lowest, highest] = [Math.min(...prices), Math.max(...prices)];
  const pixels = new Uint8Array(WIDTH * HEIGHT * 4);
  for (let x = 0; x < WIDTH; x++) {
    const price = prices[Math.floor((x / WIDTH) * prices.length)];
    // The lowest price reaches 0.1 of the height and the highest 0.9; equal prices divide by 1 and
    // stay at 0.1.
    const share = 0.1 + (0.8 * (price - lowest)) / (highest - lowest || 1);
    for (let y = 0; y < HEIGHT; y++) {
      pixels.set(1 - y / HEIGHT < share ? land : sky, 4 * (y * WIDTH + x));
    }
  }
  return encodePng({ width: WIDTH, height: HEIGHT, pixels });
};
