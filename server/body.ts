import { Refusal } from "./refusal.ts";

const tooLarge = () => new Refusal(413, "too large");

/** The request's body, refused as soon as it grows beyond the limit. */
export const readBytes = async (request: Request, limit: number) => {
  if (Number(request.headers.get("Content-Length")) > limit) throw tooLarge();
  const reader = request.body?.getReader();
  const chunks: Uint8Array[] = [];
  let size = 0;
  for (let next = await reader?.read(); next?.value; next = await reader?.read()) {
    size += next.value.length;
    if (size > limit) throw tooLarge();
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

const parseJson = (text: string): unknown => {
  let value: unknown;
  try {
    value = JSON.parse(text);
  } catch {
    throw new Refusal(400, "malformed JSON");
  }
  if (isDeeper(value, deepest)) throw new Refusal(400, "nested too deeply");
  return value;
};

const megabyte = 1_000_000;

/** The parsed JSON or form of a request; files are left unread. */
export const readBody = async (request: Request) => {
  const type = request.headers.get("Content-Type") ?? "";
  const isJson = type.startsWith("application/json");
  if (!isJson && !type.startsWith("application/x-www-form-urlencoded")) return undefined;
  const text = (await readBytes(request, 10 * megabyte)).toString();
  if (isJson) return text ? parseJson(text) : undefined;
  return Object.fromEntries(new URLSearchParams(text));
};
