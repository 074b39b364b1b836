import type { Call } from "../server/farm.ts";

type Fault = (call: Call) => Promise<Response | "refuse" | undefined>;

/**
 * Trouble on request, by operation: a GraphQL operation's name, or method and path as in
 * "GET /v2.0/users/me". Each function returns one that ends the trouble.
 */
export const createFaults = () => {
  const requests: Call[] = [];
  const faults = new Map<string, Fault>();
  const unheard = new WeakSet<Request>();

  const begin = (operation: string, fault: Fault) => {
    faults.set(operation, fault);
    return () => {
      if (faults.get(operation) === fault) faults.delete(operation);
    };
  };

  return {
    /** What was asked so far. */
    requests,
    intercept: async (call: Call) => {
      requests.push(call);
      return faults.get(call.operation)?.(call);
    },
    fail: (operation: string, status = 500, body: unknown = { error: "internal server error" }) =>
      begin(operation, async () => Response.json(body, { status })),
    /** The server says `ok: false` and stores nothing. */
    refuse: (operation: string) => begin(operation, async () => "refuse"),
    /** No answer at all, as without a network. */
    disconnect: (operation: string) => begin(operation, async () => Response.error()),
    /** The server does as asked, and its answer is lost on the way. */
    loseAnswer: (operation: string) =>
      begin(operation, async ({ request }) => {
        unheard.add(request);
        return undefined;
      }),
    isUnheard: (request: Request) => unheard.has(request),
    /** The answers wait until the returned function is called. With a status they fail then. */
    hold: (operation: string, status?: number) => {
      let release = () => {};
      const gate = new Promise<void>((resolve) => {
        release = resolve;
      });
      const end = begin(operation, async () => {
        await gate;
        return status ? Response.json({ error: "unavailable" }, { status }) : undefined;
      });
      return () => {
        end();
        release();
      };
    },
  };
};
