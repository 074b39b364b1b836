import { ServerError } from "@apollo/client/errors";

const parse = (text: string): unknown => {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
};

/** What the server said when it refused a request, if it said so in JSON. */
export const getRefusal = (error: unknown): unknown =>
  ServerError.is(error) ? parse(error.bodyText) : undefined;
