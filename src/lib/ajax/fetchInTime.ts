import { demandFarmAnswer } from "./demandFarmAnswer";
import { nameSender } from "./sender";

/** A server that is silent for longer counts as one that doesn't answer. */
const LONGEST_SILENCE = 15_000;

let latestMoment = 0;

/** The latest moment of which the server has told, by its own clock. All that is asked from now on is newer. */
export const getLatestMoment = (): number => latestMoment;

const noteMoment = ({ headers }: Response) => {
  latestMoment = Math.max(latestMoment, Number(headers?.get("X-Moment")));
};

/** Waits for something from the server. Silence ends as a lost connection does. */
export const hearInTime = async <Answer>(answer: Promise<Answer>): Promise<Answer> => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const silence = new Promise<never>((_, reject) => {
    const fail = () => reject(new TypeError("The server didn't answer in time"));
    timer = setTimeout(fail, LONGEST_SILENCE);
  });
  try {
    return await Promise.race([answer, silence]);
  } finally {
    clearTimeout(timer);
  }
};

/** The farm's own server learns for whom it is asked, and other servers don't. */
const nameAsker = (address: RequestInfo | URL, headers?: HeadersInit) =>
  String(address).startsWith("/") ? { ...Object(headers), ...nameSender() } : headers;

/** Of what the page asks for, only files of its own and other servers' answers stand elsewhere. */
const isForFarm = (address: RequestInfo | URL) => String(address).startsWith("/v2.0/");

/**
 * `fetch`, but silence ends as a lost connection does, and so does an answer in the farm's place. A `whole`
 * answer has come to its last byte: a line can also break in the middle of one.
 */
export const fetchInTime = async (
  address: RequestInfo | URL,
  init: RequestInit = {},
  { whole = false } = {},
): Promise<Response> => {
  // A signal tells of its end only once.
  init.signal?.throwIfAborted();
  const sending = new AbortController();
  const stop = () => sending.abort(init.signal?.reason);
  init.signal?.addEventListener("abort", stop);
  const receive = async () => {
    const headers = nameAsker(address, init.headers);
    const response = await fetch(address, { ...init, headers, signal: sending.signal });
    noteMoment(response);
    if (whole) await response.clone().arrayBuffer();
    return isForFarm(address) ? demandFarmAnswer(response) : response;
  };
  try {
    return await hearInTime(receive());
  } catch (error) {
    stop();
    throw error;
  }
};
