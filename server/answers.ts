import { Refusal } from "./refusal.ts";
import type { Store } from "./store.ts";

/** An answer whose text is still at hand, so that it can be stored with the change that it tells of. */
export class TextAnswer extends Response {
  constructor(
    readonly written: string,
    init?: ResponseInit,
  ) {
    super(written, init);
  }
}

/** `Response.json` takes several times as long for the answer of a large farm, and forgets its text. */
export const answerJson = (value: unknown, init: ResponseInit = {}): TextAnswer => {
  const headers = new Headers(init.headers);
  if (!headers.has("Content-Type")) headers.set("Content-Type", "application/json");
  return new TextAnswer(JSON.stringify(value), { ...init, headers });
};

/** The key that the page has given its change, and who sends it, if that person is signed in. */
interface ChangeName {
  key: string;
  person?: number;
}

interface StoredAnswer {
  status: number;
  type: string;
  body: string;
}

/** A page gives up long before. */
const longestMemory = 7 * 24 * 60 * 60 * 1000;

/** Counts characters. The page's own keys have 36. */
const longestKey = 100;

/** Enough for all that one page can have sent within a lost connection. */
const mostGivenUp = 50;

/** What isn't stored: a page asks for it again within seconds, or not at all. */
const mostUnstored = 1000;

const givenUp: StoredAnswer = {
  status: 409,
  type: "application/json",
  body: JSON.stringify({ error: "given up" }),
};

const toResponse = ({ status, type, body }: StoredAnswer) =>
  new Response(body, { status, headers: { "Content-Type": type } });

const typeOf = ({ headers }: Response) => headers.get("Content-Type") ?? "";

/** What signs somebody in is a secret, and a visitor could send changes until the disk is full. */
const staysInMemory = ({ person }: ChangeName, { headers }: Response) =>
  !person || headers.has("Set-Cookie");

/**
 * Remembers the answers to changes by the keys that the pages give them. A page sends a change again
 * when its answer was lost on the way; it is then answered as before, and nothing is stored twice. An
 * answer is stored together with its change, so that no restart comes between them.
 */
export const createAnswers = (store: Store) => {
  /** Changes that are under way, and answers that may not be stored. */
  const current = new Map<string, Promise<Response>>();

  const hold = (key: string, answer: Promise<Response>) => {
    current.set(key, answer);
    const [oldest = key] = current.keys();
    if (current.size > mostUnstored) current.delete(oldest);
  };

  const write = ({ key, person }: ChangeName, { status, type, body }: StoredAnswer) => {
    const now = Date.now();
    store.run("delete from answers where time < ?", now - longestMemory);
    store.run(
      `insert into answers (key, person, time, status, type, body) values (?, ?, ?, ?, ?, ?)
        on conflict (key) do nothing`,
      ...[key, person ?? null, now, status, type, body],
    );
  };

  const remember = (name: ChangeName, response: Response, body: string) => {
    if (!response.ok || staysInMemory(name, response)) return;
    write(name, { status: response.status, type: typeOf(response), body });
  };

  const makeChange = async (name: ChangeName, respond: () => Response | Promise<Response>) => {
    const answer = store.transaction(() => {
      const response = respond();
      if (response instanceof TextAnswer) remember(name, response, response.written);
      return response;
    });
    const response = await answer;
    // A file or a password takes longer than a transaction may last.
    const isRemembered = answer instanceof TextAnswer || !typeOf(response).includes("json");
    if (!isRemembered) remember(name, response, await response.clone().text());
    return response;
  };

  return {
    /**
     * Makes a change once, and answers each repetition as the first time. A page that only wants to
     * know what became of it hears 409 when it was not made, and will not have it made any more.
     */
    answerOnce: async (
      name: ChangeName,
      respond: () => Response | Promise<Response>,
      isInquiry = false,
    ): Promise<Response> => {
      const { key, person } = name;
      if (key.length > longestKey) throw new Refusal(400, "the key is too long");
      const known = current.get(key);
      if (known) return (await known).clone();
      const stored = store.first<StoredAnswer>(
        "select status, type, body from answers where key = ?",
        key,
      );
      if (stored) return toResponse(stored);
      if (isInquiry) {
        if (person) write(name, givenUp);
        else hold(key, Promise.resolve(toResponse(givenUp)));
        return toResponse(givenUp);
      }

      const answer = makeChange(name, respond);
      hold(key, answer);
      try {
        const response = await answer;
        if (!response.ok || !staysInMemory(name, response)) current.delete(key);
        return response.clone();
      } catch (error) {
        // Nothing was stored, so the page may try again.
        current.delete(key);
        throw error;
      }
    },

    /**
     * Changes that their page has given up are not made any more, should they still arrive. Those that
     * are being made can be waited for, so that the page can read what became of them.
     */
    giveUp: (keys: readonly string[], person: number): Promise<unknown> => {
      const known = keys.filter(({ length }) => length <= longestKey).slice(0, mostGivenUp);
      store.transaction(() => {
        for (const key of known) if (!current.has(key)) write({ key, person }, givenUp);
      });
      return Promise.allSettled(known.map((key) => current.get(key)));
    },
  };
};
