/*
 * Checks what the schema makes of a person, that people can be added and changed, and whom the
 * deletion of an account takes along. Each test gets a new farm, whose list of requests shows what
 * was sent and in which order. The deletion tests render the hook inside the real auth context,
 * because the signed-in user's role decides whether others are deleted too.
 */
import { type Farm, openFarm } from "@test/farm";
import { act, renderHook, waitFor } from "@testing-library/react";
import { Suspense } from "react";
import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";
import { AuthContextProvider, authentication } from "@/context/auth";
import { captureException } from "@/lib/errors/report";
import { restClient } from "../clients";
import {
  createPerson,
  getAllPeople,
  LegacyPersonSchema,
  updatePerson,
  useAccountDeactivation,
} from "./index";

vi.mock("@/lib/storage", () => ({ storage: { clear: vi.fn(async () => {}) } }));
// Replaced by a mock so that a test can count the reports.
vi.mock("@/lib/errors/report", () => ({ captureException: vi.fn(), setUser: vi.fn() }));

let farm: Farm;

beforeEach(async () => {
  farm = await openFarm();
});

afterEach(async () => {
  vi.clearAllMocks();
  // The client outlives a test, and its cache would hand the people of one farm to the next.
  await restClient.clearStore();
});

/**
 * The spaces around the address are there to be trimmed by the cast. The phone number has ten
 * digits, the fewest allowed; the refused one below has nine.
 */
const nora = {
  email: " nora@example.com ",
  firstName: "Nora",
  lastName: "Lind",
  phone: "5155550199",
  role: "manager",
};

describe("a person", () => {
  it.each([
    [{ firstName: "  " }, "First Name is a required field"],
    [{ email: "nobody" }, "Email must be a valid email"],
    [{ phone: "515555019" }, "Phone must be at least 10 characters"],
    [
      { role: "service_provider" },
      "Role must be one of the following values: admin, contributor, manager, no_access",
    ],
  ])("with %j is refused", (change, message) => {
    expect(() => LegacyPersonSchema.validateSync({ ...nora, ...change })).toThrow(message);
  });

  it("is cast to what the server takes, whatever the role", () => {
    const person = { ...nora, role: "service_provider", fullName: "Nora Lind", lastLogin: "now" };
    // A cast runs no tests, so a role that validation refuses gets through. `stripUnknown` drops
    // fullName and lastLogin, and the missing landingPage and notes become null.
    expect(LegacyPersonSchema.cast(person, { stripUnknown: true })).toEqual({
      ...nora,
      email: "nora@example.com",
      landingPage: null,
      notes: null,
      role: "service_provider",
    });
  });

  it("is added to the farm and changed there", async () => {
    await farm.signIn();
    const added = await restClient.mutate({
      mutation: createPerson,
      variables: { input: LegacyPersonSchema.cast(nora) },
    });
    const id = added.data?.person?.id ?? 0;
    await restClient.mutate({
      mutation: updatePerson,
      variables: { input: { ...LegacyPersonSchema.cast(nora), id, lastName: "Berg" } },
    });
    const { data } = await restClient.query({ query: getAllPeople });
    // Neither mutation reads fullName back, so it has to come from the list.
    expect(data?.people.find((person) => person.id === id)?.fullName).toBe("Nora Berg");
  });
});

describe("deleting the account", () => {
  /** The function that the settings screen calls, and the ids of everybody and of the user. */
  const openSettings = async (role: "admin" | "manager") => {
    await farm.signIn(role);
    const { data } = await authentication();
    const people = await restClient.query({ query: getAllPeople });
    const { result } = await act(async () =>
      renderHook(useAccountDeactivation, {
        wrapper: ({ children }) => (
          <AuthContextProvider>
            <Suspense>{children}</Suspense>
          </AuthContextProvider>
        ),
      }),
    );
    // The hook renders below Suspense, so its function may not be there at once.
    await waitFor(() => expect(result.current).toBeInstanceOf(Function));
    const ids = people.data?.people.map(({ id }) => id) ?? [];
    return { remove: result.current, ids, own: data?.currentUser?.id ?? 0 };
  };

  const deletion = (id: number) => `DELETE /v2.0/users/${id}/delete`;
  // Keeps the order of sending. Given a whole operation it counts the tries for one id, and the
  // ending "/delete" keeps user 1 apart from user 12.
  const asked = (start: string) =>
    farm.requests.flatMap(({ operation }) => (operation.startsWith(start) ? [operation] : []));

  it("takes everybody along when an administrator goes, who goes last", async () => {
    const { remove, ids, own } = await openSettings("admin");
    await remove();
    const deletions = asked("DELETE");
    // The others are deleted side by side in no promised order, so both lists are sorted; the line
    // after checks who went last.
    expect([...deletions].sort()).toEqual([...ids.map(deletion)].sort());
    expect(deletions.at(-1)).toBe(deletion(own));
    expect(asked("GET /v2.0/users/logout")).toHaveLength(1);
  });

  it("takes nobody along otherwise", async () => {
    const { remove, own } = await openSettings("manager");
    await remove();
    expect(asked("DELETE")).toEqual([deletion(own)]);
  });

  it("leaves the administrator while somebody else can't be deleted, and signs out", async () => {
    const { remove, ids, own } = await openSettings("admin");
    // Somebody other than the administrator, whose own deletion has to wait for this one.
    const stubborn = ids.find((id) => id !== own) ?? 0;
    farm.fail(deletion(stubborn));
    await expect(remove({ retries: 2 })).rejects.toThrow("Unable to delete all users");
    // The number counts attempts, not repeats after the first: 2 fails and leaves 1, which fails
    // and throws.
    expect(asked(deletion(stubborn))).toHaveLength(2);
    // The failure of the others skips the own deletion, but signing out still follows, as it is
    // done in a `finally`.
    expect(asked(deletion(own))).toEqual([]);
    // Two attempts failed, yet only the final failure is reported.
    expect(captureException).toHaveBeenCalledOnce();
    expect(asked("GET /v2.0/users/logout")).toHaveLength(1);
  });
});
