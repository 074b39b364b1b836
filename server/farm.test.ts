/*
 * Tries the whole server through its requests: signing in, accounts and rights, choices, alerts,
 * files, limits on what may be asked, and changes that must be made only once. The tests open a
 * farm of their own, send requests through `fetch`, `sendJson` or `ask`, and compare the answers
 * with what then lies in the records, the store or the mails. Who a request speaks for depends on
 * the session at that point, so the order of signing in, registering and signing out matters
 * within a test.
 */
import { expect, test, vi } from "vitest";
import { openFarm } from "../test/farm.ts";
import { ask, sendJson } from "../test/requests.ts";
import { keepFile } from "./domains/files.ts";
import { openFarmServer } from "./farm.ts";
import { openSession, personOfSession } from "./session/tokens.ts";

/**
 * Serves as a probe for the session in many of these tests: 200 while somebody is signed in, 403
 * otherwise.
 */
const statusOfMe = async () => (await fetch("/v2.0/users/me")).status;
/**
 * Takes what follows the last "/" or "=", because a reset link ends in a path segment and an
 * invitation in a query value.
 */
const tokenOf = (link = "") => link.split(/[/=]/).at(-1);

const newUser = {
  email: "nora@example.com",
  first_name: "Nora",
  last_name: "Dahl",
  password: "long enough",
  passwordConfirm: "long enough",
  phone: "515-555-0199",
  postal_code: "50201",
};

test("signs in with the right password only, and out again", async () => {
  await openFarm();
  expect(await statusOfMe()).toBe(403);
  // A wrong password and an unknown address get the same answer, so signing in doesn't reveal who
  // has an account.
  for (const email of ["ruth@example.com", "nobody@example.com"]) {
    const refused = await sendJson("/users/login", { email, password: "wrong" });
    expect([refused.status, (await refused.json()).error]).toEqual([401, "unauthorized"]);
  }
  // Capitals and a blank at the end of the address must not keep anybody out.
  const answer = await sendJson("/users/login", {
    email: "Ruth@Example.com ",
    password: "harvest42",
  });
  expect(answer.headers.get("Set-Cookie")).toMatch(/HttpOnly; SameSite=Lax/);
  const me = await (await fetch("/v2.0/users/me")).json();
  expect(me).toMatchObject({ first_name: "Ruth", name: "Ruth Halvorsen", role: "admin" });
  expect(JSON.stringify(me)).not.toContain("password");
  await fetch("/v2.0/users/logout");
  expect(await statusOfMe()).toBe(403);
});

test("lets people in while others try many wrong passwords", async () => {
  await openFarm();
  const done: string[] = [];
  const login = async (email: string, password: string) => {
    const { status } = await sendJson("/users/login", { email, password });
    done.push(`${email} ${status}`);
  };
  // The guesses are sent without waiting, so all 30 are under way before the right login starts.
  const guesses = Array.from({ length: 30 }, (_, index) => login("marcus@example.com", `${index}`));
  await Promise.all([...guesses, login("ruth@example.com", "harvest42")]);
  // `done` lists logins in the order they finish. Being among the first six of 31 means that the
  // login didn't queue behind the guesses at another account.
  expect(done.slice(0, 6)).toContain("ruth@example.com 200");
  // The account that was guessed at isn't locked either: its right password still works after 30
  // wrong ones.
  await login("marcus@example.com", "harvest42");
  expect(done.at(-1)).toBe("marcus@example.com 200");
});

test("ends sessions after a month without use", async () => {
  const farm = await openFarm();
  await farm.signIn();
  // Only the date is faked. Timers keep running, so requests that wait for them still finish.
  vi.useFakeTimers({ toFake: ["Date"] });
  try {
    vi.setSystemTime(Date.now() + 29 * 86_400_000);
    expect(await statusOfMe()).toBe(200);
    // Now 58 days have passed since signing in, but only 29 since the last use, so the session
    // must have been prolonged by it. The 31 days that follow without use end it.
    vi.setSystemTime(Date.now() + 29 * 86_400_000);
    expect(await statusOfMe()).toBe(200);
    vi.setSystemTime(Date.now() + 31 * 86_400_000);
    expect(await statusOfMe()).toBe(403);
  } finally {
    // Without this the false date would stay in force for the tests that come after.
    vi.useRealTimers();
  }
});

test("registers a new farm, which sees nothing of others", async () => {
  const farm = await openFarm();
  const taken = await sendJson("/users/register", { ...newUser, email: "ruth@example.com" });
  expect(taken.status).toBe(400);
  expect((await sendJson("/users/register", { ...newUser, password: "short" })).status).toBe(400);
  expect((await sendJson("/users/register", newUser)).status).toBe(200);
  // Three registrations were sent and two refused, so only the one that succeeded may have caused
  // a mail.
  expect(farm.mails.map(({ to }) => to)).toEqual(["nora@example.com"]);

  // Registering also signs in, so from here on the requests come from the new farm.
  const people = await (await fetch("/v2.0/api/people")).json();
  expect(people).toMatchObject([{ first_name: "Nora", role: "admin" }]);
  const [ruth] = farm.records().list("Person");
  // The answer is 404 and not 403, so it doesn't betray that another farm has a person with this
  // id.
  expect((await fetch(`/v2.0/api/people/${ruth?.id}`)).status).toBe(404);
  expect((await sendJson(`/api/people/${ruth?.id}`, { first_name: "X" }, "PUT")).status).toBe(404);
  expect((await fetch(`/v2.0/users/${ruth?.id}/delete`, { method: "DELETE" })).status).toBe(404);
  const { data } = await ask("{ currentEnterprise { latlng postalCode name } }");
  // Only the postal code was sent when registering; the coordinates must have been found from it.
  expect(data.currentEnterprise).toEqual({
    latlng: "42.0226,-93.4523",
    postalCode: "50201",
    name: null,
  });
});

test("lets a reset link choose a password once, and signs everybody else out", async () => {
  const farm = await openFarm();
  expect((await sendJson("/users/password/reset", { email: "nobody@example.com" })).status).toBe(
    404,
  );
  await farm.signIn("manager");
  await sendJson("/users/password/reset", { email: "marcus@example.com" });
  // Asks a second time on purpose, to have one link that gets used and an older one that doesn't.
  await sendJson("/users/password/reset", { email: "marcus@example.com" });
  const [first, second] = farm.mails.map(({ link }) => tokenOf(link));
  expect(farm.mails[0]?.link).toMatch(/\/#password\/reset\/[\w-]{40,}$/);

  const choose = (token?: string) =>
    sendJson(`/users/password/reset/${token}`, { new_password: "a new one 1" });
  expect((await choose(second)).status).toBe(200);
  // Whoever has chosen the password through the link is signed in afterwards.
  expect(await statusOfMe()).toBe(200);
  // The used link, the older unused one and an invented one are refused alike. Choosing a password
  // therefore has to void the other links of that account too.
  for (const token of [first, second, "made-up"]) {
    const refused = await choose(token);
    expect(refused.status).toBe(401);
    expect(await refused.json()).toMatchObject({
      error: "unauthorized",
      message: expect.stringContaining("expired"),
    });
  }
  const login = { email: "marcus@example.com", password: "harvest42" };
  expect((await sendJson("/users/login", login)).status).toBe(401);
});

test("stores no secret in the clear", async () => {
  const farm = await openFarm();
  await sendJson("/users/register", newUser);
  await sendJson("/users/password/reset", { email: newUser.email });
  const tables = ["accounts", "sessions", "links"];
  const stored = JSON.stringify(tables.map((name) => farm.store.all(`select * from ${name}`)));
  // Finding the address first proves that the tables were really read. On empty tables the two
  // checks below would pass without meaning anything.
  expect(stored).toContain(newUser.email);
  expect(stored).not.toContain(newUser.password);
  expect(stored).not.toContain(tokenOf(farm.mails.at(-1)?.link));
});

test("changes the password of who knows the old one", async () => {
  const farm = await openFarm();
  await farm.signIn();
  const change = async (current_password: string, new_password: string) =>
    (await sendJson("/users/password/update", { current_password, new_password })).json();
  // Both mistakes are told in one answer, so the form can mark both fields at once.
  expect((await change("wrong", "short")).fields).toEqual({
    currentPassword: "incorrect",
    newPassword: "min-length",
  });
  expect((await change("harvest42", "harvest42")).fields).toEqual({ newPassword: "unchanged" });
  // Opens a second session of the same person straight in the store, like another browser.
  // Changing the password must end this one and spare the session that made the change.
  const elsewhere = openSession(farm.store, farm.visit().person.id);
  expect(await change("harvest42", "harvest43")).toEqual({ ok: true });
  expect(await statusOfMe()).toBe(200);
  expect(personOfSession(farm.store, elsewhere)).toBeUndefined();
});

test("invites people by their rights, and lets them in with a password", async () => {
  const farm = await openFarm();
  const guest = { first_name: "Ida", last_name: "Moe", phone: "515-555-0188" };
  await farm.signIn("contributor");
  const invited = { ...guest, email: "ida@example.com", role: "contributor" };
  expect((await sendJson("/api/people", invited)).status).toBe(403);
  const others = await (await fetch("/v2.0/api/people")).text();
  expect(others).toContain("Halvorsen");
  // Contributors may see who their colleagues are, but not the notes about them or the
  // administrator's email address.
  expect(others).not.toMatch(/Drives the grain cart|ruth@/);

  await farm.signIn("manager");
  // Managers may invite people, but can't hand out the administrator's role, which is above their
  // own.
  expect((await sendJson("/api/people", { ...invited, role: "admin" })).status).toBe(403);
  expect((await sendJson("/api/people", { ...invited, email: "ruth@example.com" })).status).toBe(
    400,
  );
  const created = await (await sendJson("/api/people", { ...invited, enterprise_id: 1 })).json();
  expect(created).toMatchObject({ email: "ida@example.com", enabled: true, is_financial: false });
  expect(farm.mails[0]?.link).toMatch(/\/#invite\?token=/);
  expect((await sendJson("/lookup/enterprise", { email: "ida@example.com" })).status).toBe(200);
  expect((await sendJson("/lookup/enterprise", { email: "free@example.com" })).status).toBe(404);

  const token = tokenOf(farm.mails[0]?.link);
  // An invitation's token goes through the same address as a reset link. Using it signs the guest
  // in, so the requests below are the guest's own.
  await sendJson(`/users/password/reset/${token}`, { new_password: "a password 1" });
  expect(await (await fetch("/v2.0/users/me")).json()).toMatchObject({ id: created.id });
  // Sends the whole record back with its role unchanged, as a form would. That the role is
  // mentioned must not count as an attempt to change it.
  const renamed = { ...created, last_name: "Berg", role: "contributor" };
  expect((await sendJson(`/api/people/${created.id}`, renamed, "PUT")).status).toBe(200);
  const promoted = { ...created, role: "manager" };
  expect((await sendJson(`/api/people/${created.id}`, promoted, "PUT")).status).toBe(403);
});

test("lets advisors correct their names, and give themselves no other role", async () => {
  const farm = await openFarm();
  await farm.signIn("marketing_advisor");
  const me = await (await fetch("/v2.0/users/me")).json();
  const change = async (values: object) =>
    (await sendJson(`/api/people/${me.id}`, values, "PUT")).status;
  expect(await change({ last_name: "Berg" })).toBe(200);
  expect(await change({ role: "admin" })).toBe(403);
  // The refused request must leave the role as it was, while the earlier change of name is stored.
  expect(farm.records().get("Person", me.id)).toMatchObject({ lastName: "Berg", role: me.role });
});

test("keeps the names of people who have gone, and nothing else", async () => {
  const farm = await openFarm();
  const { id } = farm.visit("service_provider").person;
  const { store } = farm;
  const notes = "Sprayed for years";
  // Puts the picture directly into the store, so that there is a file which has to disappear
  // together with its person.
  const icon = keepFile(store, farm.records().farm, {
    content: Buffer.from("a face"),
    name: "me.png",
    type: "image/png",
  }).handle;
  farm.records().update("Person", id, { icon, notes });
  await farm.signIn("service_provider");
  // Leaves a choice behind, so that the check for an empty list of configurations further down has
  // something to prove.
  await sendJson("/config", { field_view_type: "list" });
  expect((await fetch(`/v2.0/users/${id}/delete`, { method: "DELETE" })).status).toBe(200);
  expect(await statusOfMe()).toBe(403);

  await farm.signIn();
  const people = await (await fetch("/v2.0/api/people")).json();
  // The record itself stays, because past work refers to it, but only the name is left in it. The
  // report on last year below still needs that name.
  expect(people.find((person: { id: number }) => person.id === id)).toMatchObject({
    email: "",
    enabled: false,
    icon: null,
    name: "Priya Nair",
    notes: null,
    phone: "",
    role: "no_access",
  });
  expect((await fetch(`/v2.0/files/${icon}`)).status).toBe(404);
  expect(farm.records().list("PersonalConfig", { person: id })).toEqual([]);
  const year = new Date().getFullYear() - 1;
  const report = `id=inputs-applied&format=json&dates=${year}-01-01,${year}-12-31`;
  expect(await (await fetch(`/v2.0/planner/reports/download?${report}`)).text()).toContain(
    "Priya Nair",
  );
  // The removed account must not hold on to its email address, so the same address can register
  // again.
  const again = { ...newUser, email: "priya@example.com" };
  expect((await sendJson("/users/register", again)).status).toBe(200);
});

test("removes accounts, and the farm with its last one", async () => {
  const farm = await openFarm();
  await farm.signIn("contributor");
  const people = farm.records().list("Person");
  const remove = async (id?: number) =>
    (await fetch(`/v2.0/users/${id}/delete`, { method: "DELETE" })).status;
  expect(await remove(people[0]?.id)).toBe(403);
  await farm.signIn("manager");
  // The first person is an administrator, and managers can't remove those.
  expect(await remove(people[0]?.id)).toBe(403);

  await farm.signIn("admin");
  const [ruth, carl, ...others] = people;
  // Removing one of two administrators is fine. After this the first one is the last who can
  // manage the farm and may neither step down nor leave while others remain.
  expect(await remove(carl?.id)).toBe(200);
  // Nobody else could give the farm an administrator again.
  expect((await sendJson(`/api/people/${ruth?.id}`, { role: "manager" }, "PUT")).status).toBe(400);
  expect(await remove(ruth?.id)).toBe(400);
  for (const { id, role } of others) {
    // The roles skipped here keep their accounts, and yet the administrator can leave below: they
    // don't count as people who would still need one. Their accounts go with the farm, since none
    // is left at the end.
    if (!/advisor|brantwick/.test(String(role))) expect(await remove(id)).toBe(200);
  }
  // Shows that there are commodities in use before the last removal, so that finding none
  // afterwards means something.
  expect(farm.records().list("Commodity", { isUsed: true })).not.toHaveLength(0);
  expect(await remove(people[0]?.id)).toBe(200);
  expect(await statusOfMe()).toBe(403);
  expect(farm.records().list("Commodity", { isUsed: true })).toHaveLength(0);
  expect(farm.store.all("select * from accounts")).toEqual([]);
});

test("takes changes from its own page only", async () => {
  const farm = await openFarm();
  await farm.signIn();
  const send = async (sender: string, method = "POST") => {
    const headers = {
      "Sec-Fetch-Site": sender,
      "Content-Type": "application/x-www-form-urlencoded",
    };
    // `fetch` throws when a GET request has a body, so only the POST gets one.
    const body = method === "POST" ? "query=mutation{dismissAllUserNotifications{ok}}" : undefined;
    const path = method === "POST" ? "notifications/graphql" : "users/me";
    return (await fetch(`/v2.0/${path}`, { method, headers, body })).status;
  };
  expect(await send("same-site")).toBe(403);
  expect(await send("cross-site")).toBe(403);
  // Reading changes nothing, so a GET from a neighbouring site is let through where the POST was
  // refused.
  expect(await send("same-site", "GET")).toBe(200);
  expect(await send("same-origin")).toBe(200);
  // Older browsers tell nothing but this, and visitors have no cookie.
  for (const [Origin, status] of [
    ["http://localhost:8080", 403],
    ["https://evil.example", 403],
    ["null", 403],
    ["http://localhost:3000", 401],
  ] as const) {
    const headers = { Origin, Cookie: "" };
    const login = await fetch("/v2.0/users/login", { headers, method: "POST" });
    // A 401 means that the request got past the check of its origin and failed only for lack of a
    // password; 403 means that it was stopped before.
    expect([Origin, login.status]).toEqual([Origin, status]);
  }
});

test("keeps nothing of what visitors send, however they name it", async () => {
  const farm = await openFarm();
  const send = async (headers: Record<string, string>) => {
    const address = "/v2.0/users/password/reset";
    const body = new URLSearchParams({ email: "ruth@example.com" });
    return (await fetch(address, { body, headers, method: "POST" })).status;
  };
  // A key of 101 characters is too long and is refused before anything is sent.
  expect(await send({ "X-Change-Key": "x".repeat(101) })).toBe(400);
  for (const key of ["1", "2", "2"]) expect(await send({ "X-Change-Key": key })).toBe(200);
  // What was asked about before it came is not made when it arrives late.
  expect(await send({ "X-Change-Key": "3", "X-Only-If-Made": "1" })).toBe(409);
  // The question before has settled key 3, so the request itself comes too late and is refused as
  // well.
  expect(await send({ "X-Change-Key": "3" })).toBe(409);
  expect(farm.mails).toHaveLength(2);
  // The table would otherwise hold answers by their key. Visitors have no session, and nothing of
  // theirs may be put there.
  expect(farm.store.all("select * from answers")).toEqual([]);
});

test("signs nobody out for a picture that has that address", async () => {
  await (await openFarm()).signIn();
  // These are the headers a browser sends when it loads a picture for the page itself. Signing out
  // works by a plain GET, so a picture with that address would end the session if the server
  // didn't look at the destination.
  const headers = { "Sec-Fetch-Dest": "image", "Sec-Fetch-Site": "same-origin" };
  expect((await fetch("/v2.0/users/logout", { headers })).status).toBe(403);
  expect(await statusOfMe()).toBe(200);
});

test("keeps the choices of both parts of the application that write them", async () => {
  const farm = await openFarm();
  await farm.signIn();
  await sendJson("/config", { hasDismissedHarvestNews: true });
  // Each request sends only its own key. The second must be merged into what is stored, or it
  // would wipe out the first.
  await sendJson("/config", { field_view_type: "list" });
  expect(await (await fetch("/v2.0/config")).json()).toMatchObject({
    hasDismissedHarvestNews: true,
    field_view_type: "list",
    did_onboarding: true,
  });
  expect((await sendJson("/config", [])).status).toBe(400);
  expect((await sendJson("/config", { map_bounds: { center: 5 } })).status).toBe(400);
  await farm.signIn("manager");
  // Choices belong to the person and not to the farm, so somebody else on the same farm doesn't
  // get them.
  expect(await (await fetch("/v2.0/config")).json()).not.toHaveProperty("hasDismissedHarvestNews");
});

test("dismisses a person's own alerts only", async () => {
  const farm = await openFarm();
  const list = async () => {
    const query = "{ getUserNotifications { id type created user { id } } }";
    return (await ask(query, {}, "notifications")).data.getUserNotifications;
  };
  const dismiss = (id: unknown) =>
    ask(
      "mutation ($id: Int!) { dismissUserNotification(notificationId: $id) { ok } }",
      { id },
      "notifications",
    );
  await farm.signIn("manager");
  // Fetched as another person of the same farm, to have an alert that exists but isn't one's own.
  const [foreign] = await list();
  await farm.signIn();
  const own = await list();
  const kinds = own.map(({ type }: { type: string }) => type);
  // How old the latest pictures are depends on the sky.
  expect(kinds.sort()).toEqual(["imagery", "market-prices", "news", "rainfall", "work-orders"]);
  const moments = own.map(({ created }: { created: string }) => created);
  // The moments sort as text in the order of time, so reversing them gives the newest first.
  expect(moments).toEqual([...moments].sort().reverse());
  expect((await dismiss(Number(foreign.id))).errors[0].extensions.status).toBe(404);
  // The list gives ids as text while the mutation declares an Int, so an id that isn't converted
  // is refused with 400 before anybody looks for the alert.
  expect((await dismiss(own[0].id)).status).toBe(400);
  expect((await dismiss(Number(own[0].id))).data.dismissUserNotification.ok).toBe(true);
  expect(await list()).toEqual(own.slice(1));
});

test("keeps files for the farm, and lets no file run scripts", async () => {
  const farm = await openFarm();
  await farm.signIn();
  const upload = async (name: string, type: string, body: string) => {
    const init = { method: "POST", headers: { "Content-Type": type }, body };
    return (await fetch(`/v2.0/files?name=${encodeURIComponent(name)}`, init)).json();
  };
  const note = await upload("håndbok 1.txt", "text/plain; charset=utf-8", "Oil every 250 h");
  // The name has to survive with its blank and its letter outside ASCII, and the type is stored
  // without its charset. The 15 characters of the text take 15 bytes.
  expect(note).toMatchObject({ name: "håndbok 1.txt", type: "text/plain", size: 15 });
  const address = `/v2.0/files/${note.handle}`;
  expect(await (await fetch(`${address}/metadata`)).json()).toEqual(note);
  // A text can't be scaled, so asking for a width gives back the file as it is.
  expect(await (await fetch(`${address}/convert?w=100`)).text()).toBe("Oil every 250 h");

  const page = await upload("x.html", "text/html", "<script>alert(1)</script>");
  const sent = await fetch(`/v2.0/files/${page.handle}`);
  // Sent as plain bytes and as an attachment, the page is downloaded. Shown as HTML, its script
  // would run with the rights of whoever opened it.
  expect(sent.headers.get("Content-Type")).toBe("application/octet-stream");
  expect(sent.headers.get("Content-Disposition")).toMatch(/^attachment/);
  // The type says JSON, but an uploaded file must be kept byte for byte and not be parsed like a
  // request's body.
  expect(await upload("broken.json", "application/json", "{")).toMatchObject({ size: 1 });

  // Registering switches the session to a new farm, for which the first farm's file doesn't exist.
  await sendJson("/users/register", newUser);
  expect((await fetch(address)).status).toBe(404);
});

test("lets those who may change the farm's details, within their limits", async () => {
  const farm = await openFarm();
  const rename = (name: string) =>
    ask(
      `mutation ($enterprise: UpdateEnterpriseInput!) {
        updateEnterprise(enterprise: $enterprise) { ok enterprise { name city } }
      }`,
      // The application names its screens in variables that no operation declares.
      { enterprise: { name }, caller: "settings" },
    );
  await farm.signIn("contributor");
  expect((await rename("X")).errors[0].message).toBe("forbidden");
  await farm.signIn("manager");
  expect((await rename("x".repeat(101))).errors[0].extensions.fields).toEqual({
    name: "max-length",
  });
  // The city wasn't sent and has to keep its value.
  expect((await rename("Prairie Acres")).data.updateEnterprise).toEqual({
    ok: true,
    enterprise: { name: "Prairie Acres", city: "Nevada" },
  });
});

test("makes trouble on request", async () => {
  const farm = await openFarm();
  await farm.signIn();
  // Tries the helpers that other tests can use to disturb the server. `fail` returns a function
  // that ends the failure, and `hold` one that lets the waiting request go on.
  const end = farm.fail("GET /v2.0/users/me", 503);
  expect(await statusOfMe()).toBe(503);
  end();
  expect(await statusOfMe()).toBe(200);

  farm.disconnect("GET /v2.0/config");
  await expect(fetch("/v2.0/config")).rejects.toThrow("Failed to fetch");

  const release = farm.hold("GET /v2.0/users/me");
  const held = statusOfMe();
  const waiting = Symbol();
  // Whichever settles first wins: if the request is really held, the timer delivers the symbol
  // after 20 milliseconds. No answer can be mistaken for a symbol.
  expect(await Promise.race([held, new Promise((done) => setTimeout(done, 20, waiting))])).toBe(
    waiting,
  );
  release();
  expect(await held).toBe(200);

  farm.refuse("Rename");
  const body = {
    operationName: "Rename",
    query:
      'mutation Rename { updateEnterprise(enterprise: {name: "X"}) { ok enterprise { name } } }',
  };
  const refused = await (await sendJson("/grain-marketing/graphql", body)).json();
  expect(refused.data.updateEnterprise).toEqual({ ok: false, enterprise: null });
  // The refused mutation must not have run, so the farm still has its old name.
  expect(farm.records().list("Enterprise")).toMatchObject([{ name: "Halvorsen Farms" }]);
  expect(farm.requests.at(-1)).toMatchObject({ operation: "Rename", body });
});

test.each([
  ["GET", "/v2.0/nothing", 404],
  ["GET", "/v2.0/api/people/%zz", 400],
  ["GET", "/v2.0/api/people/..%2f..%2fusers", 404],
  ["PATCH", "/v2.0/api/people", 404],
  ["GET", "/v2.0/grain-marketing/graphql", 400],
])("refuses %s %s with %i", async (method, path, status) => {
  const farm = await openFarm();
  await farm.signIn();
  // A broken escape such as "%zz" is a malformed request and gives 400. Encoded slashes and dots
  // are no way out of the people's address and give 404.
  expect((await fetch(path, { method })).status).toBe(status);
});

test("refuses what is no JSON, or would keep everybody waiting while it is read", async () => {
  const farm = await openFarm();
  const send = async (body: string) => {
    const headers = { "Content-Type": "application/json" };
    return (await fetch("/v2.0/users/login", { method: "POST", headers, body })).status;
  };
  // Without a session the limit is far lower: just over 100,000 characters are refused here, while
  // after signing in it takes more than 10 million.
  expect(await send(`"${"x".repeat(100_001)}"`)).toBe(403);
  await farm.signIn();
  expect(await send("{")).toBe(400);
  // Only 200,000 characters and correctly closed, but nested 100,000 deep, so it is the depth that
  // has to be refused.
  expect(await send(`${"[".repeat(100_000)}${"]".repeat(100_000)}`)).toBe(400);
  expect(await send(`"${"x".repeat(10_000_001)}"`)).toBe(413);
  // Fewer than a million characters, but 300,001 objects. The size alone wouldn't stop it, so the
  // number of values must count too.
  expect(await send(`[${"{},".repeat(300_000)}{}]`)).toBe(413);
  // The ear of corn takes two UTF-16 units. Cutting off the last one leaves half a character,
  // which is no valid text.
  expect((await sendJson("/users/register", { email: "half of 🌽".slice(0, -1) })).status).toBe(
    400,
  );
  // In the template below the array is joined by commas, which makes it one object with 40,001
  // names.
  const names = Array.from({ length: 40_001 }, (_, index) => `"${index}":0`);
  expect(await send(`{${names}}`)).toBe(413);
});

/**
 * Repeats a field under different aliases: "id" twice gives "a0: id a1: id". Without aliases
 * GraphQL would merge the repetitions into one.
 */
const nameOften = (field: string, times: number, name = "a") =>
  Array.from({ length: times }, (_, index) => `${name}${index}: ${field}`).join(" ");

/**
 * Six subjects asked for four times each make 24 questions. Four of a kind stay below the limit on
 * names, which five exceed, so it is their number altogether that gets refused. Each subject has
 * its own letter, so that no alias occurs twice.
 */
const manyQuestions = [
  "Fields",
  "FieldCrops",
  "FieldGroups",
  "Tractors",
  "Implements",
  "Agreements",
]
  .map((subject, index) => nameOften(`get${subject} { id }`, 4, "abcdef"[index]))
  .join(" ");

test.each([
  [
    "too late",
    '{ getCommodityQuotes(startDate: "0001-01-01", endDate: "9999-12-31") { commodity { id } } }',
  ],
  ["depth", `{ getFields { ${"crops { field { ".repeat(4)} id ${"} }".repeat(4)} } }`],
  ["names", `{ ${nameOften("getFields { id }", 5)} }`],
  ["fields", `{ ${manyQuestions} }`],
  ["fields", `{ ...all } fragment all on Query { ${manyQuestions} }`],
  ["subscribed", "subscription { getFields { id } }"],
  ["names", `{ getFields { ...all } } fragment all on Field { ${nameOften("acreage", 11)} }`],
  ["tokens", `{ getFields { ${"name ".repeat(5000)} } }`],
])("answers no question that would hold up the other farms: %s", async (reason, query) => {
  const farm = await openFarm();
  await farm.signIn();
  // Searches the whole answer as text, because the reason needn't stand in the same place for each
  // kind of refusal.
  expect(JSON.stringify(await ask(query))).toContain(reason);
});

test("counts fragments once, however often they spread each other", async () => {
  const farm = await openFarm();
  await farm.signIn();
  // Each fragment spreads the next one twice, so spelling them all out would double the work 199
  // times. The question can be answered only if each fragment is counted once.
  const fragments = Array.from({ length: 200 }, (_, index) => {
    const next = index < 199 ? `...part${index + 1} ...part${index + 1}` : "";
    return `fragment part${index} on Field { id ${next} }`;
  });
  const { data } = await ask(`{ getFields { ...part0 } } ${fragments.join(" ")}`);
  expect(data.getFields).toHaveLength(29);
});

test("ends a question that takes too long, but tells of a change that was made", async () => {
  const farm = await openFarm();
  await farm.signIn();
  let time = 0;
  // Each look at the clock lets a second pass, so a question runs out of time after a few looks
  // without the test having to wait.
  const clock = vi.spyOn(performance, "now").mockImplementation(() => {
    time += 1000;
    return time;
  });
  try {
    expect(JSON.stringify(await ask("{ getFields { crops { id } } }"))).toContain("time");
    const rename =
      'updateEnterprise(enterprise: { name: "X" }) { enterprise { totalAcreage name } }';
    // The change has been made by the time the clock runs out. An error would suggest that it
    // wasn't, and invite sending it again.
    expect((await ask(`mutation { ${rename} }`)).status).toBe(200);
  } finally {
    // The clock is shared by the whole process, so it has to be put back even if a check fails.
    clock.mockRestore();
  }
});

test("goes through no endless lists and texts", async () => {
  const farm = await openFarm();
  await farm.signIn();
  // One more than 20,000 ids. The other limits are tried with a search text of 200,000 characters
  // and a list of 1,001 costs.
  const ids = Array.from({ length: 20_001 }, (_, index) => index);
  const answers = await Promise.all([
    ask("query ($ids: [Int]) { getFieldCrops(fields: $ids) { id } }", { ids }),
    ask("mutation ($ids: [Int]!) { deleteFields(fieldIds: $ids) { ok } }", { ids }),
    ask("query ($text: String) { getProducts(search: $text) { id } }", { text: "a ".repeat(1e5) }),
    ask("mutation ($crop: MarketedCropInput!) { createMarketedCrop(input: $crop) { ok } }", {
      crop: { itemizedProductionCosts: Array(1001).fill({ cost: 1, unit: "TOTAL" }) },
    }),
  ]);
  for (const answer of answers) expect(JSON.stringify(answer)).toContain("too long");
  const notes = ids.map(() => ({ date: "2026-05-01", notes: "Hail" }));
  // Lists sent to the plain addresses have a limit as well, told by status 413 instead of a
  // message.
  expect((await sendJson("/api/notes", notes)).status).toBe(413);
});

test("refuses variables that are none", async () => {
  const farm = await openFarm();
  await farm.signIn();
  // Variables must be an object; a mere text is refused before the query runs.
  const body = { query: "{ getFields { id } }", variables: "x" };
  expect((await sendJson("/grain-marketing/graphql", body)).status).toBe(400);
});

test("lets contributors write scale tickets, but no contracts", async () => {
  const farm = await openFarm();
  await farm.signIn("contributor");
  const [{ id }] = farm.records().list("CashContract");
  const ticket = `createScaleTicket(input: { contractId: ${id}, netAmount: "950" }) { ok }`;
  expect((await ask(`mutation { ${ticket} }`)).data.createScaleTicket.ok).toBe(true);
  expect((await ask(`mutation { deleteContract(id: ${id}) { ok } }`)).status).toBe(403);
});

test("keeps no names that would fill every list", async () => {
  const farm = await openFarm();
  await farm.signIn();
  const create = (name: string) =>
    ask("mutation ($name: String!) { createFieldGroup(group: { name: $name }) { ok } }", { name });
  expect((await create("x".repeat(300))).errors[0].extensions.fields).toEqual({
    name: "max-length",
  });
  // 255 characters are still accepted, so a name of ordinary length can't run into the limit.
  expect((await create("x".repeat(255))).status).toBe(200);
});

test.each([
  ["an own product", "/api/products", { name: "Twice", type: "fertilizer", unit_type: "weight" }],
  ["a file", "/files", "Twice"],
])("makes %s once", async (_, path, content) => {
  const { signIn } = await openFarm();
  await signIn();
  // Both calls carry the same change key, which tells the server that the second is a repetition
  // and not a new wish.
  const send = async () => {
    const headers = {
      "Content-Type": "application/json",
      "X-Change-Key": "1",
      "X-File-Name": "a.txt",
    };
    const body = JSON.stringify(content);
    return (await fetch(`/v2.0${path}`, { body, headers, method: "POST" })).json();
  };
  const first = await send();
  // Products answer with an id, files with a handle. Without this check two identical refusals
  // would pass for a thing made once.
  expect(first.id ?? first.handle).toBeDefined();
  expect(await send()).toEqual(first);
});

test("makes a change once, also when it was started anew in between", async () => {
  const { records, signIn, store } = await openFarm();
  await signIn();
  // Holds the number of the signed-in person, for whom `send` then opens its sessions.
  const token = store.first<{ person: number }>("select person from sessions")?.person ?? 0;
  const send = async (headers: Record<string, string>) => {
    // Another server on the same records, as after a restart.
    const server = await openFarmServer({ store });
    const cookie = `session=${openSession(store, token)}`;
    const body = JSON.stringify({ date: "2026-05-04", notes: "Hail" });
    // Handed straight to the new server's `handle`, because `fetch` would reach the one that
    // `openFarm` started.
    const request = new Request("http://localhost:3000/v2.0/api/notes", {
      body,
      headers: { "Content-Type": "application/json", Cookie: cookie, ...headers },
      method: "POST",
    });
    return server.handle(request);
  };
  const count = () => records().list("Note", { notes: "Hail" }).length;

  const first = await (await send({ "X-Change-Key": "1" })).json();
  // This is a different server from the one that made the note, so it can know the first answer
  // only from the store.
  expect(await (await send({ "X-Change-Key": "1" })).json()).toEqual(first);
  expect(count()).toBe(1);
  // What was given up, or asked about before it came, is not made when it arrives late.
  await send({ "X-Change-Key": "2", "X-Given-Up": "3 4" });
  // Key 3 was given up along with the request before, so it is refused although it has not been
  // seen until now.
  expect(await send({ "X-Change-Key": "3" })).toMatchObject({ status: 409 });
  expect(await send({ "X-Change-Key": "5", "X-Only-If-Made": "1" })).toMatchObject({ status: 409 });
  expect(await send({ "X-Change-Key": "5" })).toMatchObject({ status: 409 });
  // Only keys 1 and 2 have made a note; the repeated, given up and merely asked about ones added
  // none.
  expect(count()).toBe(2);
  // No page asks for answers from long ago.
  store.run("update answers set time = 0");
  // All stored answers now look very old, and the next change clears them away. Only its own key
  // is left.
  await send({ "X-Change-Key": "6" });
  expect(store.all("select key from answers")).toEqual([{ key: "6" }]);
});

test("goes on when nothing can be stored for a while", async () => {
  const { signIn, store } = await openFarm();
  await signIn();
  // The header makes the server store which key was given up, so this request needs the store even
  // though it has no body.
  const send = () => fetch("/v2.0/config", { headers: { "X-Given-Up": "1" }, method: "POST" });
  // Only the first transaction fails, like a database that is locked for a moment; later ones work
  // again.
  vi.spyOn(store, "transaction").mockImplementationOnce(() => {
    throw new Error("database is locked");
  });
  vi.spyOn(console, "error").mockImplementationOnce(() => {});
  // The failure must end up as an answer to this request.
  expect((await send()).status).toBe(500);
  // Nobody waits for a failure that would end the server.
  await new Promise(setImmediate);
});
