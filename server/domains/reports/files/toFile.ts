import { callElsewhere } from "../../../elsewhere.ts";
import type { Job } from "./job.ts";

/** Writes a report's file, which takes seconds where there are thousands of rows. */
export const toFile = (farm: number, job: Job) =>
  callElsewhere<Job, Uint8Array<ArrayBuffer>>({
    beside: import.meta.url,
    farm,
    file: "writer.ts",
    job,
  });
