import { pauseWhileOffline } from "../pauseWhileOffline";

/** How long a server may be silent before it is asked anew. */
const LONGEST_SILENCE = 20_000;
const LONGEST_WAIT = 10_000;

/** The script is no longer there: a newer version of the program has taken its place. */
export class MissingScriptError extends Error {}

const request = async (file: string, priority: RequestPriority) => {
  const silence = new AbortController();
  const timer = setTimeout(() => silence.abort(), LONGEST_SILENCE);
  const response = await fetch(`/${file}`, { priority, signal: silence.signal }).finally(() =>
    clearTimeout(timer),
  );
  if (response.status === 404) throw new MissingScriptError(`${file} is gone`);
  if (!response.ok) throw new Error(`${file} was answered with ${response.status}`);
  if (response.headers.get("Content-Type")?.includes("html")) {
    throw new Error(`A page came in place of ${file}`);
  }
  // Only what has come whole stays in the cache.
  await response.arrayBuffer();
};

const requests = new Map<string, Promise<void>>();

/** Scripts are asked for once; those that failed may be asked for again. */
const requestOnce = (file: string, priority: RequestPriority) => {
  const running = requests.get(file) ?? request(file, priority);
  requests.set(file, running);
  running.catch(() => requests.delete(file));
  return running;
};

/** Puts a script into the browser's cache, however often the connection is lost meanwhile. */
export const fetchScript = async (
  file: string,
  priority: RequestPriority = "high",
): Promise<void> => {
  for (let wait = 1000; ; wait = Math.min(wait * 2, LONGEST_WAIT)) {
    try {
      return await requestOnce(file, priority);
    } catch (error) {
      if (error instanceof MissingScriptError) throw error;
      await pauseWhileOffline(wait);
    }
  }
};
