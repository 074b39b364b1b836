import { loadScripts } from "./loadScripts";

// The build calls it by this name (scripts/scriptLoading.ts).
Object.assign(globalThis, { loadScripts });
