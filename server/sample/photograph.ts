import { keepFile } from "../domains/files.ts";
import { drawPhoto, type Scene } from "../pictures/drawPhoto.ts";
import type { Sample } from "./sample.ts";

const drawn = new Map<Scene, Buffer>();

/** Stores a photo, and tells of it as notes and activities do. */
export const photograph = ({ records, store }: Sample, scene: Scene) => {
  const content = drawn.get(scene) ?? drawPhoto(scene);
  drawn.set(scene, content);
  const photo = { name: `${scene}.png`, type: "image/png", content };
  const { handle, name } = keepFile(store, records.farm, photo);
  return { filepickerId: handle, name, s3Id: handle, size: content.length };
};
