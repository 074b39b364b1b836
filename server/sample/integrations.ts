import type { ActivityValues } from "../domains/activities/activityRecords.ts";
import type { Connection } from "../domains/integrations/connections.ts";
import { type ImportedWork, openGlossary } from "../domains/machineData/productMatches.ts";
import { findProduct } from "../domains/products/productRecords.ts";
import type { Sample } from "./sample.ts";

/** Drivers call some inputs by names that no program could guess. */
const nicknames: Record<string, string> = { "Anhydrous Ammonia": "NH3", "UAN 32%": "32-0-0" };

/**
 * The latest work of last year with inputs came from the sprayer's own records. In a year that has
 * only begun, some inputs are still in the shed.
 */
const importInputs = ({ day, records }: Sample) => {
  const identify = openGlossary(records);
  const newYear = `${day(0).slice(0, 4)}-01-01`;
  const sprayed = records
    .list<ActivityValues>("Activity", { isAAR: false, status: "DONE" })
    .filter(({ date, inputs }) => inputs.length && date < newYear)
    .sort((a, b) => b.date.localeCompare(a.date))
    .slice(0, 40);
  for (const { id, inputs } of sprayed) {
    const work: Partial<ImportedWork> = {
      inputs: [],
      isMachineData: true,
      machineDataProviders: ["JOHN_DEERE"],
      unidentified: [],
    };
    for (const { product, ...input } of inputs) {
      const name = findProduct(records, product)?.name ?? "";
      const machineDataName = nicknames[name] ?? name.toUpperCase();
      const identified = identify(machineDataName, input.amountUnit);
      if (identified) work.inputs?.push({ ...input, machineDataName, product: identified });
      else work.unidentified?.push({ ...input, machineDataName });
    }
    records.update("Activity", id, work);
  }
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
