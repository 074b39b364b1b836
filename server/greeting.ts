import { sampleEmail, samplePassword } from "./sample/people.ts";

export const greet = (origin: string) => {
  console.log(`Open: ${origin}`);
  console.log(`Sign in: ${sampleEmail("admin")} / ${samplePassword}`);
};

/** What a newcomer can mend is told in a line, without a trace. */
export const explainFailure = (port: number) => (error: unknown) => {
  const isTaken = error instanceof Error && error.message.includes("already in use");
  console.error(isTaken ? `Port ${port} is taken. Set PORT to another one.` : error);
  process.exit(1);
};
