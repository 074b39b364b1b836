import { Refusal, unauthorized } from "./refusal.ts";

const tooLarge = () => new Refusal(413, "too large");

/** The request's body, refused as soon as it grows beyond the limit. */
export const readBytes = async (request: Request, limit: number, refuse = tooLarge) => {
  if (Number(request.headers.get("Content-Length")) > limit) throw refuse();
  const reader = request.body?.getReader();
  const chunks: Uint8Array[] = [];
  let size = 0;
  for (let next = await reader?.read(); next?.value; next = await reader?.read()) {
    size += next.value.length;
    if (size > limit) throw refuse();
    chunks.push(next.value);
  }
  return Buffer.concat(chunks);
};

/** No record is nested so deeply, and whatever goes through all levels would break down. */
const deepest = 50;

const isDeeper = (value: unknown, levels: number): boolean =>
  typeof value === "object" &&
  value !== null &&
  (levels === 0 || Object.values(value).some((part) => isDeeper(part, levels - 1)));

/** The finest outline of a field has 150,000, and a thousand records have 20,000 names. */
const [mostValues, mostNames] = [500_000, 40_000];

const [quote, comma, colon, bracket, brace] = Buffer.from('",:[{');

/** Everybody waits while JSON is read, and small pieces take longest. Counting them takes no time. */
const hasTooManyParts = (json: Uint8Array) => {
  let [values, names] = [0, 0];
  for (let at = 0; at < json.length; at++) {
    const sign = json[at];
    if (sign === comma || sign === bracket || sign === brace) values++;
    else if (sign === colon && json[at - 1] === quote) names++;
  }
  return values > mostValues || names > mostNames;
};

/** A text may have been cut off within an emoji. Half of one can't be stored, and libraries fail at it. */
const mendLetters = (_: string, value: unknown) =>
  typeof value === "string" ? Buffer.from(value).toString() : value;

const parseJson = (json: Buffer): unknown => {
  if (hasTooManyParts(json)) throw tooLarge();
  const text = json.toString();
  let value: unknown;
  try {
    value = JSON.parse(text, /\\ud/i.test(text) ? mendLetters : undefined);
  } catch {
    throw new Refusal(400, "malformed JSON");
  }
  if (isDeeper(value, deepest)) throw new Refusal(400, "nested too deeply");
  return value;
};

/** Counts bytes. Nobody fills in a longer form, and visitors have nothing else to send. */
const longestForm = 100_000;
const longestJson = 10_000_000;

/** The parsed JSON or form of a request; files are left unread. */
export const readBody = async (request: Request, isVisitor: boolean) => {
  const type = request.headers.get("Content-Type") ?? "";
  if (type.startsWith("application/x-www-form-urlencoded")) {
    const form = await readBytes(request, longestForm);
    return Object.fromEntries(new URLSearchParams(form.toString()));
  }
  if (!type.startsWith("application/json")) return undefined;
  const json = isVisitor
    ? await readBytes(request, longestForm, unauthorized)
    : await readBytes(request, longestJson);
  return json.length ? parseJson(json) : undefined;
};
