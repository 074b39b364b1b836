/** How to fetch each drawing, by its file. The list alone is too long for a page without icons. */
export const drawings = import.meta.glob<string>("./glyphs/*.svg", {
  query: "?raw",
  import: "default",
});
