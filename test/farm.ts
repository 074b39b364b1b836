import { onTestFinished } from "vitest";
import { forgetSender } from "@/lib/ajax/sender";
import { recordRules } from "../server/domains/index.ts";
import { openFarmServer } from "../server/farm.ts";
import type { Mail } from "../server/mail.ts";
import { Records } from "../server/records.ts";
import { sampleEmail } from "../server/sample/people.ts";
import type { SampleSize } from "../server/sample/sample.ts";
import { accountByEmail, farmOf, findPerson } from "../server/session/accounts.ts";
import type { Role } from "../server/session/person.ts";
import { openSession } from "../server/session/tokens.ts";
import { Visit } from "../server/visit.ts";
import { createFaults } from "./faults.ts";
import { openSampleStore } from "./sampleStore.ts";

/** The page's cookies, which its scripts can't read. */
const createCookies = () => {
  const cookies = new Map<string, string>();
  return {
    set: (name: string, value: string) => cookies.set(name, value),
    header: () => [...cookies].map(([name, value]) => `${name}=${value}`).join("; "),
    keep: (response: Response) => {
      for (const cookie of response.headers.getSetCookie()) {
        const [, name = "", value = ""] = /^([^=]+)=([^;]*)/.exec(cookie) ?? [];
        if (value) cookies.set(name, value);
        else cookies.delete(name);
      }
    },
  };
};

/** Sends files through `fetch`, as the farm in memory has no other way in. */
class FileRequest
  implements Pick<XMLHttpRequest, "abort" | "getResponseHeader" | "responseText" | "status">
{
  readonly upload: Pick<XMLHttpRequestUpload, "onprogress"> = { onprogress: null };
  onabort = () => {};
  onerror = () => {};
  onload = () => {};
  responseText = "";
  status = 0;
  private type: string | null = null;
  private readonly end = new AbortController();
  private readonly headers = new Headers();
  private address = "";

  open(_method: string, address: string) {
    this.address = address;
  }

  setRequestHeader(name: string, value: string) {
    this.headers.set(name, value);
  }

  getResponseHeader() {
    return this.type;
  }

  abort() {
    this.end.abort();
    this.onabort();
  }

  send(body: File) {
    const { headers } = this;
    fetch(this.address, { body, headers, method: "POST", signal: this.end.signal }).then(
      async (response) => {
        this.responseText = await response.text();
        this.status = response.status;
        this.type = response.headers.get("Content-Type");
        this.onload();
      },
      () => this.end.signal.aborted || this.onerror(),
    );
  }
}

/** The answer as `fetch` gives it: rejected when the page gave up or the network failed. */
const deliver = ({ signal }: Request, answer: Promise<Response>) =>
  new Promise<Response>((resolve, reject) => {
    signal.throwIfAborted();
    signal.addEventListener("abort", () => reject(signal.reason));
    answer.then((response) => {
      if (response.type === "error") reject(new TypeError("Failed to fetch"));
      else resolve(response);
    }, reject);
  });

/**
 * Answers `fetch` below "/v2.0" from a fresh sample farm in memory until the test ends. All other
 * requests go where they went before.
 */
export const openFarm = async (size: SampleSize = "small") => {
  const { intercept, isUnheard, ...faults } = createFaults();
  const mails: Mail[] = [];
  const sendMail = (mail: Mail) => {
    mails.push(mail);
  };
  const store = await openSampleStore(size);
  const server = await openFarmServer({ store, intercept, sendMail });
  const cookies = createCookies();
  const origin = globalThis.location?.origin ?? "http://localhost:3000";

  const personIn = (role: Role) => {
    const account = accountByEmail(store, sampleEmail(role));
    if (!account) throw new Error(`The account of the ${role} has gone`);
    return account.person;
  };
  const sampleFarm = farmOf(store, personIn("admin")) ?? 0;

  const outside = globalThis.fetch;
  const fetchFromFarm: typeof fetch = async (input, init) => {
    const address = new URL(input instanceof Request ? input.url : input, origin);
    if (!address.pathname.startsWith("/v2.0/")) return outside(input, init);
    const request = new Request(input instanceof Request ? input : address, init);
    request.headers.set("Cookie", cookies.header());
    const answer = server
      .handle(request)
      .then((response) => (isUnheard(request) ? Response.error() : response));
    const response = await deliver(request, answer);
    cookies.keep(response);
    return response;
  };
  globalThis.fetch = fetchFromFarm;
  Object.assign(globalThis, { XMLHttpRequest: FileRequest });

  onTestFinished(() => {
    if (globalThis.fetch === fetchFromFarm) globalThis.fetch = outside;
    server.close();
  });

  return {
    ...faults,
    /** The database below everything. */
    store,
    /** One request of the first person with this role, for calling the server's own functions. */
    visit: (role: Role = "admin") => {
      const found = findPerson(store, personIn(role));
      if (!found) throw new Error(`The ${role} has gone`);
      return new Visit({ store, sendMail, recordRules }, found.person, found.farm);
    },
    /** What the server mailed, with the links. */
    mails,
    /** From now on the page has the session of the first person with this role. */
    signIn: async (role: Role = "admin") => {
      cookies.set("session", openSession(store, personIn(role)));
      forgetSender();
    },
    /** Another tab signs somebody else in, while this page still shows the first person's records. */
    signInElsewhere: (role: Role) => {
      cookies.set("session", openSession(store, personIn(role)));
    },
    /** The server forgets all sessions, while the page believes in its own. */
    endSessions: () => {
      store.run("delete from sessions");
    },
    /** The sample farm's records, to arrange a case or to see what was stored. */
    records: () => new Records(store, sampleFarm),
  };
};

export type Farm = Awaited<ReturnType<typeof openFarm>>;
