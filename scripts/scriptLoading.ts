import type { Plugin, Rolldown } from "vite";

type Bundle = Rolldown.OutputBundle;

/** Some browsers block the scripts of analytics and the like, and the program does without them. */
const services = /src\/lib\/(errors|flags|metrics|monitoring)\/|@segment|@datadog|@sentry/;
/** The gallery of the kit, and packages that few need. */
const seldomUsed = /src\/modules\/demo\/|node_modules/;

const comesFrom = (places: RegExp, { facadeModuleId }: Rolldown.OutputChunk) =>
  places.test(facadeModuleId ?? "");

const getChunk = (bundle: Bundle, file: string) => {
  const output = bundle[file];
  return output?.type === "chunk" ? output : undefined;
};

/** The script and all that it can't run without. */
const collectNeeded = (bundle: Bundle, file: string, found = new Set<string>()): Set<string> => {
  const chunk = getChunk(bundle, file);
  if (!chunk || found.has(file)) return found;
  found.add(file);
  for (const needed of chunk.imports) collectNeeded(bundle, needed, found);
  return found;
};

/** The scripts that a page may come to need after its start, the sooner needed first. */
const collectLater = (bundle: Bundle): string[] => {
  const entries = Object.values(bundle).flatMap((output) =>
    output.type === "chunk" && output.isEntry ? output.fileName : [],
  );
  const atStart = new Set(entries.flatMap((file) => [...collectNeeded(bundle, file)]));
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
    handler(_html, { bundle = {}, path }) {
      if (path !== "/index.html") return [];
      const program = Object.values(bundle).find(
        (output) => output.type === "chunk" && output.name === "program",
      );
      if (!program) throw new Error("The build has no script of the name program");
      // Whoever was signed in needs it at once, beside the scripts that the page names.
      const children = `try {
        if (localStorage.getItem("wasSignedIn")) {
          const link = { rel: "preload", as: "fetch", crossOrigin: "anonymous", href: "/${program.fileName}" };
          document.head.append(Object.assign(document.createElement("link"), link));
        }
      } catch {}`;
      return [{ tag: "script", children, injectTo: "head-prepend" }];
    },
  },
  generateBundle: {
    order: "post",
    handler(_options, bundle) {
      for (const chunk of Object.values(bundle)) {
        if (chunk.type !== "chunk") continue;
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
