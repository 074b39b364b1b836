import { fork } from "node:child_process";
import { dirname, join } from "node:path";
import { fileURLToPath } from "node:url";
import { createTurns } from "./createTurns.ts";

interface Errand<Job> {
  /** The farm that waits for it. */
  farm: number;
  /** The file that does the work, beside the module with this address. It ends with `workForCaller`. */
  file: string;
  beside: string;
  job: Job;
}

const takeTurn = createTurns(3);

/** Counts milliseconds. Whatever takes longer was made to keep the machine busy. */
const LONGEST = 120_000;

const call = <Job, Answer>({ beside, file, job }: Errand<Job>) =>
  new Promise<Answer>((resolve, reject) => {
    const child = fork(join(dirname(fileURLToPath(beside)), file), {
      execArgv: ["--import", "tsx", "--max-old-space-size=1024"],
      serialization: "advanced",
      timeout: LONGEST,
    });
    child.once("message", (answer) => resolve(answer as Answer));
    child.once("error", reject);
    child.once("exit", (code, signal) =>
      reject(new Error(`${file} ended with ${code ?? signal} and no answer`)),
    );
    child.send(Object(job), (error) => error && reject(error));
  });

/**
 * Has another process do what takes long, such as reading or writing large files: this one does one
 * thing after the other for everybody. What breaks down there, or eats up its memory, harms nobody here.
 */
export const callElsewhere = <Job, Answer>(errand: Errand<Job>): Promise<Answer> =>
  takeTurn(`${errand.farm}`, () => call(errand));

/** Answers the process that has started this one, which lives for this one piece of work. */
export const workForCaller = <Job, Answer>(work: (job: Job) => Answer | Promise<Answer>) =>
  process.once("message", async (job: Job) => {
    const answer = await work(job);
    process.send?.(answer, () => process.disconnect());
  });
