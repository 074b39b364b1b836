import { Records, sharedByAll } from "../records.ts";
import { hashPassword } from "../session/passwords.ts";
import type { Store } from "../store.ts";
import { plantCommodities, plantStandardCommodities } from "./commodities.ts";
import { plantConfig } from "./config.ts";
import { plantFarm } from "./enterprise.ts";
import { plantNotifications } from "./notifications.ts";
import { plantPeople, samplePassword } from "./people.ts";
import { createRandom } from "./random.ts";
import type { Sample, SampleSize } from "./sample.ts";

/** In this order: a domain may build on what stands above it. New ones go to the end. */
const domains: ((sample: Sample) => void)[] = [plantCommodities, plantConfig, plantNotifications];

const hour = 3_600_000;

let passwordHash: Promise<string> | undefined;

/** Fills an empty store with a farm that was busy until today. */
export const plantSample = async (store: Store, size: SampleSize) => {
  passwordHash ??= hashPassword(samplePassword);
  const hash = await passwordHash;
  if (store.first("select 1 from records limit 1")) return;
  const now = Date.now();
  const moment = (offset: number) => new Date(now + offset * hour).toISOString();
  store.transaction(() => {
    const shared = new Records(store, sharedByAll);
    plantStandardCommodities(shared);
    const sample: Sample = {
      store,
      records: new Records(store, plantFarm(store)),
      shared,
      random: createRandom(1862),
      size,
      day: (offset) => moment(offset * 24).slice(0, 10),
      moment,
    };
    plantPeople(sample, hash);
    for (const plant of domains) plant(sample);
  });
};
