import { build, mergeConfig, type Plugin, type Rolldown } from "vite";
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

/** A screen, a window or another part of the program that loads when it is opened. */
interface Part {
  /** The scripts that are fetched for it, with those of the way there. */
  files: Set<string>;
  /** How often it is opened, beside others. */
  weight: number;
}

/** Scripts that become one. */
interface Group {
  scripts: Rolldown.OutputChunk[];
  /** With all that they can't run without. */
  files: Set<string>;
}

/** As many characters of a script as a phone on a weak line receives in the time of one request. */
const COST_OF_REQUEST = 4000;
/** Nobody opens all windows of a screen. */
const WEIGHT_OF_SCREEN = 4;

const namedGroups: Rolldown.CodeSplittingGroup[] = [
  // A hundred glyphs of a few lines each travel as one small file.
  { name: "glyphs", test: /icon[\\/]glyphs/ },
  // The page asks who is there before anything large has come.
  {
    name: "start",
    test: /preload-helper|lib[\\/]scripts|start[\\/]knownVisitor|dialog[\\/]keepPressesSteady/,
    priority: 3,
  },
  // The sign-out page needs the store alone, so that stays out of the next group.
  { name: "storage", test: /src[\\/]lib[\\/]storage/, priority: 2 },
  // What the first screens need comes in one piece each.
  { name: "sign-in", test: /src[\\/]start[\\/]signIn\.tsx/, priority: 1 },
  { name: "program", test: /src[\\/]program\.ts/ },
];

const listParts = (bundle: Bundle): Part[] => {
  const parts = new Map<string, Part>();
  for (const { fileName, isEntry } of listChunks(bundle)) {
    if (isEntry) parts.set(fileName, { files: collectNeeded(bundle, fileName), weight: 1 });
  }
  // What is added is visited too, so the shortest way counts.
  for (const { files } of parts.values()) {
    for (const file of files) {
      for (const opened of getChunk(bundle, file)?.dynamicImports ?? []) {
        const chunk = getChunk(bundle, opened);
        if (!chunk || parts.has(opened)) continue;
        if (comesFrom(services, chunk) || comesFrom(seldomUsed, chunk)) continue;
        parts.set(opened, {
          files: collectNeeded(bundle, opened, new Set(files)),
          weight: comesFrom(screens, chunk) ? WEIGHT_OF_SCREEN : 1,
        });
      }
    }
  }
  return [...parts.values()];
};

/** By how much the requests that are saved outweigh what is then fetched in vain. */
const getGain = (bundle: Bundle, parts: Part[], one: Group, other: Group) => {
  const fetches = ({ files }: Part, { scripts: [first] }: Group) =>
    first !== undefined && files.has(first.fileName);
  let gain = 0;
  for (const part of parts) {
    if (fetches(part, one) && fetches(part, other)) gain += part.weight * COST_OF_REQUEST;
  }
  for (const part of parts) {
    if (fetches(part, one) === fetches(part, other)) continue;
    for (const file of fetches(part, one) ? other.files : one.files) {
      if (!part.files.has(file)) gain -= part.weight * (getChunk(bundle, file)?.code.length ?? 0);
    }
    if (gain <= 0) return 0;
  }
  return gain;
};

const join = (parts: Part[], group: Group, { scripts, files }: Group) => {
  group.scripts.push(...scripts);
  for (const file of files) group.files.add(file);
  for (const part of parts) {
    if (!group.scripts.some(({ fileName }) => part.files.has(fileName))) continue;
    for (const file of group.files) part.files.add(file);
  }
};

/** The scripts that others need, the most used first and none before those that it needs itself. */
const listShared = (bundle: Bundle, parts: Part[]) => {
  const chunks = listChunks(bundle);
  const imported = new Set(chunks.flatMap(({ imports }) => imports));
  return chunks
    .filter(({ fileName }) => imported.has(fileName))
    .filter(({ name }) => !namedGroups.some((group) => group.name === name))
    .map((script) => {
      const users = parts.filter(({ files }) => files.has(script.fileName));
      const use = users.reduce((total, { weight }) => total + weight, 0);
      return { script, use, files: collectNeeded(bundle, script.fileName) };
    })
    .filter(({ use }) => use > 0)
    .sort((one, other) => other.use - one.use || one.files.size - other.files.size);
};

/** Joins scripts as far as the same parts of the program need them. */
const groupShared = (bundle: Bundle): Group[] => {
  const parts = listParts(bundle);
  const groups: Group[] = [];
  const places = new Map<string, number>();
  for (const { script, files } of listShared(bundle, parts)) {
    const candidate: Group = { scripts: [script], files };
    // No group needs one that comes after it: two that need each other could not start.
    const first = Math.max(...[...files].map((file) => places.get(file) ?? 0));
    const gains = groups.map((group, place) =>
      place < first ? 0 : getGain(bundle, parts, group, candidate),
    );
    const gain = Math.max(0, ...gains);
    const place = gain > 0 ? gains.indexOf(gain) : groups.length;
    const group = groups[place];
    if (group) join(parts, group, candidate);
    else groups.push(candidate);
    places.set(script.fileName, place);
  }
  return groups;
};

/** The shared script in which a module is to travel. */
const planModules = (bundle: Bundle) =>
  new Map(
    groupShared(bundle).flatMap(({ scripts }, place) =>
      scripts.flatMap(({ moduleIds }) =>
        moduleIds.map((id) => [id, `shared-${place + 1}`] as const),
      ),
    ),
  );

const cutInto = (groups: Rolldown.CodeSplittingGroup[]) => ({
  build: { rolldownOptions: { output: { codeSplitting: { groups } } } },
});

/**
 * Cuts the program into few scripts, so that a phone on a weak line doesn't ask for a hundred. A first
 * build shows which parts of the program share what; by that the second joins small scripts.
 */
export const scriptGroups: Plugin = {
  name: "script-groups",
  apply: "build",
  async config(config) {
    let plan = new Map<string, string>();
    const makePlan: Plugin = {
      name: "plan-script-groups",
      generateBundle: (_options, bundle) => {
        plan = planModules(bundle);
      },
    };
    const others = config.plugins?.filter((plugin) => plugin !== scriptGroups) ?? [];

    const trial = { ...config, configFile: false as const, plugins: [...others, makePlan] };
    await build(mergeConfig(mergeConfig(trial, cutInto(namedGroups)), { build: { write: false } }));
    const shared: Rolldown.CodeSplittingGroup = {
      name: (id) => plan.get(id),
      debugName: "shared",
      priority: -1,
      // They have groups of their own.
      includeDependenciesRecursively: false,
    };
    return cutInto([...namedGroups, shared]);
  },
};
