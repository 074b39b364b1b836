import { act } from "@testing-library/react";
import { onTestFinished, vi } from "vitest";

/**
 * The tests' page is never laid out, so nothing comes into view by itself. From here on a test says
 * what does, until it ends.
 */
export const openViewport = () => {
  const watched = new Map<Element, IntersectionObserverCallback>();

  class Observer implements IntersectionObserver {
    readonly root = null;
    readonly rootMargin: string;
    readonly scrollMargin = "0px";
    readonly thresholds = [0];

    constructor(
      private readonly report: IntersectionObserverCallback,
      { rootMargin = "0px" }: IntersectionObserverInit = {},
    ) {
      this.rootMargin = rootMargin;
    }

    observe(element: Element) {
      watched.set(element, this.report);
    }
    unobserve(element: Element) {
      watched.delete(element);
    }
    disconnect() {
      for (const [element, report] of watched) if (report === this.report) watched.delete(element);
    }
    takeRecords() {
      return [];
    }
  }

  vi.stubGlobal("IntersectionObserver", Observer);
  onTestFinished(() => {
    vi.unstubAllGlobals();
  });

  const move = (place: Element, isIntersecting: boolean) =>
    act(async () => {
      for (const [target, report] of [...watched]) {
        if (!place.contains(target)) continue;
        const entry = { target, isIntersecting } as IntersectionObserverEntry;
        report([entry], new Observer(report));
      }
    });

  return {
    /** Brings everything inside an element into view. */
    show: (place: Element = document.body) => move(place, true),
    hide: (place: Element = document.body) => move(place, false),
  };
};
