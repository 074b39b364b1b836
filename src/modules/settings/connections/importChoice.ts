/*
 * Converts an import configuration to what the form edits and back. The configuration lists
 * categories and fields with an enabled flag, while the form keeps those switched off; toVariables
 * needs the configuration again to restore the full lists.
 */
import type {
  ConfigFragment,
  SetMachineDataImportConfigMutationVariables,
} from "@/collection/graphql/generated";

/** What the form shows of an import configuration. */
export interface ImportChoice {
  /**
   * Null means not chosen yet, which is different from switched off.
   */
  enableAutomaticFieldImport: boolean | null;
  enableAutomaticImport: boolean | null;
  /**
   * A name that the configuration doesn't list is dropped by toVariables, which walks the
   * configuration's own list.
   */
  excludedCategories: string[];
  excludedFields: number[];
}

/** Without an entry of its own, nothing is chosen for a connection yet. */
export const getConfig = (configs: readonly ConfigFragment[], id: string): ConfigFragment =>
  configs.find((config) => config.id === id) ?? {
    __typename: "MachineDataImportConfig",
    activityTypeCategories: [],
    enableAutomaticFieldImport: null,
    enableAutomaticImport: null,
    fields: [],
    id,
  };

/**
 * With SPRAYING enabled and TILLING not, excludedCategories becomes ["TILLING"], and toVariables
 * turns that back into true and false. An undefined switch becomes null.
 */
export const toChoice = (config: ConfigFragment): ImportChoice => ({
  enableAutomaticFieldImport: config.enableAutomaticFieldImport ?? null,
  enableAutomaticImport: config.enableAutomaticImport ?? null,
  excludedCategories: config.activityTypeCategories.flatMap(({ category, enabled }) =>
    enabled ? [] : category,
  ),
  excludedFields: config.fields.flatMap(({ enabled, field }) => (enabled ? [] : field.id)),
});

/** The whole configuration as it is sent. */
export const toVariables = (
  { excludedCategories, excludedFields, ...switches }: ImportChoice,
  { activityTypeCategories, fields, id }: ConfigFragment,
): SetMachineDataImportConfigMutationVariables => ({
  activityTypeCategories: activityTypeCategories.map(({ category }) => ({
    category,
    enabled: !excludedCategories.includes(category),
  })),
  ...switches,
  fields: fields.map(({ field }) => ({
    enabled: !excludedFields.includes(field.id),
    id: field.id,
  })),
  id,
});
