import { getSender } from "./sender";

/** A server that is silent for longer counts as one that doesn't answer. */
const LONGEST_SILENCE = 15_000;

/** How long to wait before each further try, in milliseconds. Tests have less. */
export const patience = { pauses: [500, 1500, 3000] };

/** The keys of changes that were never answered, by what was sent. */
const unanswered = new Map<string, string>();

const randomKey = () => Array.from(crypto.getRandomValues(new Uint32Array(4)), String).join("-");

export const pause = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

/** `fetch`, but silence ends as a lost connection does. */
const fetchInTime = async (address: RequestInfo | URL, init: RequestInit) => {
  const silence = new AbortController();
  const giveUp = () => silence.abort();
  const timer = setTimeout(giveUp, LONGEST_SILENCE);
  init.signal?.addEventListener("abort", giveUp);
  try {
    return await fetch(address, { ...init, signal: silence.signal });
  } catch (error) {
    if (!silence.signal.aborted || init.signal?.aborted) throw error;
    throw new TypeError("The server didn't answer in time", { cause: error });
  } finally {
    clearTimeout(timer);
    init.signal?.removeEventListener("abort", giveUp);
  }
};

/** Whether the server is there, and makes a change with a known key only once. */
export const askForRepetition = async (): Promise<"safe" | "unsafe" | "unreachable"> => {
  try {
    const response = await fetchInTime("/v2.0/changes", { cache: "no-store" });
    const { once } = Object(response.ok && (await response.json()));
    return once === true ? "safe" : "unsafe";
  } catch {
    return "unreachable";
  }
};

/**
 * Sends what changes records. When no answer comes, nobody can tell whether the change was made. Each
 * therefore carries a key: the server makes it once, and answers a repetition as it did the first
 * time. So a change is sent again by itself, and once more with the same key when the user tries the
 * same again later.
 */
export const sendChange: typeof fetch = async (address, init = {}) => {
  const change = `${init.method} ${address} ${init.body}`;
  const key = unanswered.get(change) ?? randomKey();
  unanswered.set(change, key);
  const sender = getSender();
  const headers = {
    ...Object(init.headers),
    "X-Change-Key": key,
    ...(sender && { "X-User-Id": String(sender) }),
  };

  const send = async () => {
    const response = await fetchInTime(address, { ...init, headers });
    unanswered.delete(change);
    return response;
  };

  let failure: unknown;
  for (const time of [0, ...patience.pauses]) {
    if (failure) {
      await pause(time);
      const repetition = await askForRepetition();
      if (repetition === "unsafe") break;
      if (repetition === "unreachable") continue;
    }
    try {
      return await send();
    } catch (error) {
      // A page without a network says so, and nobody should wait for it.
      if (!(error instanceof TypeError) || !navigator.onLine) throw error;
      failure = error;
    }
  }
  throw failure;
};

/** Asks until there is an answer, for questions that the page can't do without. */
export const askUntilAnswered = async <Answer>(ask: () => Promise<Answer>): Promise<Answer> => {
  for (const time of patience.pauses) {
    try {
      return await ask();
    } catch (error) {
      if (!(error instanceof TypeError)) throw error;
      await pause(time);
    }
  }
  return ask();
};
