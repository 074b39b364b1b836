import type { ActivityValues } from "../domains/activities/activityRecords.ts";
import type { Connection } from "../domains/integrations/connections.ts";
import type { ImportedInput, ProductMatch } from "../domains/integrations/productMatches.ts";
import { findProduct, measureProduct } from "../domains/products/productRecords.ts";
import type { Sample } from "./sample.ts";

/** Machines call some inputs by names that nobody could guess. */
const nicknames: Record<string, string> = { "Anhydrous Ammonia": "NH3", "UAN 32%": "32-0-0" };

/** The latest work with inputs came from the sprayer's own records. */
const importInputs = ({ records }: Sample) => {
  const names = new Map<string, ProductMatch>();
  const sprayed = records
    .list<ActivityValues>("Activity", { isAAR: false, status: "DONE" })
    .filter(({ inputs }) => inputs.length)
    .toSorted((a, b) => b.date.localeCompare(a.date))
    .slice(0, 40);
  for (const { id, inputs } of sprayed) {
    const imported = inputs.map((input): ImportedInput => {
      const product = findProduct(records, input.product);
      if (!product) return input;
      const search = nicknames[product.name] ?? product.name.toUpperCase();
      const unitType = measureProduct(product, records).kind;
      names.set(search, { matchedProduct: null, search, unitType });
      return { ...input, machineDataName: search };
    });
    const source = { isMachineData: true, machineDataProviders: ["JOHN_DEERE"] };
    records.update("Activity", id, { ...source, inputs: imported });
  }
  for (const match of names.values()) records.create("MachineDataProductMatch", match);
};

/** One provider has lost the farm's consent. */
export const plantIntegrations = (sample: Sample) => {
  const connections: Connection[] = [
    { integration: "graindel", status: "OK" },
    { integration: "myjohndeere", status: "OK" },
    { integration: "climate", status: "UNAUTHENTICATED" },
  ];
  for (const connection of connections) sample.records.create("Connection", connection);
  importInputs(sample);
};
