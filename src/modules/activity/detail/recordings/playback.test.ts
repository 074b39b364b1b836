/*
 * Checks the playback as plain functions, without a clock or a screen: milliseconds are handed to
 * advance, and the returned state is compared. Most cases share frames at 0, 10 and 70 seconds,
 * whose legs last 50 and 3000 milliseconds. The last table checks how durations are written, with
 * hours left to the default and then forced.
 */
import { describe, expect, it } from "vitest";
import { formatDuration } from "./formatDuration";
import { advance, beginPlayback, type Playback, pressControl, seek } from "./playback";

const frameAt = (time: number) => ({ ha: null, lat: 42, lng: -93 + time / 1000, speed: 2, time });
const framesAt = (...times: number[]) => times.map(frameAt);
const toRecording = (frames: ReturnType<typeof framesAt>) => ({
  averageSpeed: 2,
  duration: 70,
  frames,
  id: 1,
  inProgress: false,
  last: "1970-01-01T00:01:10.000Z",
  start: "1970-01-01T00:00:00.000Z",
});

/**
 * Pressing in the initial state puts the machine at the first frame, so milliseconds given to
 * advance count from there.
 */
const play = (frames: ReturnType<typeof framesAt>) =>
  pressControl(beginPlayback(toRecording(frames)), frames);

describe("a playback", () => {
  const frames = framesAt(0, 10, 70);

  it("runs twenty times faster than the machine, after a short first leg", () => {
    // The first leg takes 50 milliseconds whatever its length, so 25 is halfway to second 10. The
    // second takes 60 times 50, so 1550 is halfway from 10 to 70, and 3050 is the end.
    const shown = [0, 25, 50, 1550, 3049, 3050].map((milliseconds) => {
      const { state, time } = advance(play(frames), frames, milliseconds);
      return [state, Math.round(time)];
    });
    expect(shown).toEqual([
      ["playing", 0],
      ["playing", 5],
      ["playing", 10],
      ["playing", 40],
      ["playing", 70],
      ["finished", 70],
    ]);
  });

  it("stops where it is, and then repeats the interrupted leg", () => {
    const paused = pressControl(advance(play(frames), frames, 1550), frames);
    expect(paused).toMatchObject({ state: "paused", time: 40 });
    // Unless it is playing, advance returns the very same object, hence toBe.
    expect(advance(paused, frames, 500)).toBe(paused);
    // Pressing again sets underway to 0, so time falls from 40 back to the frame at 10.
    expect(pressControl(paused, frames)).toMatchObject({ state: "playing", reached: 2, time: 10 });
  });

  it.each<[string, number[], number, Partial<Playback>]>([
    ["between two frames", [0, 10, 70, 80], 30, { state: "paused", reached: 2 }],
    ["before the second frame", [0, 10, 70], 9, { state: "paused", reached: 1 }],
    ["after the last frame but one", [0, 10, 70], 10, { state: "finished", reached: 2 }],
    ["of a recording with two frames", [0, 600], 0, { state: "finished", reached: 1 }],
  ])("can be moved to a moment %s", (_, times, time, expected) => {
    // A seek counts as finished when fewer than two frames lie ahead: with three frames, reaching
    // one pauses and reaching two finishes. The time asked for is kept even then.
    expect(seek(framesAt(...times), time)).toEqual({ underway: 0, time, ...expected });
  });

  it("starts again from its end", () => {
    expect(pressControl(seek(frames, 70), frames)).toMatchObject({ state: "playing", time: 0 });
  });

  it("has nothing to play of a single frame", () => {
    // The single frame is reached at once, and no leg follows it.
    expect(play(framesAt(5))).toMatchObject({ state: "finished", time: 5 });
  });

  it("passes frames of the same moment", () => {
    const standing = framesAt(0, 10, 10, 10, 20);
    // The first leg uses 50 of the 300 milliseconds and the two legs of no length use none. The
    // remaining 250 are half of the 500 for the last leg, hence 15.
    expect(advance(play(standing), standing, 300)).toMatchObject({ reached: 4, time: 15 });
  });
});

it.each([
  [307, "5:07", "0:05:07"],
  [3907, "1:05:07", "1:05:07"],
  [90_000, "25:00:00", "25:00:00"],
  [-3, "0:00", "0:00:00"],
])("tells %i seconds as %s or %s", (seconds, short, long) => {
  expect(formatDuration(seconds)).toBe(short);
  expect(formatDuration(seconds, { withHours: true })).toBe(long);
});
