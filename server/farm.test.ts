import { expect, test } from "vitest";
import { openFarm } from "../test/farm.ts";

test("tells who is signed in, and refuses everybody else", async () => {
  const farm = await openFarm();
  expect((await fetch("/v2.0/users/me")).status).toBe(403);
  await farm.signIn("manager");
  const me = await (await fetch("/v2.0/users/me")).json();
  expect(me).toMatchObject({ first_name: "Marcus", role: "manager", name: "Marcus Bell" });
  farm.endSessions();
  expect((await fetch("/v2.0/users/me")).status).toBe(403);
});
