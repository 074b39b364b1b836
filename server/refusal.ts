/** Refuses a request from wherever it is thrown; the handler turns it into the answer. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    message: string,
    /** Goes into the answer's body beside `error`. */
    readonly details: Record<string, unknown> = {},
  ) {
    super(message);
  }
}

export const notFound = () => new Refusal(404, "not found");
export const unauthorized = () => new Refusal(403, "unauthorized");
export const invalid = (fields: Record<string, string>) => new Refusal(400, "invalid", { fields });

/** Refuses values that break their rule, naming each. */
export const demandValid = (rules: Record<string, boolean>) => {
  const wrong = Object.keys(rules).filter((name) => !rules[name]);
  if (wrong.length) throw invalid(Object.fromEntries(wrong.map((name) => [name, "invalid"])));
};
