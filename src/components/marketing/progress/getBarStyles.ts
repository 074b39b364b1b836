export type BarType = "thin" | "thick";

/** Height and corner radius of a bar, in pixels. */
export const getBarStyles = (type?: BarType) =>
  type === "thin" ? { height: 8, radius: 5 } : { height: 24, radius: 12 };
