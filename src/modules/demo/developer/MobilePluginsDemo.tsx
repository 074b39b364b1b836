/*
 * Draws groups of buttons, each of which makes one call to the mobile layer and shows the outcome
 * in a dialog or in the console. A nested record describes the groups, and the markup is made from
 * it, so a new call needs only a new entry. Calls wrapped in the shared helper log their failures
 * instead of rejecting. The geolocation buttons share the id of the running watch, which is also
 * used to end it when the page is left.
 */
import { useEffect, useRef } from "react";
import { Button } from "@/components/ro-ru/button";
import { Cluster, Stack } from "@/components/ro-ru/page";
import { useAuth } from "@/context/auth";
import { contactSettings } from "@/lib/settings";
import {
  browserOpenUrl,
  cookiesClearAll,
  deviceGetInfo,
  directoryCache,
  fileDelete,
  fileStat,
  fileWrite,
  geolocationClearWatch,
  geolocationWatchPosition,
  oneSignalInfo,
  oneSignalLogIn,
  oneSignalLogOut,
  oneSignalOptIn,
  requestNotificationPermission,
  share,
} from "@/mobile";
import { showAppDeprecated } from "@/mobile/forced-update";
import { alert } from "@/ui/dialogs";

/**
 * Strings go in as they are and other values as JSON, joined by spaces: "Stat file:" and { size:
 * 14 } become Stat file: {"size":14}.
 */
const show = (...parts: unknown[]) =>
  alert({
    message: parts
      .map((part) => (typeof part === "string" ? part : JSON.stringify(part)))
      .join(" "),
  });

/** Calls the phone, and writes a failure to the console after the text. */
const attempt = async (failureText: string, call: () => Promise<unknown>) => {
  // The await brings rejections into the catch, along with errors thrown by the call itself. The
  // returned promise therefore fulfils even after a failure, which matters because the callers
  // don't look at it.
  try {
    await call();
  } catch (error) {
    console.error(failureText, error);
  }
};

/**
 * The three file buttons work on this same file, so stat and delete presuppose an earlier write.
 * The directory is asked for at each press, not when the module loads.
 */
const testFile = () => ({ directory: directoryCache(), path: "text.txt" });
const watchOptions = { enableHighAccuracy: true, maximumAge: 10_000, timeout: 10_000 };

/** A button for each call to the phone app around this program. */
export const MobilePluginsDemo = () => {
  const { currentUser } = useAuth();
  // A ref and not state: nothing drawn depends on the id, and the cleanup must read the latest
  // one. Since the effect runs once, a state value captured in it would stay the one of the first
  // render.
  const watchId = useRef("");
  useEffect(
    () => () => {
      // Nobody could end the watch once its id is gone.
      if (watchId.current)
        attempt("Unable to clear watch:", () => geolocationClearWatch(watchId.current));
    },
    [],
  );

  // The outer keys become the headings and the inner keys the button texts, in the order written
  // here. The record is built anew at each render, so its functions see the current user.
  const plugins: Record<string, Record<string, () => unknown>> = {
    "App Update Plugin": { "Trigger showAppDeprecated()": () => showAppDeprecated() },
    "OneSignal Plugin": {
      "Trigger oneSignalInfo()": () => show(oneSignalInfo()),
      "Trigger oneSignalLogIn()": () => currentUser && oneSignalLogIn(currentUser),
      "Trigger oneSignalLogOut()": oneSignalLogOut,
      "Trigger oneSignalOptIn()": oneSignalOptIn,
    },
    "Device Plugin": { "GET INFO": async () => console.log(await deviceGetInfo()) },
    "Browser Plugin": { "OPEN URL": () => browserOpenUrl(contactSettings.websiteUrl) },
    "Filesystem Plugin": {
      "Trigger fileDelete()": () =>
        attempt("Unable to delete file:", async () => {
          await fileDelete(testFile());
          show("Deleted file");
        }),
      "Trigger fileStat()": () =>
        attempt("Unable to stat file:", async () => show("Stat file:", await fileStat(testFile()))),
      "Trigger fileWrite()": () =>
        attempt("Unable to write file:", async () => {
          const content = { data: "This is a test", encoding: "utf8", recursive: true };
          show("Wrote file:", await fileWrite({ ...testFile(), ...content }));
        }),
    },
    "Geolocation Plugin": {
      "Trigger clearWatch()": () =>
        attempt("Unable to clear watch:", async () => {
          await geolocationClearWatch(watchId.current);
          show("triggerGeolocationClearWatch");
        }),
      "Trigger watchPosition()": () =>
        attempt("Unable to watch position:", async () => {
          // The id is known only once the call has resolved, while positions come through the
          // callback. A report without coordinates is skipped.
          watchId.current = await geolocationWatchPosition(watchOptions, (position) => {
            if (position?.coords) console.log("COORDS: ", position.coords);
          });
        }),
    },
    "Share Plugin": {
      SHARE: () => attempt("", async () => show(await share({ text: "Just Text 2" }))),
    },
    "Mobile Notification Plugin Buttons": {
      "Trigger requestNotificationPermission() Method": async () =>
        console.log(await requestNotificationPermission()),
    },
    "Cookies Plugin": {
      "Trigger cookiesClearAll()": async () => {
        // The message waits for the call, so it appears only after the cookies call has succeeded.
        await cookiesClearAll();
        show("CLEARED COOKIES");
      },
    },
  };

  // Some of the calls return promises and others plain values or nothing; void drops the result in
  // each case.
  return (
    <Stack>
      {Object.entries(plugins).map(([heading, calls]) => (
        <div key={heading}>
          <h2>{heading}</h2>
          <Cluster style={{ flexWrap: "wrap" }}>
            {Object.entries(calls).map(([text, call]) => (
              <Button key={text} onClick={() => void call()}>
                {text}
              </Button>
            ))}
          </Cluster>
        </div>
      ))}
    </Stack>
  );
};
