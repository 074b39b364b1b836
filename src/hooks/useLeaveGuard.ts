import { useEffect, useRef } from "react";
import { History } from "@/lib/history";

/** Goes where the user was about to go. */
const goTo = (hash: string) => {
  if (hash === History.crumbs.at(-2)) History.back();
  else window.location.hash = hash;
};

interface Guard {
  /** Rejects when the user wants to stay. */
  ask: () => Promise<void>;
  /** Ends the saving that is still under way. */
  giveUp: () => void;
  /** Where the page stood when the changes began. */
  fragment: string;
  hash: string;
}

/** One for each page and window with unsaved changes. */
const guards = new Set<Guard>();

let isAsking = false;

/** Ends the waiting for an answer. */
let goOn = () => {};

const release = (guard: Guard) => {
  if (guards.delete(guard) && !guards.size) goOn();
};

const askAll = async () => {
  // A form above another one has the same question.
  for (const ask of new Set([...guards].map((guard) => guard.ask))) await ask();
  for (const guard of guards) guard.giveUp();
};

/**
 * Before the program itself leads away, as by a list of pages. Rejects when the user wants to stay.
 * What is saved meanwhile needs no answer: the question goes with the page.
 */
export const askToLeave = (): Promise<void> => {
  const saved = new Promise<void>((resolve) => {
    goOn = resolve;
  });
  return Promise.race([askAll(), saved]);
};

const hold = () => {
  const target = window.location.hash;
  const isLeft = ({ fragment, hash }: Guard) => target !== hash && History.fragment === fragment;
  const guard = [...guards].find(isLeft);
  if (!guard) return;
  window.location.hash = guard.hash;
  if (isAsking) return;
  isAsking = true;
  askToLeave()
    .then(
      () => {
        guards.clear();
        goTo(target);
      },
      () => {},
    )
    .finally(() => {
      isAsking = false;
    });
};

/**
 * Asks also those who leave by the browser's own buttons or by a swipe. The address has changed by
 * then; it is put right before a route follows it. `ask` rejects when they want to stay. When
 * they go, a save on its way is given up: it must neither store what they discard, nor lead them back.
 * Returns a function that lets them go.
 */
export const useLeaveGuard = (
  isUnsaved: boolean,
  ask: () => Promise<void>,
  giveUp: () => void = () => {},
) => {
  const guard = useRef<Guard>({ ask, fragment: "", giveUp, hash: "" });
  useEffect(() => {
    guard.current.ask = ask;
    guard.current.giveUp = giveUp;
  });

  useEffect(() => {
    if (!isUnsaved) return;
    const own = guard.current;
    own.fragment = History.fragment;
    own.hash = window.location.hash;
    guards.add(own);
    window.addEventListener("popstate", hold);
    return () => release(own);
  }, [isUnsaved]);

  return () => release(guard.current);
};

/** Lets the browser ask before it closes or reloads the page, which also cuts off a running save. */
export const useUnloadWarning = (isNeeded: boolean) =>
  useEffect(() => {
    if (!isNeeded) return;
    const warn = (event: BeforeUnloadEvent) => event.preventDefault();
    window.addEventListener("beforeunload", warn);
    return () => window.removeEventListener("beforeunload", warn);
  }, [isNeeded]);
