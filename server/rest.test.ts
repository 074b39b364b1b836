import { expect, test } from "vitest";
import { openFarm } from "../test/farm.ts";
import type { Domain } from "./domain.ts";
import { isFlag, isListOf, isNumber, isPart, isText } from "./readValues.ts";
import { collection, findRoute } from "./rest.ts";
import type { Role } from "./session/person.ts";

const routes: NonNullable<Domain["rest"]> = collection("/api/gates", {
  type: "Gate",
  rights: { read: "everybody", write: "fields", delete: "fields" },
  values: { gateWidth: isNumber, hinges: isListOf(isPart({ side: isText })), hung: isFlag },
});

const openGates = async (role: Role) => {
  const visit = (await openFarm()).visit(role);
  return (method: string, path: string, body?: unknown) => {
    const route = findRoute(routes, method, path);
    const request = new Request("http://localhost");
    const query = new URLSearchParams();
    return route?.resolve(visit, { request, params: route.params, query, body });
  };
};

test("reads, adds, changes and deletes the records of a list", async () => {
  const ask = await openGates("manager");
  const sent = [{ gate_width: 12, enterprise_id: 1, id: 5 }, { gate_width: 14 }];
  const added = ask("POST", "/api/gates", sent);
  expect(added).toMatchObject([{ gateWidth: 12 }, { gateWidth: 14 }]);
  expect(added).not.toMatchObject([{ id: 5 }]);
  expect(ask("GET", "/api/gates")).toEqual(added);

  const [{ id }] = added as [{ id: number }];
  expect(ask("PUT", `/api/gates/${id}`, { hung: true })).toMatchObject({
    gateWidth: 12,
    hung: true,
  });
  expect(ask("DELETE", `/api/gates/${id}`)).toMatchObject({ id, ok: true });
  expect(() => ask("GET", `/api/gates/${id}`)).toThrow("not found");
  expect(() => ask("GET", "/api/gates/1")).toThrow("not found");
  expect(() => ask("POST", "/api/gates", "gate")).toThrow("a record is expected");
});

test.each([
  [{ color: "red" }, { color: "unknown" }],
  [{ gate_width: "12" }, { gate_width: "invalid" }],
  [
    { gate_width: Number.POSITIVE_INFINITY, hung: 1 },
    { gate_width: "invalid", hung: "invalid" },
  ],
  [{ hinges: [{ side: "left" }, { side: 2 }] }, { hinges: "invalid" }],
  [{ hinges: [{ height: 2 }] }, { hinges: "invalid" }],
  [{ constructor: 1 }, { constructor: "unknown" }],
])("stores nothing of %o", async (wrong, fields) => {
  const ask = await openGates("manager");
  const sent = { gate_width: 12, hinges: null, ...wrong };
  for (const body of [sent, [{ gate_width: 12 }, sent]]) {
    expect(() => ask("POST", "/api/gates", body)).toThrow(
      expect.objectContaining({ status: 400, details: { fields } }),
    );
  }
  expect(ask("GET", "/api/gates")).toEqual([]);
});

test("asks for the right", async () => {
  const ask = await openGates("contributor");
  expect(ask("GET", "/api/gates")).toEqual([]);
  for (const method of ["POST", "PUT", "DELETE"]) {
    const path = method === "POST" ? "/api/gates" : "/api/gates/1";
    expect(() => ask(method, path, {})).toThrow("forbidden");
  }
});
