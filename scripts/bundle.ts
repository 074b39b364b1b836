import type { Rolldown } from "vite";

export type Bundle = Rolldown.OutputBundle;

/** Some browsers block the scripts of analytics and the like, and the program does without them. */
export const services = /src\/lib\/(errors|flags|metrics|monitoring)\/|@segment|@datadog|@sentry/;
/** The folders of modules are named as the addresses of their screens begin. */
export const screens = /src\/modules\/([^/]+)\/index\.tsx?$/;
/** The gallery of the kit, and packages that few need. */
export const seldomUsed = /src\/modules\/demo\/|node_modules/;

export const comesFrom = (places: RegExp, { facadeModuleId }: Rolldown.OutputChunk): boolean =>
  places.test(facadeModuleId ?? "");

export const getChunk = (bundle: Bundle, file: string): Rolldown.OutputChunk | undefined => {
  const output = bundle[file];
  return output?.type === "chunk" ? output : undefined;
};

export const listChunks = (bundle: Bundle): Rolldown.OutputChunk[] =>
  Object.values(bundle).filter((output) => output.type === "chunk");

/** The script and all that it can't run without. */
export const collectNeeded = (
  bundle: Bundle,
  file: string,
  found = new Set<string>(),
): Set<string> => {
  const chunk = getChunk(bundle, file);
  if (!chunk || found.has(file)) return found;
  found.add(file);
  for (const needed of chunk.imports) collectNeeded(bundle, needed, found);
  return found;
};
