import { useMemo } from "react";
import { parseMapboxUrlForMetadata, projectOnPicture } from "@/lib/map/pictureProjection";
import { type Frame, getMachinePosition, type Playback } from "./playback";

interface MachinePathProps {
  frames: readonly Frame[];
  playback: Playback;
  /** The address of the field's picture, which tells what land it shows. */
  previewUrl: string;
}

const toPath = (points: readonly string[]) => `M${points.join("L")}`;

/** The way of a machine over the picture of its field: all of it faintly, and what has been played. */
export const MachinePath = ({ frames, playback, previewUrl }: MachinePathProps) => {
  const { points, project, viewBox, way } = useMemo(() => {
    const projection = parseMapboxUrlForMetadata(previewUrl);
    const project = (position: [longitude: number, latitude: number]) =>
      projectOnPicture(projection, position).map((pixel) => pixel.toFixed(1));
    const points = frames.map(({ lat, lng }) => project([lng, lat]).join(" "));
    return { points, project, viewBox: projection.viewBox, way: toPath(points) };
  }, [frames, previewUrl]);
  // A day's way has thousands of points, and is drawn sixty times a second.
  const { reached } = playback;
  const passed = useMemo(() => toPath(points.slice(0, reached)), [points, reached]);

  // The picture of a field without a shape shows no land.
  if (!Number(viewBox.width)) return null;
  const position = getMachinePosition(playback, frames);
  const [x, y] = position ? project(position) : [];
  return (
    <svg aria-hidden viewBox={`0 0 ${viewBox.width} ${viewBox.height}`}>
      <path className="activity-ghost" d={way} />
      {position && (
        <>
          <path className="activity-path" d={`${passed}L${x} ${y}`} />
          <circle className="activity-marker" cx={x} cy={y} r={5.5} />
        </>
      )}
    </svg>
  );
};
