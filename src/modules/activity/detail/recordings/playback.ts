import type { AARRecordingFragment } from "@/collection/graphql/generated";

export type Recording = AARRecordingFragment;
export type Frame = Recording["frames"][number];

/** How far a recording has been played. */
export interface Playback {
  state: "initial" | "playing" | "paused" | "finished";
  /** How many frames the machine has reached. */
  reached: number;
  /** Milliseconds since it left the last of them. */
  underway: number;
  /** The recorded moment that is shown, in seconds since 1970. */
  time: number;
}

/** Twenty times faster than the machine. */
const MILLISECONDS_A_SECOND = 50;

/** How long the way from the last reached frame to the next one is shown. */
const getLegLength = (frames: readonly Frame[], reached: number): number =>
  // A machine may have stood long before it set off.
  reached === 1
    ? MILLISECONDS_A_SECOND
    : MILLISECONDS_A_SECOND * (frames[reached].time - frames[reached - 1].time);

export const beginPlayback = ({ start }: Recording): Playback => ({
  state: "initial",
  reached: 0,
  underway: 0,
  time: Math.floor(Date.parse(start) / 1000),
});

/** Plays on for some milliseconds. */
export const advance = (
  playback: Playback,
  frames: readonly Frame[],
  milliseconds: number,
): Playback => {
  if (playback.state !== "playing") return playback;
  let { reached } = playback;
  let underway = playback.underway + milliseconds;
  while (reached < frames.length && underway >= getLegLength(frames, reached)) {
    underway -= getLegLength(frames, reached);
    reached++;
  }
  const { time } = frames[reached - 1];
  if (reached === frames.length) return { state: "finished", reached, underway: 0, time };
  const share = underway / getLegLength(frames, reached);
  return { ...playback, reached, underway, time: time + share * (frames[reached].time - time) };
};

/** Pauses, plays on from the last reached frame, or plays from the start. */
export const pressControl = (playback: Playback, frames: readonly Frame[]): Playback => {
  const { reached, state } = playback;
  if (state === "playing") return { ...playback, state: "paused" };
  const first = state === "paused" ? reached : 1;
  return advance({ ...playback, state: "playing", reached: first, underway: 0 }, frames, 0);
};

/** Shows a moment between the first frame and the last one. */
export const seek = (frames: readonly Frame[], time: number): Playback => {
  const reached = frames.filter((frame) => frame.time <= time).length;
  return {
    state: reached > frames.length - 2 ? "finished" : "paused",
    reached,
    underway: 0,
    time,
  };
};

/** Where the machine is, as longitude and latitude; nowhere before the first play. */
export const getMachinePosition = (
  { reached, underway }: Playback,
  frames: readonly Frame[],
): [longitude: number, latitude: number] | undefined => {
  const last = frames[reached - 1];
  if (!last) return undefined;
  if (!underway) return [last.lng, last.lat];
  const next = frames[reached];
  const share = underway / getLegLength(frames, reached);
  return [last.lng + share * (next.lng - last.lng), last.lat + share * (next.lat - last.lat)];
};
