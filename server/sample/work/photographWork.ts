/*
 * Makes a photo of the scene and returns only what an activity stores, with a url built from
 * `filepickerId`.
 */
import type { Scene } from "../../pictures/drawPhoto.ts";
import { photograph } from "../photograph.ts";
import type { Sample } from "../sample.ts";

/** A picture as activities keep it. */
export const photographWork = (sample: Sample, scene: Scene) => {
  const { filepickerId, name, s3Id } = photograph(sample, scene);
  return { filepickerId, name, s3Id, url: `/v2.0/files/${filepickerId}` };
};
