/*
 * Checks when ToastHost shows, replaces and removes notices, using fake timers so that seconds
 * pass at once. Notices are sent through the "toast" channel or the notify function of the same
 * module, and read back from the page by their role. The state behind them outlives a single
 * rendering, so each test has to end with its timers run out.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";
import { EventChannel, notify as notifyOf } from "@/lib/channel";
import { NOTIFICATION_DISMISS } from "@/lib/metrics";
import { ToastHost } from "./ToastHost";

beforeEach(() => {
  vi.useFakeTimers();
});
// Pending timers must run before the real ones return, or a wait left by one test could delay the
// first notice of the next. They may change what is drawn, hence act.
afterEach(() => {
  act(() => {
    vi.runAllTimers();
  });
  vi.useRealTimers();
  vi.restoreAllMocks();
});

/**
 * The kind of notice comes from the event's name. Toast would throw on the status "bad", so it
 * must not get through to it.
 */
const notify = (message: string, event = "warn") =>
  act(() => {
    EventChannel.getChannel("toast").fire(event, { message, status: "bad", id: 1 });
  });

/**
 * Removes the word that the cross adds to the text; undefined means that no notice is shown.
 */
const shownText = () =>
  (screen.queryByRole("alert") ?? screen.queryByRole("status"))?.textContent?.replace("Close", "");

/** Fires a notice at each of the times and reads what is shown, whenever that changes. */
const play = (times: number[]) => {
  // Starts empty, and so does the page, so a time without a notice at the start isn't recorded.
  const changes: [time: number, text: string | undefined][] = [];
  // Times must be multiples of 100 below 17,000, or they are never fired. The last change expected
  // below is at 16,100.
  for (let time = 0; time < 17_000; time += 100) {
    if (times.includes(time)) notify(`at ${time}`);
    const text = shownText();
    if (text !== changes.at(-1)?.[1]) changes.push([time, text]);
    act(() => {
      vi.advanceTimersByTime(100);
    });
  }
  return changes;
};

// A notice stays for 5000 ms, and of several waiting only the latest is shown, 5100 ms after the
// first. After one fired at 1000, a notice at 6000 comes too soon and waits until 11,100, while
// one at 6200 is 5200 ms later and replaces at once what is on the screen.
describe("the schedule", () => {
  it.each([
    [[0], [[0, "at 0"], [5000]]],
    [
      [0, 1000],
      [[0, "at 0"], [5000], [5100, "at 1000"], [10100]],
    ],
    [
      [0, 1000, 2000],
      [[0, "at 0"], [5000], [5100, "at 2000"], [10100]],
    ],
    [
      [0, 6000],
      [[0, "at 0"], [5000], [6000, "at 6000"], [11000]],
    ],
    [
      [0, 1000, 6000],
      [[0, "at 0"], [5000], [5100, "at 1000"], [10100], [11100, "at 6000"], [16100]],
    ],
    [
      [0, 1000, 6200],
      [[0, "at 0"], [5000], [5100, "at 1000"], [6200, "at 6200"], [11200]],
    ],
  ])("of notices at %j ms", (times, expected) => {
    render(<ToastHost />);
    // Pads [5000] to [5000, undefined], as toEqual tells arrays of different lengths apart.
    expect(play(times)).toEqual(expected.map(([time, text]) => [time, text]));
  });
});

it("closes by its cross, reports that, and lets the next notice wait", () => {
  const track = vi.spyOn(NOTIFICATION_DISMISS, "track").mockImplementation(() => {});
  render(<ToastHost />);
  notify("Saved", "success");
  act(() => {
    vi.advanceTimersByTime(1000);
  });
  fireEvent.click(screen.getByRole("button", { name: "Close" }));
  expect(shownText()).toBeUndefined();
  expect(track.mock.calls).toEqual([[{ message: "Saved" }]]);

  // Fired at 1000, it waits although the screen is empty: 1000 + 4099 is 5099, one short of the
  // 5100 ms counted from "Saved".
  notify("Not saved", "error");
  act(() => {
    vi.advanceTimersByTime(4099);
  });
  expect(shownText()).toBeUndefined();
  act(() => {
    vi.advanceTimersByTime(1);
  });
  expect(shownText()).toBe("Not saved");
});

it("takes back what is no longer true, shown or still waiting", () => {
  render(<ToastHost />);
  const takeBack: (() => void)[] = [];
  act(() => {
    takeBack.push(notifyOf("First failure"), notifyOf("Second failure"));
  });
  expect(shownText()).toBe("First failure");
  act(() => {
    for (const settle of takeBack) settle();
  });
  expect(shownText()).toBeUndefined();
  // Goes past the 5100 ms at which the second notice would have had its turn.
  act(() => {
    vi.advanceTimersByTime(6000);
  });
  expect(shownText()).toBeUndefined();
});

it("tells at once how another try went, when the notice of the last is taken back", () => {
  render(<ToastHost />);
  act(() => notifyOf("No answer")());
  // Neither withdrawn notice may leave a wait behind, so the third is shown without any time
  // passing.
  act(() => {
    const takeBack = notifyOf("No access");
    notifyOf("Also saved");
    takeBack();
  });
  expect(shownText()).toBe("Also saved");
});

it("still tells when the page has been drawn anew", () => {
  const { unmount } = render(<ToastHost />);
  notify("Saved");
  unmount();
  render(<ToastHost />);
  expect(shownText()).toBe("Saved");
  act(() => {
    vi.advanceTimersByTime(5000);
  });
  expect(shownText()).toBeUndefined();
});
