import { fetchInTime } from "./fetchInTime";
import { nameSender, tellOfRefusal } from "./sender";

/** How long to wait before each further try, in milliseconds. Tests have less. */
export const patience = { pauses: [500, 1500, 3000] };

/** The keys of changes on their way, and of those that were never answered, by what was sent. */
const keys = new Map<string, string>();

/** The changes that were never answered, and for which nobody waits any more. */
const givenUp = new Set<string>();

/** In small letters, as the data client writes all headers. */
const KEY_HEADER = "x-change-key";

/** The header of a change whose sender keeps the key, to repeat it even after other changes. */
export const nameChange = (key: string) => ({ [KEY_HEADER]: key });

/** By which the server knows a change that is sent again. */
export const createChangeKey = () =>
  Array.from(crypto.getRandomValues(new Uint32Array(4)), String).join("-");

export const pause = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

/**
 * Whether the server is there, and has remembered since that time which changes it made. One that was
 * started anew may have made a change without knowing of it.
 */
export const askForRepetition = async (
  since = Date.now(),
): Promise<"safe" | "unsafe" | "unreachable"> => {
  const asked = Date.now();
  try {
    const response = await fetchInTime("/v2.0/changes", { cache: "no-store" }, { whole: true });
    const { memory } = Object(response.ok && (await response.json()));
    return memory >= asked - since ? "safe" : "unsafe";
  } catch {
    return "unreachable";
  }
};

/** A gateway before the server says so when it got no answer itself. */
const isUnanswered = ({ status }: Response) => status === 502 || status === 504;

/** Sends the change until it is answered, as long as that can't make it twice. */
const sendUntilAnswered = async (address: RequestInfo | URL, init: RequestInit) => {
  const start = Date.now();
  let failure: unknown;
  for (const time of [0, ...patience.pauses]) {
    if (failure) {
      await pause(time);
      const repetition = await askForRepetition(start);
      if (repetition === "unsafe") break;
      if (repetition === "unreachable") continue;
    }
    try {
      const response = await fetchInTime(address, init, { whole: true });
      if (!isUnanswered(response)) return response;
      failure = new TypeError(`The server didn't answer a gateway: ${response.status}`);
    } catch (error) {
      // A page without a network says so, and nobody should wait for it.
      if (!(error instanceof TypeError) || !navigator.onLine) throw error;
      failure = error;
    }
  }
  throw failure;
};

/**
 * Sends what changes records. When no answer comes, nobody can tell whether the change was made. Each
 * therefore carries a key: the server makes it once, and answers a repetition as it did the first
 * time. So a change is sent again by itself, and once more with the same key when the user tries the
 * same again next. After any other change the same words mean a new one: a name that was changed from
 * "A" to "B" and back is to be "A".
 */
export const sendChange: typeof fetch = async (address, init = {}) => {
  const change = `${init.method} ${address} ${init.body}`;
  const given = Object(init.headers);
  const key = keys.get(change) ?? given[KEY_HEADER] ?? createChangeKey();
  keys.set(change, key);
  givenUp.delete(change);
  const headers = { ...given, ...nameSender(), ...nameChange(key) };
  try {
    const response = await sendUntilAnswered(address, { ...init, headers });
    for (const answered of [change, ...givenUp]) keys.delete(answered);
    givenUp.clear();
    tellOfRefusal(response);
    return response;
  } catch (error) {
    givenUp.add(change);
    throw error;
  }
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
