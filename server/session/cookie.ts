import { Refusal } from "../refusal.ts";

const name = "session";
const year = 31_536_000;

const attributes = "Path=/; HttpOnly; SameSite=Lax";

export const readCookie = (request: Request) => {
  const cookies = request.headers.get("Cookie")?.split(/;\s*/) ?? [];
  return cookies.find((cookie) => cookie.startsWith(`${name}=`))?.slice(name.length + 1);
};

export const sessionCookie = (token: string) => ({
  "Set-Cookie": `${name}=${token}; ${attributes}; Max-Age=${year}`,
});

export const noCookie = { "Set-Cookie": `${name}=; ${attributes}; Max-Age=0` };

/** The only thing that older browsers tell of the page that sends a change: its address, or "null". */
const isOfOtherAddress = ({ headers, url }: Request) => {
  const sender = headers.get("Origin")?.replace(/^https?:\/\//, "");
  const own = headers.get("Host") ?? new URL(url).host;
  return sender !== undefined && sender !== own.toLowerCase();
};

/**
 * To a browser all ports of this machine are one site: it sends the session's cookie along with what
 * any other page here asks for.
 */
export const demandOwnPage = (request: Request) => {
  const relation = request.headers.get("Sec-Fetch-Site");
  const isForeign = relation ? /^(same|cross)-site$/.test(relation) : isOfOtherAddress(request);
  if (isForeign) throw new Refusal(403, "forbidden");
};

/** A picture may have any address, also on the page itself. Only scripts ask for what changes something. */
export const demandScript = ({ headers }: Request) => {
  if ((headers.get("Sec-Fetch-Dest") ?? "empty") !== "empty") throw new Refusal(403, "forbidden");
};
