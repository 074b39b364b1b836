import { existsSync, renameSync } from "node:fs";
import { join } from "node:path";
import { pathToFileURL } from "node:url";
import dayjs from "dayjs";
import { inject } from "vitest";
import { plantSample } from "../server/sample/index.ts";
import type { SampleSize } from "../server/sample/sample.ts";
import { Store } from "../server/store.ts";

const tables = ["accounts", "files", "last_id", "records"];

/** Others see the file when it is whole. */
const plantTemplate = async (size: SampleSize, file: string) => {
  const store = new Store();
  await plantSample(store, size);
  const draft = `${file} ${process.pid}`;
  store.run("attach ? as template", draft);
  store.transaction(() => {
    for (const table of tables) {
      store.run(`create table template.${table} as select * from ${table}`);
    }
  });
  store.run("detach template");
  store.close();
  renameSync(draft, file);
};

/**
 * A new store with the sample farm. Planting takes fifty times as long as copying what another test
 * has planted, in this file or in one beside it; only a farm of this hour was busy until now.
 */
export const openSampleStore = async (size: SampleSize) => {
  const hour = dayjs().format("YYYY-MM-DD HH ZZ");
  const template = join(inject("sampleFarms"), `${size} ${hour}`);
  if (!existsSync(template)) await plantTemplate(size, template);

  const store = new Store();
  // Tests beside this one copy it at the same time, so nobody may lock it.
  store.run("attach ? as template", `${pathToFileURL(template)}?immutable=1`);
  store.transaction(() => {
    for (const table of tables) {
      store.run(`delete from ${table}`);
      store.run(`insert into ${table} select * from template.${table}`);
    }
  });
  store.run("detach template");
  return store;
};
