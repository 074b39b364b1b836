/*
 * Builds a small made-up program in memory with the plugin under test, and counts what each screen
 * would fetch. The modules are entries of one map from id to source, which the fixture plugin
 * serves to the build. From the finished chunks the test follows the static imports of each
 * screen.
 */
import { build, type Plugin, type Rolldown } from "vite";
import { expect, it } from "vitest";
import { scriptGroups } from "./scriptGroups.ts";

const screens = ["fields", "loads", "map", "notes", "prices", "storage"];
const LARGE = 60_000;
const write = (length: number) => `console.log("${"-".repeat(length)}");`;
const importAll = (names: string[]) => names.map((name) => `import "/${name}";`).join("");

/** Any two screens share something small, and the first two a large table. */
const files = new Map<string, string>();
for (const [index, screen] of screens.entries()) {
  // Sorting gives both screens of a pair the same id: "fields" and "loads" each arrive at
  // "fields-loads".
  const shared = screens
    .filter((other) => other !== screen)
    .map((other) => [screen, other].sort().join("-"));
  for (const name of shared) files.set(`/${name}`, importAll(["color"]) + write(100));
  files.set(`/${screen}`, importAll(index < 2 ? [...shared, "table"] : shared) + write(100));
}
files.set("/color", write(100));
files.set("/table", importAll(["color"]) + write(LARGE));
files.set("/start", screens.map((screen) => `import("/${screen}");`).join(""));

const fixture: Plugin = {
  name: "fixture",
  resolveId: (id) => (files.has(id) ? id : undefined),
  load: (id) => files.get(id),
};

it("lets a screen fetch few scripts, and nothing large that it doesn't need", async () => {
  const result = await build({
    configFile: false,
    logLevel: "error",
    plugins: [fixture, scriptGroups],
    build: { write: false, rolldownOptions: { input: "/start" } },
  });
  const { output } = result as Rolldown.RolldownOutput;
  const chunks = output.filter((file) => file.type === "chunk");

  const fetchFor = (screen: string) => {
    const found = new Set(chunks.filter(({ moduleIds }) => moduleIds.includes(`/${screen}`)));
    // The loop also visits what is added to the set meanwhile, so imports of imports are found
    // too.
    for (const { imports } of found) {
      for (const chunk of chunks) if (imports.includes(chunk.fileName)) found.add(chunk);
    }
    const size = [...found].reduce((total, { code }) => total + code.length, 0);
    // The dashes of the table alone fill LARGE; the other modules have little more than a hundred
    // characters each.
    return { scripts: found.size, hasTable: size > LARGE };
  };
  expect(screens.map(fetchFor)).toEqual(
    screens.map((_, index) => ({ scripts: index < 2 ? 3 : 2, hasTable: index < 2 })),
  );
});
