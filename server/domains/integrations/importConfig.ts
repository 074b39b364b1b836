import type { MutationSetMachineDataImportConfigArgs } from "@/collection/graphql/generated";
import { fromDay, today } from "../../calendar.ts";
import { readEnumerations } from "../../graphql/schema.ts";
import type { Records } from "../../records.ts";
import type { Visit } from "../../visit.ts";
import { findIntegration, integrations } from "./connections.ts";

/** What the farm has chosen for an integration; categories and fields are imported unless they stand here. */
export type ImportConfig = {
  integration: string;
  enableAutomaticFieldImport?: boolean | null;
  enableAutomaticImport?: boolean | null;
  excludedCategories?: string[];
  excludedFields?: number[];
  /** The day from which on new work comes in by itself. */
  importedUntil?: string | null;
  /** The provider's ids of the land that came in by itself, or was there before. */
  seenLand?: string[];
};

const listCategories = () =>
  readEnumerations()
    .find(({ name }) => name === "ActivityTypeCategory")
    ?.values.map(({ data }) => data) ?? [];

export const findImportConfig = (integration: string, records: Records) =>
  records.list<ImportConfig>("ImportConfig", { integration }).at(0);

const describe = (id: string, records: Records) => {
  const {
    excludedCategories = [],
    excludedFields = [],
    ...switches
  } = findImportConfig(id, records) ?? {};
  const { enableAutomaticFieldImport, enableAutomaticImport } = Object(switches);
  return {
    id,
    activityTypeCategories: listCategories().map((category) => ({
      category,
      enabled: !excludedCategories.includes(category),
    })),
    enableAutomaticFieldImport,
    enableAutomaticImport,
    fields: records
      .list("Field")
      .map((field) => ({ enabled: !excludedFields.includes(field.id), field: field.id })),
  };
};

export const getMachineDataImportConfig = (_: unknown, __: unknown, { records }: Visit) =>
  integrations.filter(({ type }) => type === "MACHINE_DATA").map(({ id }) => describe(id, records));

export const setMachineDataImportConfig = (
  _: unknown,
  args: MutationSetMachineDataImportConfigArgs,
  visit: Visit,
) => {
  const { records } = visit;
  const { activityTypeCategories, fields, id, ...switches } = args;
  findIntegration(id);
  const before = findImportConfig(id, records);
  const values: ImportConfig = {
    integration: id,
    ...switches,
    // What was done while nothing came in by itself is left to an import by hand.
    ...(!before?.enableAutomaticImport && { importedUntil: fromDay(today()) }),
    ...(activityTypeCategories && {
      excludedCategories: activityTypeCategories.flatMap((one) =>
        one && !one.enabled ? one.category : [],
      ),
    }),
    ...(fields && {
      // A field may have been deleted since the page was read.
      excludedFields: fields.flatMap((one) =>
        one && !one.enabled && records.get("Field", one.id) ? one.id : [],
      ),
    }),
  };
  if (before) records.update("ImportConfig", before.id, values);
  else records.create("ImportConfig", values);
  visit.startImport("automatic", id, { integration: id });
  return { ok: true, config: describe(id, records) };
};
