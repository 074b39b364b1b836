/** A server that is silent for longer counts as one that doesn't answer. */
const LONGEST_SILENCE = 15_000;

/**
 * `fetch`, but silence ends as a lost connection does. A `whole` answer has come to its last byte: a
 * line can also break in the middle of one.
 */
export const fetchInTime = async (
  address: RequestInfo | URL,
  init: RequestInit = {},
  { whole = false } = {},
): Promise<Response> => {
  const silence = new AbortController();
  const giveUp = () => silence.abort();
  const timer = setTimeout(giveUp, LONGEST_SILENCE);
  init.signal?.addEventListener("abort", giveUp);
  try {
    const response = await fetch(address, { ...init, signal: silence.signal });
    if (whole) await response.clone().arrayBuffer();
    return response;
  } catch (error) {
    if (!silence.signal.aborted || init.signal?.aborted) throw error;
    throw new TypeError("The server didn't answer in time", { cause: error });
  } finally {
    clearTimeout(timer);
    init.signal?.removeEventListener("abort", giveUp);
  }
};
