import type { Feature, Position } from "geojson";

interface Edge {
  ring: number;
  index: number;
  /** The place of the edge that meets the ring's first one; an open line has none. */
  closing: number;
  from: Position;
  to: Position;
  west: number;
  east: number;
  south: number;
  north: number;
}

const isSame = (a: Position, b: Position) => a[0] === b[0] && a[1] === b[1];

const getEdges = (rings: Position[][]): Edge[] =>
  rings.flatMap((positions, ring) => {
    // A repeated position makes no edge, and would part two that are neighbours.
    const corners = positions.filter((position, at) => !at || !isSame(position, positions[at - 1]));
    const isClosed = corners.length > 1 && isSame(corners[0], corners[corners.length - 1]);
    const closing = isClosed ? corners.length - 2 : Number.POSITIVE_INFINITY;
    return corners.slice(1).map((to, index) => {
      const from = corners[index];
      return {
        ring,
        index,
        closing,
        from,
        to,
        west: Math.min(from[0], to[0]),
        east: Math.max(from[0], to[0]),
        south: Math.min(from[1], to[1]),
        north: Math.max(from[1], to[1]),
      };
    });
  });

/** Positive when the point lies to the left of the line, 0 when on it. */
const getSide = ([x, y]: Position, { from, to }: Edge): number =>
  Math.sign((to[0] - from[0]) * (y - from[1]) - (to[1] - from[1]) * (x - from[0]));

const areNeighbours = (a: Edge, b: Edge): boolean => {
  if (a.ring !== b.ring) return false;
  const distance = Math.abs(a.index - b.index);
  return distance === 1 || distance === a.closing;
};

const areApart = (a: Edge, b: Edge): boolean =>
  a.east < b.west || b.east < a.west || a.north < b.south || b.north < a.south;

/** Edges that only touch don't cross: outlines may meet themselves at a corner. */
const doCross = (a: Edge, b: Edge): boolean =>
  !areApart(a, b) &&
  !areNeighbours(a, b) &&
  getSide(a.from, b) * getSide(a.to, b) < 0 &&
  getSide(b.from, a) * getSide(b.to, a) < 0;

const areRingsSimple = (rings: Position[][]): boolean => {
  const edges = getEdges(rings).sort((a, b) => a.west - b.west);
  return edges.every((edge, at) => {
    for (let next = at + 1; next < edges.length && edges[next].west <= edge.east; next++) {
      if (doCross(edge, edges[next])) return false;
    }
    return true;
  });
};

/** Whether the outline of a shape is free of crossings. The parts of a multipolygon may adjoin. */
export const doesNotIntersect = (feature: Feature): boolean => {
  if (typeof feature !== "object" || feature === null) throw "Feature must be an object";
  const { geometry } = feature;
  switch (geometry?.type) {
    case "LineString":
      return areRingsSimple([geometry.coordinates]);
    case "Polygon":
      return areRingsSimple(geometry.coordinates);
    case "MultiPolygon":
      return geometry.coordinates.every(areRingsSimple);
    default:
      return true;
  }
};
