/**
 * Fetches glyph drawings by name and keeps them for as long as the page lives. Promises are kept
 * in one map, so that simultaneous requests share a fetch, and finished drawings in another, so
 * that a render can read them without waiting.
 */
const loaded = new Map<string, string>();
const loading = new Map<string, Promise<string>>();

/**
 * The cut starts after the first closing angle bracket, so the svg tag must open the file.
 */
const contentOf = (svg: string) => svg.slice(svg.indexOf(">") + 1, svg.lastIndexOf("</svg>"));

const fetchGlyph = async (name: string): Promise<string> => {
  const { drawings } = await import("./drawings");
  const load = drawings[`./glyphs/${name}.svg`];
  if (!load) throw new Error(`there is no glyph "${name}"`);
  const drawing = contentOf(await load());
  loaded.set(name, drawing);
  return drawing;
};

/** The glyph's drawing if it has been loaded before. */
export const getLoadedGlyph = (name: string): string | undefined => loaded.get(name);

/** Fetches a glyph's drawing once. */
export const loadGlyph = (name: string): Promise<string> => {
  const known = loading.get(name);
  if (known) return known;
  const drawing = fetchGlyph(name);
  loading.set(name, drawing);
  return drawing;
};
