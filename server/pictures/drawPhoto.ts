import { getNoise } from "../simulation/noise.ts";
import { type Color, mix } from "./colors.ts";
import { encodePng } from "./encodePng.ts";

const WIDTH = 320;
const HEIGHT = 240;

const soil: Color = [112, 88, 64];
const wetSoil: Color = [66, 52, 40];
const sprout: Color = [104, 148, 58];
const leaf: Color = [62, 112, 42];
const rust: Color = [168, 104, 40];
const water: Color = [134, 150, 158];

/** Rows that run away from whoever took the picture. */
const drawRows = (x: number, y: number): Color => {
  const distance = 0.25 + y / HEIGHT;
  const across = (x - WIDTH / 2) / distance;
  const row = Math.abs(((((across / 70) % 1) + 1) % 1) - 0.5) * 2;
  const ground = mix(wetSoil, soil, getNoise([x, y], 9) + 0.3);
  const width = 0.45 + 0.35 * getNoise([across, y / distance], 14);
  return row > 1 - width ? mix(sprout, leaf, getNoise([x, y], 5)) : ground;
};

/** A leaf close up, with its veins and the spots of a disease. */
const drawLeaf = (x: number, y: number): Color => {
  const slope = y + 0.35 * x - 165;
  const green = mix(
    leaf,
    sprout,
    0.5 * getNoise([x, y], 60) + (Math.abs(slope % 18) < 2 ? 0.4 : 0),
  );
  if (Math.abs(slope) < 7) return mix(green, [196, 206, 150], 0.7);
  const spot = getNoise([x, slope * 2], 26);
  return spot > 0.72 ? mix(green, rust, (spot - 0.72) * 9) : green;
};

/** Water that stands where the tile is plugged. */
const drawPond = (x: number, y: number): Color => {
  const depth = getNoise([x, y * 2.2], 130) + 0.12 * getNoise([x, y], 12);
  if (depth > 0.58) return mix(water, [206, 216, 222], getNoise([x, y * 6], 40));
  return depth > 0.5 ? wetSoil : drawRows(x, y);
};

const scenes = { leaf: drawLeaf, pond: drawPond, rows: drawRows } as const;

export type Scene = keyof typeof scenes;

/** What somebody might photograph while scouting. */
export const drawPhoto = (scene: Scene) => {
  const pixels = new Uint8Array(WIDTH * HEIGHT * 4);
  for (let y = 0; y < HEIGHT; y++) {
    for (let x = 0; x < WIDTH; x++) {
      // In steps of four the picture is half as large, and nobody sees it.
      const color = scenes[scene](x, y).map((value) => Math.round(value / 4) * 4);
      pixels.set([...color, 255], (y * WIDTH + x) * 4);
    }
  }
  return encodePng({ width: WIDTH, height: HEIGHT, pixels });
};
