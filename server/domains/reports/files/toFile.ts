import { fork } from "node:child_process";
import { dirname, join } from "node:path";
import { fileURLToPath } from "node:url";
import type { Job } from "./job.ts";

const writer = join(dirname(fileURLToPath(import.meta.url)), "writer.ts");

/**
 * Writes a report's file. That takes seconds where there are thousands of rows, and the server does one
 * thing after the other for everybody, so another process does it.
 */
export const toFile = (job: Job) =>
  new Promise<Uint8Array<ArrayBuffer>>((resolve, reject) => {
    const child = fork(writer, { execArgv: ["--import", "tsx"], serialization: "advanced" });
    child.once("message", (file) => resolve(file as Uint8Array<ArrayBuffer>));
    child.once("error", reject);
    child.once("exit", (code) => reject(new Error(`The writer of reports ended with ${code}`)));
    child.send(job);
  });
