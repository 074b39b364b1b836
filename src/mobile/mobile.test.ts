/*
 * Plays the phone app for the web code in "./index" and checks what reaches the native side. Each
 * test describes an app by a table of answers, builds a bridge from it with `modernApp` or
 * `oldApp`, and hands that to `openApp`, which loads the code anew around it. The code under test
 * then calls into the bridge, and the calls land in a list that the test compares. `pushService`
 * does the same for the push plugin on the page. The bridge has to be in place before the load,
 * while the push plugin is looked up at each use and may come after it.
 */
import { createRequire } from "node:module";
import { groupBy } from "lodash-es";
import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";
import type { InjectedBridge } from "./injectedBridge";

/**
 * An ES module has no `require` of its own; the mock below needs one, with its cache, to load the
 * platform's library a second time.
 */
const require = createRequire(import.meta.url);

/** Our code and the platform's read the bridge when they load, so each app gets both anew. */
const openApp = async (bridge?: InjectedBridge) => {
  // Module state goes too: `isStarted` of the push notifications is false again for each app.
  vi.resetModules();
  // Unlike `vi.mock`, `doMock` is not hoisted, so it runs here at each call and holds for the
  // import below.
  vi.doMock("@capacitor/core", () => {
    // `resetModules` doesn't reach Node's own cache. Without this the library would come back
    // still tied to the bridge of the app before.
    delete require.cache[require.resolve("@capacitor/core")];
    return require("@capacitor/core");
  });
  // Has to happen before the import. Without a bridge the old one is deleted, or a browser would
  // pass for a phone.
  if (bridge) window.Capacitor = bridge;
  else delete window.Capacitor;
  return import("./index");
};

type Answers = Record<string, unknown>;

/** Answers "Plugin.method" as told and keeps the calls; anything else is refused. */
const nativeSide = (answers: Answers) => {
  const calls: unknown[][] = [];
  const call = (plugin: string, method: string, ...rest: unknown[]) => {
    // Noted before the answer is looked up, so refused calls are in the list too. Arguments left
    // undefined are dropped: a call without options is kept as just ["Preferences.clear"].
    calls.push([`${plugin}.${method}`, ...rest.filter((argument) => argument !== undefined)]);
    const name = `${plugin}.${method}`;
    // Asks for the key and not for the value, because an answer of undefined stands for a method
    // that exists and returns nothing.
    if (!(name in answers)) throw new Error(`${name} is not there`);
    return answers[name];
  };
  return { calls, call };
};

/** Apps with the platform's plugins announce them to the web code in this form. */
const modernApp = (answers: Answers) => {
  const { calls, call } = nativeSide(answers);
  // "App.getInfo" becomes ["App", "getInfo"]. StatusBar.show is announced by each modern app, yet
  // a call to it is refused unless the answers name it as well.
  const names = ["StatusBar.show", ...Object.keys(answers)].map((name) => name.split("."));
  const plugins = groupBy(names, ([plugin]) => plugin);
  // The library finds a plugin's methods in the headers. `rtype` decides the way of a call:
  // "callback" goes to `nativeCallback` with its listener, "promise" to `nativePromise`.
  const bridge = {
    getPlatform: () => "ios",
    isPluginAvailable: (plugin: string) => plugin in plugins,
    PluginHeaders: Object.entries(plugins).map(([name, methods]) => ({
      name,
      methods: methods.map(([, method]) => ({
        name: method,
        rtype: method === "watchPosition" ? "callback" : "promise",
      })),
    })),
    // Being async turns the throw of a refused call into a rejection, as a caller of a promise
    // expects.
    nativePromise: async (plugin: string, method: string, options: object) =>
      call(plugin, method, options),
    nativeCallback: call,
  };
  // The platform's library tells native platforms by this object.
  Object.assign(window, { webkit: { messageHandlers: { bridge: {} } } });
  return { bridge: bridge as unknown as InjectedBridge, calls };
};

/**
 * The old form has no headers and no `getPlatform`, only a `platform` text, and denies having any
 * plugin asked for. Plugins registered by the app itself are passed in separately.
 */
const oldApp = (answers: Answers, plugins: InjectedBridge["Plugins"] = {}) => {
  const { calls, call } = nativeSide(answers);
  const bridge = {
    platform: "android",
    isPluginAvailable: () => false,
    nativePromise: async (plugin: string, method: string, options: object) =>
      call(plugin, method, options),
    nativeCallback: call,
    Plugins: plugins,
  };
  return { bridge: bridge as unknown as InjectedBridge, calls };
};

const pushService = () => {
  const calls: string[] = [];
  const keep =
    (name: string) =>
    (...given: unknown[]) => {
      // One text per call, with the arguments as JSON, so that types show: login "123" got a text,
      // while 123 without quotes would be a number.
      calls.push([name, ...given.map((value) => JSON.stringify(value))].join(" "));
    };
  window.plugins = {
    OneSignal: {
      initialize: keep("initialize"),
      login: keep("login"),
      logout: keep("logout"),
      User: {
        addEmail: keep("addEmail"),
        addTags: keep("addTags"),
        pushSubscription: { id: "7", token: "t", optIn: keep("optIn"), optOut: keep("optOut") },
      },
    },
  };
  return calls;
};

const user = { id: 123, email: "ada@example.com", enterpriseId: 456 };
/**
 * The lowest version in these tests that counts as full-web; the next constant lies just below it.
 */
const fullWeb = { "App.getInfo": { version: "7.1.0" } };
const makersPlugin = { "App.getInfo": { version: "7.0.9" } };

beforeEach(() => {
  window.plugins = undefined;
});
afterEach(() => {
  delete window.Capacitor;
  // Left in place, this object would make the library take the next test's browser for an iOS app.
  Object.assign(window, { webkit: undefined });
});

describe("in a browser", () => {
  it("says so, and leaves the phone's things alone", async () => {
    // Kept to compare by identity: in a browser the patch must return before it replaces anything.
    const addListener = document.addEventListener;
    const app = await openApp();
    app.mobilePatchEventListeners();

    expect(app.isNative()).toBe(false);
    expect(app.getPlatform()).toBe("web");
    expect(await app.isFullWeb()).toBe(false);
    expect(document.addEventListener).toBe(addListener);
    await app.clearFileCache();
    await app.logoutMobileUser();
    await expect(app.mobileNotificationLogIn(user)).rejects.toThrow("Not implemented on web");
    await expect(app.share({ text: "a" })).rejects.toThrow("only available inside the phone app");
  });
});

describe("generations", () => {
  // The parts count as numbers: "10.0.0" is newer than "7.1.0", though it sorts before it as text.
  // A beta of 7.1.0 and an unreadable version are not full-web.
  it.each([
    ["7.1.0", true],
    ["7.1.1", true],
    ["10.0.0", true],
    ["7.0.9", false],
    ["7.1.0-beta.1", false],
    ["seven", false],
  ])("version %s is full-web: %s", async (version, expected) => {
    const app = await openApp(modernApp({ "App.getInfo": { version } }).bridge);
    expect(await app.isFullWeb()).toBe(expected);
    expect(await app.appVersion()).toBe(version);
  });

  it("takes the oldest apps' version from the device information", async () => {
    const app = await openApp(oldApp({ "Device.getInfo": { appVersion: "5.2.0" } }).bridge);
    expect(app.isNative()).toBe(true);
    expect(app.isModernBridge).toBe(false);
    expect(await app.isFullWeb()).toBe(false);
    expect(await app.appVersion()).toBe("5.2.0");

    // An app that doesn't know its version is reported as 4.0.0.
    const unaware = await openApp(oldApp({ "Device.getInfo": { appVersion: null } }).bridge);
    expect(await unaware.appVersion()).toBe("4.0.0");
  });
});

describe("device operations", () => {
  const answers = {
    "Browser.open": undefined,
    "Filesystem.rmdir": undefined,
    "Geolocation.watchPosition": "watch-1",
    "Geolocation.clearWatch": undefined,
    "Share.share": {},
  };

  // Both bridges have to yield the very same list of calls, though they are built differently.
  it.each([
    ["newer", modernApp],
    ["oldest", oldApp],
  ])("reach the same facilities on the %s bridge", async (_, createApp) => {
    const { bridge, calls } = createApp(answers);
    const app = await openApp(bridge);
    const listener = vi.fn();

    await app.browserOpenUrl("https://example.com");
    // A path alone means nothing outside the page, so the page's origin is expected in front of
    // it; a full address passes unchanged.
    await app.browserOpenUrl("/v2.0/files/7");
    await app.clearFileCache();
    const options = { enableHighAccuracy: true, maximumAge: 10000, timeout: 10000 };
    // The id is the bridge's answer, "watch-1", and has to come back in the call that ends the
    // watch.
    const id = await app.geolocationWatchPosition(options, listener);
    await app.geolocationClearWatch(id);
    await app.share({ title: "Lease", url: "/v2.0/files/7" });

    // Compares the whole list, so the order counts and an extra native call would fail the test.
    expect(calls).toEqual([
      ["Browser.open", { url: "https://example.com" }],
      ["Browser.open", { url: `${window.location.origin}/v2.0/files/7` }],
      [
        "Filesystem.rmdir",
        { path: "com.example.graindelzuvu", directory: "CACHE", recursive: true },
      ],
      ["Geolocation.watchPosition", options, listener],
      ["Geolocation.clearWatch", { id: "watch-1" }],
      ["Share.share", { title: "Lease", url: `${window.location.origin}/v2.0/files/7` }],
    ]);
  });
});

describe("push notifications and signing out", () => {
  it("are done by the web code in the full-web generation", async () => {
    const { bridge, calls } = modernApp({
      ...fullWeb,
      "CapacitorCookies.clearAllCookies": undefined,
      "Preferences.clear": undefined,
    });
    const app = await openApp(bridge);
    const pushCalls = pushService();

    // Signing in before the launch starts the service itself; the later configuring must not start
    // it again, hence the single "initialize" below.
    await app.mobileNotificationLogIn(user);
    // The launch of the app may come later.
    app.oneSignalConfigure();
    await app.requestNotificationPermission();
    await app.logoutMobileUser();

    expect(pushCalls).toEqual([
      'initialize ""',
      'login "123"',
      'addEmail "ada@example.com"',
      'addTags {"email":"ada@example.com","external_user_id":123,"gz_user_id":123,"user_enterprise_id":456}',
      "optIn",
      "optOut",
      "logout",
    ]);
    // Polled for, since the clearing may still be under way when the sign-out resolves.
    await vi.waitFor(() => expect(calls.map(([name]) => name)).toContain("Preferences.clear"));
    expect(calls.map(([name]) => name)).toContain("CapacitorCookies.clearAllCookies");

    // The session's cookie goes even if the push service fails.
    window.plugins = undefined;
    // Emptied in place because the bridge goes on writing to this same array. Calls from the first
    // sign-out would otherwise satisfy the check.
    calls.length = 0;
    await app.logoutMobileUser();
    expect(calls.map(([name]) => name)).toContain("CapacitorCookies.clearAllCookies");
  });

  it("go through our own plugin below it", async () => {
    const { bridge, calls } = modernApp({
      ...makersPlugin,
      "GraindelZuvu.logoutUser": "signed out",
      "GraindelZuvu.requestNotificationPermission": undefined,
    });
    const app = await openApp(bridge);

    await expect(app.mobileNotificationLogIn(user)).rejects.toThrow(
      "Not implemented in this mobile version",
    );
    // Resolves without waiting for the plugin's answer; the call is looked for after the next
    // await.
    await app.requestNotificationPermission();
    expect(await app.logoutUser()).toBe("signed out");
    expect(calls.map(([name]) => name)).toContain("GraindelZuvu.requestNotificationPermission");
  });

  it("go through the registered plugins of the oldest apps, where they exist", async () => {
    // The failure must not reach the caller: `logoutMobileUser` below still has to resolve.
    const logoutUser = vi.fn().mockRejectedValue(new Error("no network"));
    const requestNotificationPermission = vi.fn();
    const app = await openApp(
      oldApp({}, { User: { logoutUser }, MobileNotification: { requestNotificationPermission } })
        .bridge,
    );
    await app.requestNotificationPermission();
    await app.logoutMobileUser();
    expect(requestNotificationPermission).toHaveBeenCalledOnce();
    expect(logoutUser).toHaveBeenCalledOnce();

    // With no plugin registered, both requests end quietly.
    const bare = await openApp(oldApp({}).bridge);
    await bare.requestNotificationPermission();
    expect(await bare.logoutUser()).toBeUndefined();
  });
});

it("ignores listeners without an event name inside the phone app", async () => {
  const methods = ["addEventListener", "removeEventListener"] as const;
  // The patch replaces these functions on the shared page objects, so the originals are kept and
  // put back at the end for whatever runs later.
  const kept = [document, window].flatMap((target) =>
    methods.map((method) => ({ target, method, original: target[method] })),
  );
  const native = vi.fn();
  // Set before the patch, which wraps the function it finds at that moment.
  document.addEventListener = native;
  const app = await openApp(modernApp(fullWeb).bridge);
  app.mobilePatchEventListeners();

  const handler = () => {};
  document.addEventListener("", handler);
  document.addEventListener(null as unknown as string, handler);
  document.addEventListener("resume", handler, { once: true });
  expect(native.mock.calls).toEqual([["resume", handler, { once: true }]]);

  for (const { target, method, original } of kept) target[method] = original;
});
