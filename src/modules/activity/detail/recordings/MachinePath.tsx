import { useMemo } from "react";
import { parseMapboxUrlForMetadata, projectOnPicture } from "@/lib/map/pictureProjection";
import { type Frame, getMachinePosition, type Playback } from "./playback";

interface MachinePathProps {
  frames: readonly Frame[];
  playback: Playback;
  /** The address of the field's picture, which tells what land it shows. */
  previewUrl: string;
}

const toPath = (points: readonly string[]) => (points.length ? `M${points.join("L")}` : undefined);

/** The way of a machine over the picture of its field: all of it faintly, and what has been played. */
export const MachinePath = ({ frames, playback, previewUrl }: MachinePathProps) => {
  const { points, project, viewBox } = useMemo(() => {
    const projection = parseMapboxUrlForMetadata(previewUrl);
    const project = (position: [longitude: number, latitude: number]) =>
      projectOnPicture(projection, position).map((pixel) => pixel.toFixed(1));
    return {
      points: frames.map(({ lat, lng }) => project([lng, lat]).join(" ")),
      project,
      viewBox: projection.viewBox,
    };
  }, [frames, previewUrl]);
  const { reached } = playback;
  const passed = useMemo(() => points.slice(0, reached), [points, reached]);

  // The picture of a field without a shape shows no land.
  if (!Number(viewBox.width)) return null;
  const position = getMachinePosition(playback, frames);
  const [x, y] = position ? project(position) : [];
  return (
    <svg aria-hidden viewBox={`0 0 ${viewBox.width} ${viewBox.height}`}>
      <path className="activity-ghost" d={toPath(points)} />
      {position && (
        <>
          <path className="activity-path" d={toPath([...passed, `${x} ${y}`])} />
          <circle className="activity-marker" cx={x} cy={y} r={5.5} />
        </>
      )}
    </svg>
  );
};
