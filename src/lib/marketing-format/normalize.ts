/** Reads a number or a text of one; whatever is neither counts as 0. */
export const normalize = (value: unknown): number => {
  const read = typeof value === "string" ? Number(value.replaceAll(",", "")) : value;
  return typeof read === "number" && Number.isFinite(read) ? read : 0;
};
