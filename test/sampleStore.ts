import { randomUUID } from "node:crypto";
import { plantSample } from "../server/sample/index.ts";
import type { SampleSize } from "../server/sample/sample.ts";
import { Store } from "../server/store.ts";

const tables = ["accounts", "files", "last_id", "records"];

/** Plants a farm in memory, where other stores can reach it. Its own store stays open for that. */
const plantTemplate = async (size: SampleSize) => {
  const store = new Store();
  await plantSample(store, size);
  const address = `file:${randomUUID()}?mode=memory&cache=shared`;
  store.run("attach ? as template", address);
  for (const table of tables) store.run(`create table template.${table} as select * from ${table}`);
  return address;
};

const templates = new Map<string, Promise<string>>();

/**
 * A new store with the sample farm. Planting takes fifty times as long as copying what an earlier
 * test has planted; only a farm of this hour was busy until now.
 */
export const openSampleStore = async (size: SampleSize) => {
  const key = `${size} ${new Date().toISOString().slice(0, 13)}`;
  const template = templates.get(key) ?? plantTemplate(size);
  templates.set(key, template);

  const store = new Store();
  store.run("attach ? as template", await template);
  store.transaction(() => {
    for (const table of tables) {
      store.run(`delete from ${table}`);
      store.run(`insert into ${table} select * from template.${table}`);
    }
  });
  store.run("detach template");
  return store;
};
