import type { Plugin } from "vite";
import {
  type Bundle,
  collectNeeded,
  comesFrom,
  getChunk,
  listChunks,
  screens,
  seldomUsed,
  services,
} from "./bundle.ts";

/** The scripts that a page may come to need after its start, the sooner needed first. */
const collectLater = (bundle: Bundle): string[] => {
  const entries = listChunks(bundle).filter(({ isEntry }) => isEntry);
  const atStart = new Set(entries.flatMap(({ fileName }) => [...collectNeeded(bundle, fileName)]));
  const reachable = new Set(atStart);
  // What is added on the way is visited too.
  for (const file of reachable) {
    const chunk = getChunk(bundle, file);
    for (const next of [...(chunk?.imports ?? []), ...(chunk?.dynamicImports ?? [])]) {
      const target = getChunk(bundle, next);
      if (target && !comesFrom(services, target) && !comesFrom(seldomUsed, target)) {
        reachable.add(next);
      }
    }
  }
  return [...reachable].filter((file) => !atStart.has(file));
};

/** The scripts that all of the page's next steps need, whoever is there. */
const collectNext = (bundle: Bundle, start: string): string[] => {
  const present = collectNeeded(bundle, start);
  const steps = [...present]
    .flatMap((file) => getChunk(bundle, file)?.dynamicImports ?? [])
    .flatMap((file) => getChunk(bundle, file) ?? [])
    .filter((chunk) => !comesFrom(services, chunk))
    .map(({ fileName }) => collectNeeded(bundle, fileName));
  const [first = []] = steps;
  return [...first].filter((file) => !present.has(file) && steps.every((step) => step.has(file)));
};

/** What each screen can't run without, by the first part of its address. */
const collectByScreen = (bundle: Bundle): Record<string, string[]> =>
  Object.fromEntries(
    listChunks(bundle).flatMap(({ fileName, moduleIds }) =>
      moduleIds.flatMap((id) => {
        const [, name] = screens.exec(id) ?? [];
        return name ? [[name, [...collectNeeded(bundle, fileName)]]] : [];
      }),
    ),
  );

/**
 * Lets every `import()` of the program fetch its scripts first, by `loadScripts` of src/lib/scripts,
 * and lists all scripts in "scripts.json" for `fetchAhead`. A plain `import()` that fails once fails
 * for as long as the page lives.
 */
export const scriptLoading: Plugin = {
  name: "script-loading",
  apply: "build",
  transformIndexHtml: {
    order: "post",
    handler(_html, { bundle = {}, chunk, path }) {
      const start = chunk?.fileName ?? "";
      const preloads = collectNext(bundle, start).map((file) => ({
        tag: "link",
        attrs: { rel: "preload", as: "fetch", crossorigin: true, href: `/${file}` },
        injectTo: "head" as const,
      }));
      if (path !== "/index.html") return preloads;
      const list = {
        tag: "script",
        attrs: { id: "screen-scripts", type: "application/json" },
        children: JSON.stringify(collectByScreen(bundle)),
        injectTo: "head" as const,
      };
      return [...preloads, list];
    },
  },
  generateBundle: {
    order: "post",
    handler(_options, bundle) {
      for (const chunk of listChunks(bundle)) {
        const present = collectNeeded(bundle, chunk.fileName);
        chunk.code = chunk.code.replace(
          /\bimport\(([`"'])\.\/([^`"']+)\1\)/g,
          (statement, _quote, name: string) => {
            const target = getChunk(bundle, `assets/${name}`);
            if (!target || comesFrom(services, target)) return statement;
            const files = [...collectNeeded(bundle, target.fileName)];
            const missing = files.filter((file) => !present.has(file));
            return `loadScripts(${JSON.stringify(missing)},()=>${statement})`;
          },
        );
      }
      const source = JSON.stringify(collectLater(bundle));
      this.emitFile({ type: "asset", fileName: "scripts.json", source });
    },
  },
};
