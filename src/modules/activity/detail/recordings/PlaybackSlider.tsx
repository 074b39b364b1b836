/*
 * Turns pointer and key input on a track into moments of a recording. It keeps no position of its
 * own: each move is reported through onChange, and the handle follows once the caller passes the
 * new time back. Pointer places and key steps both go through the same clamp, so a reported moment
 * stays between first and last.
 */
import type { KeyboardEvent, PointerEvent } from "react";

interface PlaybackSliderProps {
  /** Counts seconds since 1970, as the others do. */
  first: number;
  last: number;
  time: number;
  /** The moment in words. */
  label: string;
  onChange: (time: number) => void;
}

/** What a key adds, in hundredths of the recording. */
const steps: Record<string, number> = {
  ArrowDown: -1,
  ArrowLeft: -1,
  ArrowRight: 1,
  ArrowUp: 1,
  End: 100,
  Home: -100,
  PageDown: -10,
  PageUp: 10,
};

/** Moves through a recording, by mouse, finger or key. */
export const PlaybackSlider = ({ first, label, last, onChange, time }: PlaybackSliderProps) => {
  const clamp = (moment: number) => Math.min(Math.max(moment, first), last);

  const follow = ({ clientX, currentTarget }: PointerEvent) => {
    const { left, width } = currentTarget.getBoundingClientRect();
    // On a track 200 pixels wide, a pointer 50 pixels from the left in a recording from 0 to 70
    // gives 17.5.
    onChange(clamp(first + ((clientX - left) / width) * (last - first)));
  };
  const press = (event: PointerEvent) => {
    if (event.button !== 0) return;
    // Capturing keeps the moves coming to the track when the pointer leaves it, and marks for drag
    // that a press is under way.
    event.currentTarget.setPointerCapture(event.pointerId);
    follow(event);
  };
  const drag = (event: PointerEvent) => {
    if (event.currentTarget.hasPointerCapture(event.pointerId)) follow(event);
  };
  const pressKey = (event: KeyboardEvent) => {
    const step = steps[event.key];
    // Other keys, such as Tab, keep their usual effect.
    if (!step) return;
    event.preventDefault();
    onChange(clamp(time + (step / 100) * (last - first)));
  };

  // Time 40 between 0 and 70 gives about 57%. The 1 avoids dividing zero by zero when both ends
  // are the same moment.
  const position = `${(100 * (clamp(time) - first)) / (last - first || 1)}%`;
  return (
    <div
      aria-label="Position"
      aria-valuemax={last}
      aria-valuemin={first}
      aria-valuenow={clamp(time)}
      aria-valuetext={label}
      className="playback-track"
      onKeyDown={pressKey}
      onPointerDown={press}
      onPointerMove={drag}
      role="slider"
      tabIndex={0}
    >
      <div className="playback-control-track" />
      <div className="playback-control-progress" style={{ width: position }} />
      <div className="playback-slider-handle" style={{ left: position }} />
    </div>
  );
};
