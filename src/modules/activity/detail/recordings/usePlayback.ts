import { useEffect, useState } from "react";
import {
  advance,
  beginPlayback,
  type Playback,
  pressControl,
  type Recording,
  seek,
} from "./playback";

/** A page in the background is drawn no more; the machine waits there, in place of running ahead. */
const LONGEST_STEP = 250;

/** Plays a recording for as long as it is on the screen. */
export const usePlayback = (recording: Recording) => {
  const { frames } = recording;
  const [playback, setPlayback] = useState<Playback>(() => beginPlayback(recording));
  const isPlaying = playback.state === "playing";

  useEffect(() => {
    if (!isPlaying) return;
    let last: number | undefined;
    const draw = (now: number) => {
      const step = Math.min(now - (last ?? now), LONGEST_STEP);
      last = now;
      setPlayback((current) => advance(current, frames, step));
      request = requestAnimationFrame(draw);
    };
    let request = requestAnimationFrame(draw);
    return () => cancelAnimationFrame(request);
  }, [frames, isPlaying]);

  return {
    playback,
    pressControl: () => setPlayback((current) => pressControl(current, frames)),
    seek: (time: number) => setPlayback(seek(frames, time)),
  };
};
