/*
 * Prints where to open the program and a sample sign-in, or reports an error and exits with 1.
 */
import { tellFailure } from "./failures.ts";
import { sampleEmail, samplePassword } from "./sample/people.ts";

export const greet = (origin: string) => {
  console.log(`Open: ${origin}`);
  console.log(`Sign in: ${sampleEmail("admin")} / ${samplePassword}`);
};

export const giveUp = (error: unknown) => {
  tellFailure(error);
  process.exit(1);
};
