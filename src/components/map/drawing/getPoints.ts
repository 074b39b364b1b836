import { FIELD_DRAW_POINT_DELETE } from "@/lib/metrics";

const FEWEST_CORNERS = 4;

/** How many points a shape has after one more or less. */
export const getPoints = (kind: "vertexadded" | "vertexremoved", points: number): number => {
  if (kind === "vertexadded") return points + 1;
  FIELD_DRAW_POINT_DELETE.track();
  return points < FEWEST_CORNERS ? 0 : points - 1;
};
