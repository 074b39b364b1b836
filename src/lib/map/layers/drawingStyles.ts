/** New and edited shapes, and what is left of them after clipping. */
export const style = { color: "white", fillColor: "black", fillOpacity: 0.3 } as const;

/** What a new shape overlaps, or what was clipped off it. */
export const intersectStyle = { color: "red", fillColor: "red", fillOpacity: 0.3 } as const;
