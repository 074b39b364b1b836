/*
 * Plays the life of a session against a test farm that stands in for the server: asking who is
 * signed in, losing the session, signing in and out, registering and replacing a password. Most
 * tests open a session through the real provider, change something on the farm's side, and then
 * look at what the hook returns. The cache, the sign-out flag and the reload mock are shared by
 * the whole module, so they are put back after each test.
 */
import { type Farm, openFarm } from "@test/farm";
import { act, renderHook, waitFor } from "@testing-library/react";
import type { ReactNode } from "react";
import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";
import { defaultCache } from "@/collection/graphql/cache";
import { forecastClient, marketingClient, restClient } from "@/collection/graphql/clients";
import { GET_COMMODITIES } from "@/collection/graphql/commodities";
import { getContractBuyerNames } from "@/collection/graphql/contracts";
import { GET_CURRENT_USER } from "@/collection/graphql/users";
import { WindowContext } from "@/hooks/useWindow";
import { ajax } from "@/lib/ajax";
import { EventChannel } from "@/lib/channel";
import { RegistrationFailedError, UnauthorizedError } from "@/lib/errors";
import { LOGIN_LOGIN, LOGIN_SIGNUP } from "@/lib/metrics";
import { storage } from "@/lib/storage";
import { AuthContextProvider, authentication, useAuth } from "./index";
import { logout } from "./lib";
import { login } from "./lib/login";
import { sharedState } from "./sharedState";

// Vitest lifts this above the imports, so the auth code gets the mock too. It returns a promise,
// as sign-out may wait for it.
vi.mock("@/lib/storage", () => ({ storage: { clear: vi.fn(async () => {}) } }));

let farm: Farm;
const reload = vi.fn();
/**
 * Replaces the location alone, so a reload can be counted without leaving the test page; other
 * properties come from the real window.
 */
const page = new Proxy(window, {
  get: (target, name) => (name === "location" ? { reload } : Reflect.get(target, name)),
});

const Providers = ({ children }: { children: ReactNode }) => (
  <WindowContext.Provider value={page}>
    <AuthContextProvider>{children}</AuthContextProvider>
  </WindowContext.Provider>
);

/** The session of a page whose first question has been answered. */
const openSession = async () => {
  // Hands back the result holder and not its current value, because the holder follows later
  // renders.
  const { result } = renderHook(useAuth, { wrapper: Providers });
  await waitFor(() => expect(result.current.loading).toBe(false));
  return result;
};

/**
 * Counts by method and path, so tests can tell an answer from the cache from one that took a
 * request.
 */
const countAsked = (operation: string) =>
  farm.requests.filter((request) => request.operation === operation).length;

beforeEach(async () => {
  farm = await openFarm();
  vi.spyOn(LOGIN_LOGIN, "track").mockReturnValue(undefined);
  vi.spyOn(LOGIN_SIGNUP, "track").mockReturnValue(undefined);
});

afterEach(async () => {
  // Signing out raises this flag for the whole module, and it would otherwise reach into the next
  // test.
  sharedState({ isLoggingOut: false });
  // A user left in the cache would let the next test begin signed in.
  await restClient.clearStore();
  vi.restoreAllMocks();
  reload.mockClear();
});

it("needs its provider", () => {
  // React logs an error thrown while rendering, which is expected here.
  vi.spyOn(console, "error").mockReturnValue(undefined);
  expect(() => renderHook(useAuth)).toThrow("Authorization context required");
});

it("can be asked without a request whether anybody is signed in", async () => {
  // This fetch policy never goes to the network, so an empty cache gives no user.
  const ask = async () => (await authentication({ fetchPolicy: "cache-only" })).data?.currentUser;
  expect(await ask()).toBeUndefined();
  await farm.signIn();
  await authentication();
  expect(await ask()).toMatchObject({ firstName: "Ruth" });
  // The one request is that of the plain call; the question after it was answered from the cache.
  expect(countAsked("GET /v2.0/users/me")).toBe(1);
});

describe("the session", () => {
  it("knows the user whom the start of the page has asked for, without asking again", async () => {
    await farm.signIn();
    await authentication();
    // There is no waiting here on purpose: the first render must already have the user.
    const { result } = renderHook(useAuth, { wrapper: Providers });
    expect(result.current).toMatchObject({
      currentUser: { email: "ruth@example.com" },
      isLoggedIn: true,
      loading: false,
    });
    expect(countAsked("GET /v2.0/users/me")).toBe(1);
  });

  it("is lost when the server refuses a user who had been signed in", async () => {
    await farm.signIn();
    const session = await openSession();
    farm.endSessions();
    // The refusal also rejects the refetch, which is beside the point here.
    await act(() => session.current.refetch().catch(() => undefined));
    expect(session.current).toMatchObject({ hasInvalidated: true, loading: false });
  });

  it("is lost with the first request that is refused, without a toast", async () => {
    const toasts = vi.fn();
    EventChannel.getChannel("toast").on("warn", toasts);
    await farm.signIn();
    const session = await openSession();
    farm.endSessions();
    // Another client than the one that asks for the user is refused, and the session still has to
    // hear of it.
    await expect(marketingClient.query({ query: GET_COMMODITIES })).rejects.toThrow("403");
    await waitFor(() => expect(session.current.hasInvalidated).toBe(true));
    expect(toasts).not.toHaveBeenCalled();
  });

  it("learns of a right that was taken away from the first question that is refused", async () => {
    await farm.signIn("admin");
    const session = await openSession();
    const { id = 0 } = session.current.currentUser ?? {};
    vi.spyOn(console, "error").mockReturnValue(undefined);
    // Changed in the farm's records alone, so the page goes on believing in the old role.
    farm.records().update("Person", id, { role: "contributor" });
    // The refused query has to make the session ask for the user again, which brings the new role.
    await marketingClient.query({ query: getContractBuyerNames }).catch(() => undefined);
    await waitFor(() => expect(session.current.currentUser).toMatchObject({ role: "contributor" }));
  });

  it("is lost when another tab has signed somebody else in", async () => {
    await farm.signIn();
    const session = await openSession();
    await act(() => session.current.refetch());
    // Asking again and getting the same person isn't a loss.
    expect(session.current.hasInvalidated).toBe(false);
    await farm.signIn("manager");
    await act(() => session.current.refetch());
    // The page keeps its own person, or it would be drawn anew for the other one.
    expect(session.current).toMatchObject({
      currentUser: { firstName: "Ruth" },
      hasInvalidated: true,
    });
  });

  it("tells the returning user of somebody else, whose records never come to this page", async () => {
    await farm.signIn();
    await authentication();
    const session = await openSession();
    const comeBack = () =>
      act(async () => {
        // Browsers tell of one return by both.
        window.dispatchEvent(new Event("blur"));
        document.dispatchEvent(new Event("visibilitychange"));
        window.dispatchEvent(new Event("focus"));
      });
    // Counted from here, since opening the session has already asked.
    const before = countAsked("GET /v2.0/users/me");
    await comeBack();
    // Three events make up one return, and they must lead to a single request.
    await waitFor(() => expect(countAsked("GET /v2.0/users/me")).toBe(before + 1));
    expect(session.current.hasInvalidated).toBe(false);

    farm.signInElsewhere("manager");
    await comeBack();
    await waitFor(() => expect(session.current.hasInvalidated).toBe(true));
    // The browser now holds the manager's session, yet the query of Ruth's page is refused and
    // doesn't fill it with the manager's records.
    await expect(marketingClient.query({ query: GET_COMMODITIES })).rejects.toThrow("403");
    expect(session.current.currentUser?.firstName).toBe("Ruth");
  });

  it("is lost when a plain change is refused, because another tab has signed somebody in", async () => {
    await farm.signIn();
    await authentication();
    const session = await openSession();
    farm.signInElsewhere("manager");
    // This request goes past the GraphQL clients, so its refusal has to reach the session by
    // another way.
    await expect(ajax({ url: "/api/notes/1", type: "DELETE" })).rejects.toThrow("403");
    await waitFor(() => expect(session.current.hasInvalidated).toBe(true));
  });

  it.each([
    ["a crashed server", () => farm.fail("GET /v2.0/users/me")],
    ["a dead network", () => farm.disconnect("GET /v2.0/users/me")],
  ])("survives %s", async (_, breakDown) => {
    // The farm breaks down after the session is open, so the first question is still answered. A
    // failure that isn't a refusal says nothing about who is signed in.
    await farm.signIn();
    const session = await openSession();
    breakDown();
    await act(() => session.current.refetch().catch(() => undefined));
    expect(session.current).toMatchObject({ hasInvalidated: false, isLoggedIn: true });
  });

  it("is not lost where nobody had signed in", async () => {
    const session = await openSession();
    // The server refuses this as well, but there was no user to lose.
    await act(() => session.current.refetch().catch(() => undefined));
    expect(session.current).toMatchObject({
      currentUser: null,
      hasInvalidated: false,
      isLoggedIn: false,
    });
  });
});

describe("signing in", () => {
  it("ends in a fresh page that knows the user", async () => {
    const session = await openSession();
    await act(() => session.current.login({ email: "ruth@example.com", password: "harvest42" }));
    expect(session.current.currentUser?.firstName).toBe("Ruth");
    // One reload, and by then the user is already known.
    expect(reload).toHaveBeenCalledOnce();
    expect(LOGIN_LOGIN.track).toHaveBeenCalledWith({
      email: "ruth@example.com",
      outcome: "success",
    });
  });

  it("isn't refused by the answer to a question from before it", async () => {
    const session = await openSession();
    const before = countAsked("GET /v2.0/users/me");
    // The farm keeps the answer back until the returned function is called.
    const answer = farm.hold("GET /v2.0/users/me");
    // As after a wrong password.
    session.current.refetch().catch(() => undefined);
    await waitFor(() => expect(countAsked("GET /v2.0/users/me")).toBe(before + 1));
    // Not awaited yet, because the old refusal has to arrive while the sign-in is under way.
    const login = session.current.login({ email: "ruth@example.com", password: "harvest42" });
    await waitFor(() => expect(countAsked("POST /v2.0/users/login")).toBe(1));
    // Lets go of the answer to the question asked before the sign-in; it must neither remove the
    // new user nor mark the session as lost.
    answer();
    await act(() => login);
    expect(session.current).toMatchObject({
      currentUser: { firstName: "Ruth" },
      hasInvalidated: false,
    });
    expect(reload).toHaveBeenCalledOnce();
  });

  it("fails with the server's word for a wrong password", async () => {
    const session = await openSession();
    const login = session.current.login({ email: "ruth@example.com", password: "wrong" });
    await expect(login).rejects.toThrow("unauthorized");
    // A wrong password leaves the page as it is, so the form can show the error, and isn't tracked
    // as a login.
    expect(reload).not.toHaveBeenCalled();
    expect(LOGIN_LOGIN.track).not.toHaveBeenCalled();
  });
});

describe("signing out", () => {
  it("forgets everything and reloads, even if the server does not answer", async () => {
    await farm.signIn();
    const session = await openSession();
    sessionStorage.setItem("currentCropYear", "2020");
    localStorage.setItem("seen", "yes");
    // Returns the function that brings the connection back.
    const reconnect = farm.disconnect("GET /v2.0/users/logout");

    await act(async () => {
      const leaving = session.current.logout();
      // Read right after the call, so the flag has to be up before sign-out waits for anything.
      expect(sharedState()).toEqual({ isLoggingOut: true });
      expect(reload).not.toHaveBeenCalled();
      await leaving;
    });
    expect(reload).toHaveBeenCalledOnce();
    expect(session.current.isLoggedIn).toBe(false);
    // A query that the cache can't answer in full reads as null.
    expect(defaultCache.readQuery({ query: GET_CURRENT_USER })).toBeNull();
    expect([sessionStorage.length, localStorage.getItem("seen")]).toEqual([0, null]);
    expect(storage.clear).toHaveBeenCalledOnce();

    // The session is still open on the server, but lets nobody in without a password.
    await expect(authentication()).rejects.toThrow("Failed to fetch");
    reconnect();
    // With the line restored the answer is a refusal, where before it was a network error.
    await expect(authentication()).rejects.toMatchObject({ statusCode: 403 });
    // Here the whole storage has to be empty; the check further up looked at one key.
    expect(localStorage).toHaveLength(0);
  });

  it("ends the session where the browser keeps no data", async () => {
    await farm.signIn();
    // Patching the prototype makes both local and session storage refuse, so ending the session
    // must not depend on a stored note.
    vi.spyOn(Storage.prototype, "setItem").mockImplementation(() => {
      throw new Error("refused");
    });
    await logout();
    await expect(authentication()).rejects.toMatchObject({ statusCode: 403 });
  });

  it("keeps the session of whoever signs in after a sign-out that was never answered", async () => {
    await farm.signIn();
    const reconnect = farm.disconnect("GET /v2.0/users/logout");
    await logout();
    reconnect();
    // The unanswered sign-out is still outstanding here, and must not later hit the session that
    // this login opens.
    await login("ruth@example.com", "harvest42");
    // Goes past the cache, so it is the server that still has to know the session.
    await expect(authentication({ fetchPolicy: "network-only" })).resolves.toBeDefined();
  });

  it("clears a cache that several clients share only once, and goes on where one fails", async () => {
    await farm.signIn();
    // Clients that share this cache would each reset it if sign-out went through them one by one.
    const resetShared = vi.spyOn(defaultCache, "reset");
    // One client's failure must not keep the others from being cleared or the session from being
    // ended.
    vi.spyOn(forecastClient, "clearStore").mockRejectedValue(new Error("in use"));
    await logout();
    expect(resetShared).toHaveBeenCalledOnce();
    await expect(authentication()).rejects.toThrow("403");
  });
});

describe("a new account", () => {
  const registration = {
    email: "new@example.com",
    first_name: "Nora",
    last_name: "Lind",
    password: "planting7",
    passwordConfirm: "planting7",
    phone: "515-555-0199",
    postal_code: "50010",
  };

  it("is signed in at once", async () => {
    const session = await openSession();
    await act(() => session.current.register(registration));
    // The name is put together from the first and last name sent.
    expect(session.current.currentUser?.name).toBe("Nora Lind");
    expect(LOGIN_SIGNUP.track).toHaveBeenCalledWith({
      email: "new@example.com",
      outcome: "success",
    });
  });

  it("is made by a second press too, when the answers to the first were lost", async () => {
    const session = await openSession();
    // The account is made, but the page sees a network error and can't know that.
    const hear = farm.loseAnswer("POST /v2.0/users/register");
    await expect(session.current.register(registration)).rejects.toThrow("Failed to fetch");
    hear();
    // Sends the same data again; although the account exists by now, this has to end signed in and
    // not in a refusal.
    await act(() => session.current.register(registration));
    expect(session.current.currentUser?.name).toBe("Nora Lind");
  });

  it("may be refused", async () => {
    const session = await openSession();
    const refused = session.current.register({ ...registration, email: "nobody" });
    await expect(refused).rejects.toThrow(RegistrationFailedError);
    // Failed registrations are tracked too, unlike failed logins.
    expect(LOGIN_SIGNUP.track).toHaveBeenCalledWith({ email: "nobody", outcome: "failure" });
  });
});

describe("a forgotten password", () => {
  it("is replaced through the mailed link, which works once", async () => {
    const session = await openSession();
    await session.current.getPasswordResetToken("ruth@example.com");
    // The token is the last part of the link's path, so a link ending in "/abc" gives "abc".
    const token = farm.mails[0]?.link?.split("/").at(-1) ?? "";
    const newPassword = { password: "a new one 9", token };
    await act(() => session.current.resetPassword(newPassword));
    expect(session.current.currentUser?.firstName).toBe("Ruth");
    // The first use has spent the token, so the same call is refused now.
    await expect(session.current.resetPassword(newPassword)).rejects.toThrow(UnauthorizedError);
  });

  it("asks only the reset address, whatever the token holds", async () => {
    const session = await openSession();
    // Put into the address as it is, this token would climb out of the reset path and reach the
    // logout.
    const tampered = { password: "a new one 9", token: "../../logout?x" };
    await expect(session.current.resetPassword(tampered)).rejects.toThrow(UnauthorizedError);
    // Each slash becomes %2F and the question mark %3F, so the token stays a single part of the
    // path.
    expect(farm.requests.at(-1)?.operation).toBe(
      "POST /v2.0/users/password/reset/..%2F..%2Flogout%3Fx",
    );
  });

  it("can't be replaced for a stranger", async () => {
    const session = await openSession();
    // An address without an account ends in a general message that the form can show.
    await expect(session.current.getPasswordResetToken("who@example.com")).rejects.toThrow(
      "An error occurred while requesting password reset token",
    );
  });
});
