/*
 * Plays a recording as a machine moving over the picture of its field. The outer component gets
 * hold of the recording and waits or gives up if there is none to show; the inner one runs the
 * playback. There usePlayback holds the state, and the button and the slider change it through
 * pressControl and seek. The path, the clock, the slider and the elapsed time are drawn from that
 * one state, so they move together.
 */
import dayjs from "dayjs";
import { LoadingWrapper } from "@/components/ro-ru/feedback";
import { formatDuration } from "./formatDuration";
import { MachinePath } from "./MachinePath";
import { PlaybackSlider } from "./PlaybackSlider";
import type { Playback, Recording } from "./playback";
import "./playback.css";
import { useActivityRecording } from "./useActivityRecording";
import { usePlayback } from "./usePlayback";

interface PlaybackWindowProps {
  /** The address of the field's picture from above. */
  previewUrl: string;
  recording: Recording;
  /** The side of the square, in pixels. */
  size: number;
}

/**
 * Shared by the initial and the paused state, which look the same to the user though pressControl
 * treats them differently.
 */
const play = { label: "Play", sign: "M8 5v14l11-7z" };
/**
 * Keyed by the state type, so a new state won't compile until it has a label and a sign. The signs
 * are drawn for the 24 by 24 view box of the button.
 */
const controls: Record<Playback["state"], { label: string; sign: string }> = {
  initial: play,
  paused: play,
  playing: { label: "Pause", sign: "M6 5h4v14H6zM14 5h4v14h-4z" },
  finished: {
    label: "Replay",
    sign: "M12 5V1L7 6l5 5V7a6 6 0 1 1-6 6H4a8 8 0 1 0 8-8z",
  },
};

/**
 * Needs at least one frame, because the slider reads the first and the last. The picture and the
 * path must get the same previewUrl, since the path is projected by what that address says.
 */
const PlaybackWindow = ({ previewUrl, recording, size }: PlaybackWindowProps) => {
  const { playback, pressControl, seek } = usePlayback(recording);
  // Elapsed time counts from start, not from the first frame: with start at 0, time 40 and
  // duration 70, the line reads "0:40/1:10".
  const { averageSpeed, duration, frames, start } = recording;
  const { state, time } = playback;
  const { label, sign } = controls[state];
  const clock = dayjs.unix(time).format("h:mmA");
  return (
    <div className="activity-recording" data-playback-state={state} style={{ width: size }}>
      <img alt="" src={previewUrl} />
      <MachinePath frames={frames} playback={playback} previewUrl={previewUrl} />
      <button aria-label={label} className="playback-backdrop" onClick={pressControl} type="button">
        <svg aria-hidden className="playback-indicator" viewBox="0 0 24 24">
          <path d={sign} />
        </svg>
      </button>
      <div className="recording-timestamp">
        <span>AVG SPEED: {Math.round(averageSpeed)} MPH</span>
        <span>{clock}</span>
      </div>
      <div className="playback-control-container">
        <PlaybackSlider
          first={frames[0].time}
          label={clock}
          last={frames[frames.length - 1].time}
          onChange={seek}
          time={time}
        />
        <div className="recording-duration">
          {formatDuration(time - dayjs(start).unix())}/{formatDuration(duration)}
        </div>
      </div>
    </div>
  );
};

interface RecordingPlaybackProps extends Partial<Pick<PlaybackWindowProps, "recording" | "size">> {
  previewUrl: string;
  /** Is asked for when no recording is at hand. */
  recordingId: number;
}

/** The way of a machine over its field, played in time. */
export const RecordingPlayback = ({
  previewUrl,
  recording: data,
  recordingId,
  size = 520,
}: RecordingPlaybackProps) => {
  const { loading, recording } = useActivityRecording(recordingId, data);
  // A recording that is already at hand is shown even while loading goes on.
  if (loading && !recording) return <LoadingWrapper />;
  // Keeps PlaybackWindow from being mounted without frames.
  if (!recording?.frames.length) return null;
  return <PlaybackWindow previewUrl={previewUrl} recording={recording} size={size} />;
};
