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

const createDemand = (fault: string) => (rules: Record<string, boolean>) => {
  const wrong = Object.keys(rules).filter((name) => !rules[name]);
  if (wrong.length) throw invalid(Object.fromEntries(wrong.map((name) => [name, fault])));
};

/** Refuses values that break their rule, naming each. */
export const demandValid = createDemand("invalid");

/** The same for values that name other records: somebody else may have deleted those meanwhile. */
export const demandPresent = createDemand("gone");
