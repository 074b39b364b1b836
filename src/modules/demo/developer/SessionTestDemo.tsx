/*
 * Tests three stores under one key: each row tells whether a value is there and has a button that
 * adds or clears it. The two browser stores are read synchronously, while the app's store answers
 * by promise and is undefined in between. Both hooks return the same pair of state and write
 * function, so one row component serves all three.
 */
import { useEffect, useState, useSyncExternalStore } from "react";
import { Button } from "@/components/ro-ru/button";
import { Stack } from "@/components/ro-ru/page";
import { storage } from "@/lib/storage";
import { Section } from "./Section";

const KEY = "KFJY-5688-owdurhx";
/** Lets the tester see that this store answers later. */
const DELAY = 500;

type Write = (value: "true" | null) => void;

const onStorage = (redraw: () => void) => {
  window.addEventListener("storage", redraw);
  return () => window.removeEventListener("storage", redraw);
};

const useBrowserStore = (store: Storage): [isSet: boolean, write: Write] => {
  // React reads this again after each storage event and draws only if the boolean has changed.
  // Both browser stores listen to the same event, so a write to one also makes the other look,
  // without effect. A snapshot that was a new object each time would never compare as equal.
  const isSet = useSyncExternalStore(onStorage, () => Boolean(store.getItem(KEY)));
  const write: Write = (value) => {
    if (value) store.setItem(KEY, value);
    else store.removeItem(KEY);
    // Browsers tell other tabs only.
    window.dispatchEvent(new StorageEvent("storage"));
  };
  return [isSet, write];
};

/** `isSet` is undefined until the store has answered. */
const useAppStore = (): [isSet: boolean | undefined, write: Write] => {
  const [isSet, setIsSet] = useState<boolean>();
  // The delay starts when the store has answered, so "Loading..." stays for at least half a
  // second. The value "true" then gives Yes, and null gives No.
  const showLater = (value: unknown) => setTimeout(() => setIsSet(Boolean(value)), DELAY);
  // The store reports its failures by itself.
  const ignore = () => {};

  // biome-ignore lint/correctness/useExhaustiveDependencies: is read once
  useEffect(() => {
    storage.getItem(KEY).then(showLater, ignore);
  }, []);
  const write: Write = (value) => {
    // Undefined disables the button until the write has resolved and the delay has passed, so no
    // second write can start from this row meanwhile. Clearing also goes through setItem, with
    // null as the value.
    setIsSet(undefined);
    storage.setItem(KEY, value).then(() => showLater(value), ignore);
  };
  return [isSet, write];
};

interface StoreTestProps {
  store: string;
  isSet: boolean | undefined;
  write: Write;
}

const StoreTest = ({ isSet, store, write }: StoreTestProps) => {
  // Undefined and false have to be kept apart: the first means no answer yet, the second an answer
  // without a value, which offers "Add to storage".
  const isLoading = isSet === undefined;
  const action = isSet ? "Clear" : "Add to storage";
  return (
    <div>
      <p>
        Test value in {store}? <strong>{isLoading ? "Loading..." : isSet ? "Yes" : "No"}</strong>
      </p>
      <Button disabled={isLoading} onClick={() => write(isSet ? null : "true")} size="sm">
        {isLoading ? "Loading..." : action}
      </Button>
    </div>
  );
};

/** Whether the three stores of the browser keep what they are given. */
export const SessionTestDemo = () => {
  const [isInLocal, writeLocal] = useBrowserStore(window.localStorage);
  const [isInSession, writeSession] = useBrowserStore(window.sessionStorage);
  const [isInApp, writeApp] = useAppStore();
  return (
    <Section title="ZUVU-8493 session test">
      <Stack>
        <StoreTest isSet={isInLocal} store="localStorage" write={writeLocal} />
        <StoreTest isSet={isInSession} store="sessionStorage" write={writeSession} />
        <StoreTest isSet={isInApp} store="indexedDB" write={writeApp} />
      </Stack>
    </Section>
  );
};
