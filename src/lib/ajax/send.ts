/*
 * Turns one settings object into a request, and its response into content or a
 * `FailedRequestError`. GET and HEAD carry their data in the query and go through `fetchInPieces`;
 * everything else goes through `sendChange`, which may send it again after a lost answer. Both
 * ways meet in `readAnswer`.
 */
import { FailedRequestError } from "./FailedRequestError";
import { fetchInPieces } from "./fetchInPieces";
import { isDeclined } from "./isDeclined";
import type { RequestSettings } from "./RequestSettings";
import { sendChange } from "./sendChange";
import { tellOfRefusal } from "./sender";

const formType = "application/x-www-form-urlencoded; charset=UTF-8";

/**
 * Null and undefined become empty values: `{ a: 1, b: null }` gives `a=1&b=`.
 */
const encodeForm = (data: string | object) =>
  typeof data === "string"
    ? data
    : new URLSearchParams(Object.entries(data).map(([name, value]) => [name, String(value ?? "")]));

const withQuery = (url: string, query: string) =>
  query ? `${url}${url.includes("?") ? "&" : "?"}${query}` : url;

/** A read carries the time, so that no cache on the way answers it. */
const readRequest = ({ url, type, headers, data = "" }: RequestSettings): [string, RequestInit] => [
  withQuery(withQuery(url, encodeForm(data).toString()), `_=${Date.now()}`),
  { method: type, headers, cache: "no-store" },
];

const writeRequest = (request: RequestSettings): [string, RequestInit] => {
  const { url, type, headers, data, contentType = formType, signal } = request;
  // Only undefined means no body; an empty string is still sent as one, with its content type.
  if (data === undefined) return [url, { method: type, headers, signal }];
  // A string counts as encoded already, even under a JSON type, where `JSON.stringify` would quote
  // it once more.
  const isJson = typeof data !== "string" && contentType.includes("json");
  const body = isJson ? JSON.stringify(data) : encodeForm(data).toString();
  return [
    url,
    { method: type, headers: { ...headers, "Content-Type": contentType }, body, signal },
  ];
};

const readAnswer = async (response: Response) => {
  const text = await response.text();
  if (!response.ok) throw new FailedRequestError(response.status, response.statusText, text);
  if (!text || !response.headers.get("Content-Type")?.includes("json")) return text || undefined;
  try {
    return JSON.parse(text);
  } catch (cause) {
    throw new FailedRequestError(response.status, "The answer is no JSON", text, cause);
  }
};

/** Sends the request as it stands; resolves with the answer, parsed when the server declares JSON. */
export const send = async (request: RequestSettings) => {
  const type = (request.type ?? "GET").toUpperCase();
  const isRead = type === "GET" || type === "HEAD";
  const answer = isRead
    ? fetchInPieces(...readRequest({ ...request, type }))
    : sendChange(...writeRequest({ ...request, type }));
  const response = await answer.catch((cause: unknown) => {
    // Whatever kept the response from coming, a cancellation too, ends as status 0. A read whose
    // body breaks later, in `readAnswer`, keeps its own error.
    throw new FailedRequestError(0, "The server can't be reached", "", cause);
  });
  // `sendChange` tells of a refused change.
  if (isRead) tellOfRefusal(response);
  const content = await readAnswer(response);
  // `{ ok: false }` with status 200 fails as 422 after a change, while a read returns it as
  // content.
  if (!isRead && isDeclined(content)) {
    throw new FailedRequestError(422, "The server declined", JSON.stringify(content));
  }
  return content;
};
