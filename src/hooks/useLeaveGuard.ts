import { useEffect, useEffectEvent, useRef } from "react";
import { History } from "@/lib/history";

/** Goes where the user was about to go. */
const goTo = (hash: string) => {
  if (hash === History.crumbs.at(-2)) History.back();
  else window.location.hash = hash;
};

/** What the pages and windows with unsaved changes ask. */
const questions = new Set<() => Promise<void>>();

/** One question at a time, also where a form stands above another one. */
let isAsking = false;

/** Before the program itself leads away, as by a list of pages. Rejects when the user wants to stay. */
export const askToLeave = async (): Promise<void> => {
  for (const ask of questions) await ask();
};

/**
 * Asks also those who leave by the browser's own buttons or by a swipe. The address has changed by
 * then; it is put right before a route follows it. `ask` rejects when they want to stay. Returns a
 * function that lets them go.
 */
export const useLeaveGuard = (isUnsaved: boolean, ask: () => Promise<void>) => {
  const askFirst = useEffectEvent(ask);
  const release = useRef(() => {});

  useEffect(() => {
    if (!isUnsaved) return;
    const { hash } = window.location;
    const { fragment } = History;

    const hold = () => {
      const target = window.location.hash;
      const isMovedByProgram = History.fragment !== fragment;
      if (target === hash || isMovedByProgram) return;
      window.location.hash = hash;
      if (isAsking) return;
      isAsking = true;
      askFirst()
        .then(
          () => {
            release.current();
            goTo(target);
          },
          () => {},
        )
        .finally(() => {
          isAsking = false;
        });
    };

    const question = () => askFirst();
    questions.add(question);
    release.current = () => {
      questions.delete(question);
      window.removeEventListener("popstate", hold);
    };
    window.addEventListener("popstate", hold);
    return release.current;
  }, [isUnsaved]);

  return () => release.current();
};

/** Lets the browser ask before it closes or reloads the page, which also cuts off a running save. */
export const useUnloadWarning = (isNeeded: boolean) =>
  useEffect(() => {
    if (!isNeeded) return;
    const warn = (event: BeforeUnloadEvent) => event.preventDefault();
    window.addEventListener("beforeunload", warn);
    return () => window.removeEventListener("beforeunload", warn);
  }, [isNeeded]);
