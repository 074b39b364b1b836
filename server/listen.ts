import { once } from "node:events";
import { createServer, type IncomingMessage, type ServerResponse } from "node:http";
import { compressNow, encodingFor } from "./compression.ts";
import { tellFailure } from "./failures.ts";

export type Handler = (request: Request) => Promise<Response>;

const headersOf = ({ headersDistinct }: IncomingMessage) =>
  Object.entries(headersDistinct).flatMap(([name, values]) =>
    (values ?? []).map((value): [string, string] => [name, value]),
  );

/** Browsers ask for a path, and `Request` refuses these methods. */
const isUnusual = ({ method = "", url }: IncomingMessage) =>
  !url?.startsWith("/") || /^(CONNECT|TRACE|TRACK)$/.test(method);

/**
 * Any site can give its own name this machine's address. The browser then takes the farm's page for
 * that site's, and lets its scripts read along.
 */
const isThisMachine = ({ headers }: IncomingMessage) =>
  /^(localhost|127\.0\.0\.1|\[::1\])(:\d+)?$/i.test(headers.host ?? "");

const toStream = (incoming: IncomingMessage) => {
  const chunks = incoming[Symbol.asyncIterator]();
  return new ReadableStream<Uint8Array>({
    pull: async (controller) => {
      const { done, value } = await chunks.next();
      if (done) controller.close();
      else controller.enqueue(value);
    },
  });
};

/** The address comes from the server, not from the visitor: mailed links are built from it. */
const toRequest = (incoming: IncomingMessage, origin: string) => {
  const { method = "GET", url = "/" } = incoming;
  const hasBody = method !== "GET" && method !== "HEAD";
  return new Request(origin + url, {
    method,
    headers: headersOf(incoming),
    ...(hasBody && { body: toStream(incoming), duplex: "half" }),
  });
};

/** Smaller answers travel in one packet anyway. */
const onePacket = 1400;

/** A year's records shrink to a thirtieth, which counts on a slow line. */
const readBody = async (response: Response, accepted: string | null) => {
  const { headers } = response;
  const body = Buffer.from(await response.arrayBuffer());
  if (body.length <= onePacket || headers.has("Content-Encoding")) return body;
  const encoding = encodingFor(accepted, headers.get("Content-Type"));
  if (!encoding) return body;
  headers.set("Content-Encoding", encoding);
  headers.append("Vary", "Accept-Encoding");
  return compressNow(body, encoding);
};

const send = async (response: Response, outgoing: ServerResponse, accepted: string | null) => {
  if (response.type === "error") return outgoing.destroy();
  const body = await readBody(response, accepted);
  outgoing.statusCode = response.status;
  for (const [name, value] of response.headers) outgoing.appendHeader(name, value);
  return outgoing.end(body);
};

/** Answers Node's requests with a handler of standard ones. */
export const answerWith =
  (handle: Handler, origin: () => string) =>
  async (incoming: IncomingMessage, outgoing: ServerResponse) => {
    if (isUnusual(incoming)) {
      outgoing.statusCode = 400;
      return outgoing.end();
    }
    if (!isThisMachine(incoming)) {
      outgoing.statusCode = 403;
      return outgoing.end(`This farm is at ${origin()}`);
    }
    try {
      const request = toRequest(incoming, origin());
      await send(await handle(request), outgoing, request.headers.get("Accept-Encoding"));
    } catch (error) {
      tellFailure(error);
      if (!outgoing.headersSent) outgoing.statusCode = 500;
      outgoing.end();
    }
  };

/** Listens for this machine only; port 0 takes a free one. */
export const listen = async (handle: Handler, port: number) => {
  let origin = "";
  const server = createServer(answerWith(handle, () => origin));
  // Longer than browsers keep an idle connection: one cut under a new request loses or repeats it.
  server.keepAliveTimeout = 310_000;
  server.listen(port, "127.0.0.1");
  await once(server, "listening");
  const address = server.address();
  if (typeof address === "object" && address) origin = `http://localhost:${address.port}`;
  return {
    origin,
    close: () => {
      server.closeAllConnections();
      server.close();
    },
  };
};
