import { answerJson, createAnswers } from "./answers.ts";
import { readBody } from "./body.ts";
import {
  type Endpoint,
  endpoints,
  type OpenRestResolver,
  type RestCall,
  type RestResolver,
} from "./domain.ts";
import { uploadPath } from "./domains/files.ts";
import { openRoutes, recordRules, routes } from "./domains/index.ts";
import { tellFailure } from "./failures.ts";
import { answerGraphQL, type GraphQLRequest } from "./graphql/endpoint.ts";
import { openImports } from "./imports.ts";
import { type Mail, printMail } from "./mail.ts";
import { toWire } from "./names.ts";
import { Refusal, unauthorized } from "./refusal.ts";
import { isPageVisit, showRefusal } from "./refusalPage.ts";
import { findRoute } from "./rest.ts";
import { plantSample } from "./sample/index.ts";
import type { SampleSize } from "./sample/sample.ts";
import { canSignIn, findPerson } from "./session/accounts.ts";
import { demandOwnPage, readCookie } from "./session/cookie.ts";
import { personOfSession } from "./session/tokens.ts";
import { Store } from "./store.ts";
import { type Services, Visit } from "./visit.ts";

/** One request as tests and logs speak of it. */
export interface Call {
  /** The name of the GraphQL operation, or method and path, as in "GET /v2.0/users/me". */
  operation: string;
  request: Request;
  body: unknown;
}

export interface FarmOptions {
  /** Where the records are kept; without it they live in memory. */
  folder?: string;
  /** Records that are there already, in place of a folder. */
  store?: Store;
  size?: SampleSize;
  sendMail?: (mail: Mail) => void;
  /** Sees every request first. It may answer in the farm's place, or have a mutation refused with `ok: false`. */
  intercept?: (call: Call) => Promise<Response | "refuse" | undefined>;
}

const prefix = "/v2.0";
/** Tells a page that it may send a change again whose answer was lost. */
const changesPath = `${prefix}/changes`;

const isGraphQLRequest = (body: unknown): body is GraphQLRequest => {
  const { query, variables } = Object(body);
  return typeof query === "string" && typeof (variables ?? {}) === "object";
};

/** Who sends a change. Questions change nothing, not even what the server remembers. */
const findSender = (store: Store, request: Request) => {
  if (isRead(request)) return undefined;
  const token = readCookie(request);
  return token ? personOfSession(store, token) : undefined;
};

const findVisitor = (services: Services, request: Request) => {
  const token = readCookie(request);
  const id = token && personOfSession(services.store, token);
  const found = id ? findPerson(services.store, id) : undefined;
  if (!found || !canSignIn(found.person)) throw unauthorized();
  // Another tab has signed somebody else in, and this page still shows the first person's records.
  const sender = request.headers.get("X-User-Id");
  if (sender && Number(sender) !== found.person.id) throw new Refusal(403, "somebody else");
  return new Visit(services, found.person, found.farm);
};

/** A page that lays a change over a record as it has read it must not undo what came in between. */
const demandUnchanged = ({ records }: Visit, request: Request) => {
  const [id, moment] = request.headers.get("X-Unchanged-Since")?.split(" ").map(Number) ?? [];
  if (id && moment && records.hasChanged(id, moment)) throw new Refusal(412, "changed meanwhile");
};

const toResponse = (answer: unknown) =>
  answer instanceof Response ? answer : answerJson(toWire(answer ?? { ok: true }));

/** Most answers are there at once, and are then stored with the change that they tell of. */
const respondWith = (answer: unknown): Response | Promise<Response> =>
  answer instanceof Promise ? answer.then(toResponse) : toResponse(answer);

const answerRefusal = (error: unknown) => {
  if (error instanceof Refusal) {
    return Response.json({ error: error.message, ...error.details }, { status: error.status });
  }
  tellFailure(error);
  return Response.json({ error: "internal server error" }, { status: 500 });
};

const isRead = ({ method }: Request) => method === "GET" || method === "HEAD";

const pathOf = (request: Request) => new URL(request.url).pathname;

const endpointAt = (path: string) =>
  (Object.keys(endpoints) as Endpoint[]).find((name) => endpoints[name] === path);

const nameOf = (request: Request, body: unknown) =>
  endpointAt(pathOf(request)) && isGraphQLRequest(body) && body.operationName
    ? body.operationName
    : `${request.method} ${pathOf(request)}`;

/** The farm server: answers every request below "/v2.0". */
export const openFarmServer = async (options: FarmOptions = {}) => {
  const store = options.store ?? new Store(options.folder);
  const services = { store, sendMail: options.sendMail ?? printMail, recordRules };
  await plantSample(store, options.size ?? "small");

  const answerRest = (request: Request, body: unknown) => {
    const path = pathOf(request).slice(prefix.length);
    const call = (params: RestCall["params"]): RestCall => ({
      request,
      params,
      body,
      query: new URL(request.url).searchParams,
    });
    const open = findRoute<OpenRestResolver>(openRoutes, request.method, path);
    if (open) return respondWith(open.resolve(services, call(open.params)));
    const visit = findVisitor(services, request);
    demandUnchanged(visit, request);
    const route = findRoute<RestResolver>(routes, request.method, path);
    if (!route) throw new Refusal(404, "not found");
    return respondWith(route.resolve(visit, call(route.params)));
  };

  const carryOut = (request: Request, body: unknown, isRefused: boolean) => {
    const endpoint = endpointAt(pathOf(request));
    if (!endpoint) return isRefused ? toResponse({ ok: false }) : answerRest(request, body);
    const visit = findVisitor(services, request);
    visit.isRefused = isRefused;
    demandUnchanged(visit, request);
    if (!isGraphQLRequest(body)) throw new Refusal(400, "a query is expected");
    return answerGraphQL(endpoint, body, visit);
  };

  const { answerOnce, giveUp } = createAnswers(store);
  const imports = openImports(services);

  const answer = async (request: Request) => {
    if (!isRead(request)) demandOwnPage(request);
    const person = findSender(store, request);
    const givenUp = request.headers.get("X-Given-Up");
    const settled = givenUp && person ? giveUp(givenUp.split(" "), person) : undefined;
    if (pathOf(request) === changesPath) {
      await settled;
      return Response.json({ remembered: true });
    }
    const isFile = pathOf(request) === prefix + uploadPath;
    const body = isFile ? undefined : await readBody(request, !person);
    const operation = nameOf(request, body);
    const intercepted = await options.intercept?.({ operation, request, body });
    if (intercepted instanceof Response) return intercepted;
    const respond = () => carryOut(request, body, intercepted === "refuse");
    const key = request.headers.get("X-Change-Key");
    if (!key) return respond();
    // The key is a secret of the page. The cookie may be new since the first try, if that signed in.
    return answerOnce({ key, person }, respond, request.headers.has("X-Only-If-Made"));
  };

  return {
    store,
    handle: async (request: Request) => {
      const answered = await answer(request).catch(answerRefusal);
      const response =
        answered.status >= 400 && isPageVisit(request) ? showRefusal(answered.status) : answered;
      if (!isRead(request)) setImmediate(imports.work);
      if (response.type === "error") return response;
      if (!response.headers.has("Cache-Control")) response.headers.set("Cache-Control", "no-store");
      response.headers.set("X-Moment", String(Date.now()));
      return response;
    },
    close: () => {
      imports.close();
      store.close();
    },
  };
};
