import { once } from "node:events";
import { createServer, type IncomingMessage, type ServerResponse } from "node:http";
import { Readable } from "node:stream";
import { pipeline } from "node:stream/promises";

export type Handler = (request: Request) => Promise<Response>;

const headersOf = ({ headersDistinct }: IncomingMessage) =>
  Object.entries(headersDistinct).flatMap(([name, values]) =>
    (values ?? []).map((value): [string, string] => [name, value]),
  );

/** The address comes from the server, not from the visitor: mailed links are built from it. */
const toRequest = (incoming: IncomingMessage, origin: string) => {
  const { method = "GET", url = "/" } = incoming;
  const hasBody = method !== "GET" && method !== "HEAD";
  return new Request(origin + (url.startsWith("/") ? url : "/"), {
    method,
    headers: headersOf(incoming),
    ...(hasBody && { body: Readable.toWeb(incoming) as ReadableStream, duplex: "half" }),
  });
};

const send = async (response: Response, outgoing: ServerResponse) => {
  if (response.type === "error") return outgoing.destroy();
  outgoing.statusCode = response.status;
  for (const [name, value] of response.headers) outgoing.appendHeader(name, value);
  if (!response.body) return outgoing.end();
  return pipeline(Readable.fromWeb(response.body as never), outgoing);
};

/** Answers Node's requests with a handler of standard ones. */
export const answerWith =
  (handle: Handler, origin: () => string) =>
  async (incoming: IncomingMessage, outgoing: ServerResponse) => {
    try {
      await send(await handle(toRequest(incoming, origin())), outgoing);
    } catch (error) {
      // Nobody reads the answer when the visitor has left before its end.
      if (outgoing.destroyed) return;
      console.error(error);
      if (!outgoing.headersSent) outgoing.statusCode = 500;
      outgoing.end();
    }
  };

/** Listens for this machine only; port 0 takes a free one. */
export const listen = async (handle: Handler, port: number) => {
  let origin = "";
  const server = createServer(answerWith(handle, () => origin));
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
