/*
 * Plants the whole sample. It makes one Sample, with the store, the farm's records, the shared
 * ones, a random source and a clock, and hands it to each domain in turn. Domains pass nothing to
 * each other directly: a later one finds in the records what an earlier one has put there.
 */
import dayjs from "dayjs";
import { Records, sharedByAll } from "../records.ts";
import { hashPassword } from "../session/passwords.ts";
import { createRandom } from "../simulation/random.ts";
import type { Store } from "../store.ts";
import { plantActivities } from "./activities.ts";
import { plantActivityTypes } from "./activityTypes.ts";
import { plantAdvisor } from "./advisor.ts";
import { plantAgreements } from "./agreements.ts";
import { plantCommodities, plantStandardCommodities } from "./commodities.ts";
import { plantConfig } from "./config.ts";
import { plantContracts } from "./contracts.ts";
import { plantCrops } from "./crops.ts";
import { plantFarm } from "./enterprise.ts";
import { plantEquipment } from "./equipment.ts";
import { plantFieldFiles } from "./fieldFiles.ts";
import { plantFieldLayers } from "./fieldLayers.ts";
import { plantFields } from "./fields.ts";
import { plantIntegrations } from "./integrations.ts";
import { plantLedger } from "./ledger.ts";
import { plantMarketing } from "./marketing.ts";
import { plantNotes } from "./notes.ts";
import { plantNotifications } from "./notifications.ts";
import { plantPeople, samplePassword } from "./people.ts";
import { plantProducts } from "./products.ts";
import { plantPurchases } from "./purchases.ts";
import { plantRecipes } from "./recipes.ts";
import type { Sample, SampleSize } from "./sample.ts";
import { plantStorage } from "./storage.ts";
import { plantWeather } from "./weather.ts";

/** In this order: a domain may build on what stands above it. The alerts speak of fields and crops, so they come last. */
const domains: ((sample: Sample) => void)[] = [
  plantCommodities,
  plantConfig,
  plantFields,
  plantCrops,
  plantAgreements,
  plantFieldLayers,
  plantFieldFiles,
  plantActivityTypes,
  plantEquipment,
  plantProducts,
  plantActivities,
  plantPurchases,
  plantRecipes,
  plantWeather,
  plantMarketing,
  plantContracts,
  plantLedger,
  plantAdvisor,
  plantIntegrations,
  plantNotes,
  plantStorage,
  plantNotifications,
];

/** Fills an empty store with a farm that was busy until today. */
export const plantSample = async (store: Store, size: SampleSize) => {
  // A single record is enough to leave the store alone, so a second call adds nothing.
  if (store.first("select 1 from records limit 1")) return;
  // Hashing has to be awaited, so it is done before the transaction, whose callback runs without a
  // pause.
  const passwordHash = await hashPassword(samplePassword);
  // Read once, so that all dates agree even if midnight passes while planting.
  const now = dayjs();
  store.transaction(() => {
    const shared = new Records(store, sharedByAll);
    plantStandardCommodities(shared);
    const sample: Sample = {
      store,
      records: new Records(store, plantFarm(store)),
      shared,
      random: createRandom(1862),
      size,
      // Takes days, with negative ones in the past, and gives the local date.
      day: (offset) => now.add(offset, "day").format("YYYY-MM-DD"),
      // Takes hours, not days, and gives UTC, so near midnight its date can differ from that of
      // day.
      moment: (offset) => now.add(offset, "hour").toISOString(),
    };
    // Stands outside the list because it needs the hash too, and before it because equipment and
    // files look people up.
    plantPeople(sample, passwordHash);
    for (const plant of domains) plant(sample);
  });
};
