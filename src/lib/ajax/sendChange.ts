import { fetchInTime } from "./fetchInTime";
import { tellOfRefusal } from "./sender";
import {
  awaitAnswer,
  forgetChange,
  GIVEN_UP_HEADER,
  giveUpChange,
  listGivenUp,
  settleGivenUp,
} from "./unansweredChanges";
import { untilGivenUp } from "./untilGivenUp";

const NOT_MADE = 409;

/** How long to wait before each further try, in milliseconds. Tests have less. */
export const patience = { pauses: [500, 1500, 3000] };

/** In small letters, as the data client writes all headers. */
const KEY_HEADER = "x-change-key";
const INQUIRY_HEADER = "x-only-if-made";

/** The header of a change whose sender keeps the key, to repeat it even after other changes. */
export const nameChange = (key: string) => ({ [KEY_HEADER]: key });

/**
 * With these headers a repetition only asks what became of the change: the answer is that of the first
 * time, or 409 when it was never made. It never will be then.
 */
export const askAboutChange = (key: string) => ({ ...nameChange(key), [INQUIRY_HEADER]: "1" });

/** The server answers 412, and changes nothing, if somebody has changed the record since that moment. */
export const demandUnchanged = (id: number, moment: number) => ({
  "x-unchanged-since": `${id} ${moment}`,
});

/** It stays on this page. */
const FORM_HEADER = "x-form";

/**
 * The header of a form's changes that have no key of their own. What the form sends again as it was, after
 * a lost answer, is known for the same change.
 */
export const nameForm = (name: string) => ({ [FORM_HEADER]: name });

/** By which the server knows a change that is sent again. */
export const createChangeKey = () =>
  Array.from(crypto.getRandomValues(new Uint32Array(4)), String).join("-");

export const pause = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

/** Whether the server can be reached, and makes a change that is sent twice only once. */
export const askForRepetition = async (): Promise<"safe" | "unsafe" | "unreachable"> => {
  try {
    const response = await fetchInTime("/v2.0/changes", { cache: "no-store" }, { whole: true });
    const { remembered } = Object(response.ok && (await response.json()));
    return remembered === true ? "safe" : "unsafe";
  } catch {
    return "unreachable";
  }
};

/** A gateway before the server says so when it got no answer itself. */
const isUnanswered = ({ status }: Response) => status === 502 || status === 504;

/** Sends the change until it is answered, as long as that can't make it twice. */
const sendUntilAnswered = async (address: RequestInfo | URL, init: RequestInit) => {
  let failure: unknown;
  for (const time of [0, ...patience.pauses]) {
    if (failure) {
      await pause(time);
      init.signal?.throwIfAborted();
      const repetition = await askForRepetition();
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

/** A change that brings no key of its own gets the new one, and is given up with its last try. */
const sendWithKey = async (address: RequestInfo | URL, init: RequestInit, newKey: string) => {
  const given = Object(init.headers);
  const key: string = given[KEY_HEADER] ?? newKey;
  const abandoned = listGivenUp().filter((other) => other !== key);
  const headers = {
    ...given,
    ...nameChange(key),
    ...(abandoned.length > 0 && { [GIVEN_UP_HEADER]: abandoned.join(" ") }),
  };
  awaitAnswer(key);
  try {
    // A server that remembers no changes would make it once more.
    if (given[INQUIRY_HEADER] && (await askForRepetition()) === "unsafe") {
      return new Response(null, { status: NOT_MADE });
    }
    const sending = sendUntilAnswered(address, { ...init, headers });
    // The user may give up between two tries.
    const response = await untilGivenUp(sending, init.signal);
    for (const settled of abandoned) forgetChange(settled);
    // One that breaks down may do so before it looks what became of the last try.
    if (response.status < 500) forgetChange(key);
    tellOfRefusal(response);
    return response;
  } catch (error) {
    if (!given[KEY_HEADER]) giveUpChange(key);
    // What the user has cancelled may still be on its way. If this isn't heard, the next change tells.
    if (init.signal?.aborted) settleGivenUp().catch(() => {});
    throw error;
  }
};

/** What each form has sent last, as long as nobody knows what became of it. */
const unknownChanges = new Map<string, { key: string; request: string }>();

/** One that breaks down, or doesn't know who asks, may do so before it looks. */
const tellsOutcome = ({ status }: Response) => status < 500 && status !== 401 && status !== 403;

/** Asks what became of a form's last change, if it is the same that is sent now. */
const askAboutLast = async (
  form: string,
  request: string,
  ask: (key: string) => Promise<Response>,
) => {
  const last = unknownChanges.get(form);
  if (last?.request !== request) return undefined;
  const response = await ask(last.key);
  if (tellsOutcome(response)) unknownChanges.delete(form);
  return response.status === NOT_MADE ? undefined : response;
};

/**
 * Sends what changes records. When no answer comes, nobody can tell whether the change was made. Each
 * therefore carries a key: the server makes it once, and answers a repetition as it did the first
 * time. So a change is sent again by itself. A form that lets its user try once more keeps the key
 * (`openSaving`), or names itself (`nameForm`); a change without one is given up with its last try.
 */
export const sendChange: typeof fetch = async (address, init = {}) => {
  const { [FORM_HEADER]: form, ...headers } = Object(init.headers);
  const key = createChangeKey();
  if (!form) return sendWithKey(address, { ...init, headers }, key);

  const request = `${address} ${init.body}`;
  const answer = await askAboutLast(form, request, (lastKey) => {
    const inquiry = { ...headers, ...askAboutChange(lastKey) };
    return sendWithKey(address, { ...init, headers: inquiry }, lastKey);
  });
  if (answer) return answer;
  unknownChanges.set(form, { key, request });
  const response = await sendWithKey(address, { ...init, headers }, key);
  if (tellsOutcome(response)) unknownChanges.delete(form);
  return response;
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
