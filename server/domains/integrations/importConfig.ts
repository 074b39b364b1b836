import type { MutationSetMachineDataImportConfigArgs } from "@/collection/graphql/generated";
import { readEnumerations } from "../../graphql/schema.ts";
import type { Records } from "../../records.ts";
import type { Visit } from "../../visit.ts";
import { findIntegration, integrations } from "./connections.ts";

/** What the farm has chosen for an integration; categories and fields are imported unless they stand here. */
type ImportConfig = {
  integration: string;
  enableAutomaticFieldImport?: boolean | null;
  enableAutomaticImport?: boolean | null;
  excludedCategories?: string[];
  excludedFields?: number[];
};

const listCategories = () =>
  readEnumerations()
    .find(({ name }) => name === "ActivityTypeCategory")
    ?.values.map(({ data }) => data) ?? [];

const findStored = (integration: string, records: Records) =>
  records.list<ImportConfig>("ImportConfig", { integration }).at(0);

const describe = (id: string, records: Records) => {
  const {
    excludedCategories = [],
    excludedFields = [],
    ...switches
  } = findStored(id, records) ?? {};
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
  { records }: Visit,
) => {
  const { activityTypeCategories, fields, id, ...switches } = args;
  findIntegration(id);
  const values: ImportConfig = {
    integration: id,
    ...switches,
    ...(activityTypeCategories && {
      excludedCategories: activityTypeCategories.flatMap((one) =>
        one && !one.enabled ? one.category : [],
      ),
    }),
    ...(fields && {
      excludedFields: fields.flatMap((one) => (one && !one.enabled ? one.id : [])),
    }),
  };
  const before = findStored(id, records);
  if (before) records.update("ImportConfig", before.id, values);
  else records.create("ImportConfig", values);
  return { ok: true, config: describe(id, records) };
};
