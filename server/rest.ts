import type { OpenRestResolver, RestCall, RestResolver } from "./domain.ts";
import { type KnownValues, readValues } from "./readValues.ts";
import { Refusal } from "./refusal.ts";
import { type Action, demandRight, type Guards } from "./session/rights.ts";
import type { Visit } from "./visit.ts";

const decode = (text: string) => {
  try {
    return decodeURIComponent(text);
  } catch {
    throw new Refusal(400, "malformed address");
  }
};

/** The ":name" pieces of a path that fits the pattern. */
const match = (pattern: string, path: string) => {
  const wanted = pattern.split("/");
  const given = path.split("/");
  if (wanted.length !== given.length) return undefined;
  const params: Record<string, string> = {};
  for (const [index, piece] of wanted.entries()) {
    const value = decode(given[index] ?? "");
    if (piece.startsWith(":") && value) params[piece.slice(1)] = value;
    else if (piece !== value) return undefined;
  }
  return params;
};

/** The resolver for a method and a path below "/v2.0", and what the path's pieces say. */
export const findRoute = <Resolve extends RestResolver | OpenRestResolver>(
  routes: Record<string, Resolve>,
  method: string,
  path: string,
) => {
  for (const [route, resolve] of Object.entries(routes)) {
    const [routeMethod, pattern = ""] = route.split(" ");
    const params = routeMethod === method ? match(pattern, path) : undefined;
    if (params) return { resolve, params };
  }
  return undefined;
};

export const idOf = ({ params }: RestCall) => {
  const id = Number(params.id);
  if (!Number.isSafeInteger(id)) throw new Refusal(404, "not found");
  return id;
};

/** All farms wait until they are stored. */
const mostAtOnce = 1000;

interface Resource {
  type: string;
  rights: Guards;
  values: KnownValues;
}

/** The five requests of a list of records: read all, read one, add one or several, change, delete. */
export const collection = (
  path: string,
  { type, rights, values }: Resource,
): Record<string, RestResolver> => {
  const guard = ({ person }: Visit, action: Action) => demandRight(person, rights[action], action);
  return {
    [`GET ${path}`]: (visit) => {
      guard(visit, "read");
      return visit.records.list(type);
    },
    [`GET ${path}/:id`]: (visit, call) => {
      guard(visit, "read");
      return visit.records.demand(type, idOf(call));
    },
    [`POST ${path}`]: (visit, { body }) => {
      guard(visit, "write");
      if (!Array.isArray(body)) return visit.create(type, readValues(body, values));
      if (body.length > mostAtOnce) throw new Refusal(413, "too many records");
      return visit.transaction(() =>
        body.map((one) => visit.create(type, readValues(one, values))),
      );
    },
    [`PUT ${path}/:id`]: (visit, call) => {
      guard(visit, "write");
      return visit.change(type, idOf(call), readValues(call.body, values));
    },
    [`DELETE ${path}/:id`]: (visit, call) => {
      guard(visit, "delete");
      return { ...visit.remove(type, idOf(call)), ok: true };
    },
  };
};
