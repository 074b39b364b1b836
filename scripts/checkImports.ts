/** Imports run downwards: a file may use its own floor and those below. Types may come from above. Circles are refused, also those of types. */
import { existsSync, readFileSync, statSync } from "node:fs";
import { dirname, join, normalize } from "node:path";
import { filesBelow } from "./files.ts";

/**
 * From the top floor down. A file stands on the floor of the longest prefix that fits it. The server
 * stands on the page's lowest floors, whose formats, shapes and types of records it shares.
 */
const floors = [
  ["src/main", "src/program", "src/signout", "src/router", "src/start"],
  ["src/modules/"],
  ["src/app/", "src/layout/"],
  // The global providers and the connectors draw components of the kit themselves.
  ["src/components/", "src/context/global/", "src/hoc/"],
  ["src/components/ro-ru/", "src/components/ra-di/"],
  [
    "server/main",
    "server/dev",
    "server/program",
    "server/greeting",
    "server/farm",
    "server/imports",
  ],
  ["server/sample/", "server/graphql/endpoint", "server/graphql/resolvers"],
  ["server/graphql/readable", "server/graphql/rules"],
  ["server/domains/index"],
  ["server/domains/"],
  ["server/domain.ts", "server/graphql/", "server/rest", "server/visit"],
  ["server/session/", "server/simulation/", "server/pictures/"],
  ["server/"],
  [
    "src/context/",
    "src/hooks/",
    "src/collection/",
    "src/model/",
    "src/crud/",
    "src/ui/",
    "src/mobile/forced-update/",
  ],
  ["src/lib/", "src/mobile/"],
];

const rank = (file: string) => {
  const fits = floors.flatMap((prefixes, floor) =>
    prefixes.filter((prefix) => file.startsWith(prefix)).map((prefix) => ({ prefix, floor })),
  );
  return fits.sort((a, b) => b.prefix.length - a.prefix.length)[0]?.floor ?? 0;
};

const endings = ["", ".ts", ".tsx", "/index.ts", "/index.tsx"];
const resolveImport = (from: string, target: string) => {
  const path = target.startsWith("@/")
    ? join("src", target.slice(2))
    : normalize(join(dirname(from), target));
  return endings.map((ending) => path + ending).find((p) => existsSync(p) && statSync(p).isFile());
};

const files = ["src", "server"]
  .flatMap((folder) => filesBelow(folder, [".ts", ".tsx"]))
  .filter((file) => !file.includes(".test.") && !file.endsWith("/generated.ts"));
const graph = new Map<string, string[]>();
const problems: string[] = [];

for (const file of files) {
  const text = readFileSync(file, "utf8");
  const statements = text.matchAll(
    /^(?:import|export)( type)?\s(?:[^;"']*?\sfrom\s)?["']([@.][^"']*)["']/gm,
  );
  const imports = [...statements].flatMap(([, type, target]) => {
    const path = resolveImport(file, target);
    return path ? { isType: Boolean(type), path } : [];
  });
  graph.set(
    file,
    imports.map(({ path }) => path),
  );
  for (const { path: target } of imports.filter(({ isType }) => !isType)) {
    if (rank(target) < rank(file)) problems.push(`${file} imports ${target}, a floor above it`);
    const module = (path: string) => /^src\/modules\/([^/]+)/.exec(path)?.[1];
    if (module(file) && module(target) && module(file) !== module(target)) {
      problems.push(`${file} imports ${target}, another module`);
    }
  }
}

const state = new Map<string, "open" | "done">();
const visit = (file: string, path: string[]) => {
  if (state.get(file) === "done") return;
  if (state.get(file) === "open") {
    problems.push(`a circle: ${[...path.slice(path.indexOf(file)), file].join(" -> ")}`);
    return;
  }
  state.set(file, "open");
  for (const target of graph.get(file) ?? []) visit(target, [...path, file]);
  state.set(file, "done");
};
for (const file of graph.keys()) visit(file, []);

for (const problem of problems) console.error(problem);
console.log(`${files.length} files, ${problems.length} wrong imports`);
if (problems.length) process.exitCode = 1;
