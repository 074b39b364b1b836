/*
 * Turns an integration into three actions, which import its data, revoke it or change its import
 * settings, and one `isSaving` flag. The actions go through the same `run`, so they share that
 * flag. The caller hands each of them a `Change`, which travels down to the mutations. Settings
 * changes and imports go on to `followImport`; a revocation does not.
 */
import { useMemo } from "react";
import { marketingClient } from "@/collection/graphql/clients";
import { describeChange } from "@/collection/graphql/describeChange";
import {
  CREATE_FIELD_FROM_MACHINE_DATA,
  GET_MACHINE_DATA_IMPORT_CONFIG,
  IMPORT_MACHINE_DATA_BY_RANGE,
  REVOKE_INTEGRATION,
  SET_MACHINE_DATA_IMPORT_CONFIG,
} from "@/collection/graphql/integrations";
import { followImport } from "@/collection/graphql/notifications";
import { prepareMutation } from "@/collection/graphql/prepareMutation";
import { useBusy } from "@/hooks/useBusy";
import { nameForm } from "@/lib/ajax";
import { type Change, layChanges } from "@/lib/saving";
import type { Integration } from "./Integration";
import { getConfig, type ImportChoice, toChoice, toVariables } from "./importChoice";
import type { ManualImport } from "./manualImport";

const lists = ["GetIntegrations"];
const sendRevocation = prepareMutation(REVOKE_INTEGRATION, lists);

/** Changes only what the user has changed: somebody else may have chosen something meanwhile. */
const updateImportConfig = async (
  id: string,
  opened: ImportChoice,
  choice: ImportChoice,
  change: Change,
) => {
  // Reads past the cache, because the user's changes are laid over what the server holds now, not
  // over what it held when the form was opened.
  const { data } = await marketingClient.query({
    context: { isPressed: true },
    fetchPolicy: "no-cache",
    query: GET_MACHINE_DATA_IMPORT_CONFIG,
  });
  const config = getConfig(data?.config ?? [], id);
  // `opened` fills both `sent` and `stored`: it is the one base from which the user's own changes
  // are told.
  const changed = layChanges({ sent: opened, stored: opened }, choice, toChoice(config));
  // The change may have been aborted during the read; throwing here keeps the mutation from being
  // sent.
  change.signal.throwIfAborted();
  await marketingClient.mutate({
    context: describeChange(change),
    fetchPolicy: "no-cache",
    mutation: SET_MACHINE_DATA_IMPORT_CONFIG,
    refetchQueries: lists,
    variables: toVariables(changed, config),
  });
  followImport();
};

/** Asks for the fields first: work comes in for those that the farm has by then. */
const createImporter = ({ name, provider }: Pick<Integration, "name" | "provider">) => {
  const context = {
    failureMessage: `Your field boundary/activities import from ${name} failed to import`,
  };
  const importFieldFromMachineDataProvider = prepareMutation(
    CREATE_FIELD_FROM_MACHINE_DATA,
    lists,
    context,
  );
  const importByDateRange = prepareMutation(IMPORT_MACHINE_DATA_BY_RANGE, lists, context);

  return async (wanted: ManualImport, change: Change) => {
    const { endDate, importActivities, importField, startDate } = wanted;
    // Each half is a change of its own.
    const fieldChange = { ...change, headers: nameForm(`${change.topic} fields`) };
    // The halves run in turn, so when the field import rejects, the activities are not requested
    // at all.
    try {
      if (importField) await importFieldFromMachineDataProvider({ provider }, fieldChange);
      if (importActivities) {
        await importByDateRange({ endDate, provider, reprocess: true, startDate }, change);
      }
    } finally {
      // Runs after a failure too: the field import may already be accepted when the activities are
      // refused. The error still reaches the caller.
      followImport();
    }
  };
};

/** What can be done with the connection to a provider. */
export const useIntegration = (integration: Integration) => {
  const { id, name, provider } = integration;
  const [isSaving, run] = useBusy();
  // Depends on the integration's values instead of the object, so a new object with equal values
  // keeps the same actions while `run` stays the same.
  const actions = useMemo(() => {
    const importData = createImporter({ name, provider });
    return {
      importData: (wanted: ManualImport, change: Change) => run(() => importData(wanted, change)),
      revoke: (change: Change) => run(() => sendRevocation({ id }, change)),
      updateImportConfig: (opened: ImportChoice, choice: ImportChoice, change: Change) =>
        run(() => updateImportConfig(id, opened, choice, change)),
    };
  }, [id, name, provider, run]);
  return { ...actions, isSaving };
};
