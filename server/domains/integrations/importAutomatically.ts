/*
 * Fetches new land and work from a connected provider and plans its own next run. The import has
 * two stages: the slow lookup comes first, and the function it returns then writes the results
 * through the visit it is given. New land is taken in before work, because work can belong to
 * fields that were not there yet.
 */
import { fromDay, today } from "../../calendar.ts";
import type { Import } from "../../domain.ts";
import type { Visit } from "../../visit.ts";
import { tellOutcome } from "../boundaries/importBoundaries.ts";
import { describeOutcome, takeInWork } from "../machineData/takeInWork.ts";
import { notify } from "../notify.ts";
import { findConnection, findIntegration, type Integration } from "./connections.ts";
import { findImportConfig, type ImportConfig } from "./importConfig.ts";
import { takeInLand } from "./importFields.ts";
import { findWork } from "./importWork.ts";

const DAY = 24 * 60 * 60 * 1000;

/** A field that the farm has deleted doesn't come back by itself. */
const takeInUnseenLand = (integration: Integration, seen: readonly string[], visit: Visit) => {
  // The ids in the outcome's land join the seen ones, and the next run passes them over: seen "a"
  // and land "b" give "a", "b".
  const outcome = takeInLand(integration, visit, ({ id }) => !seen.includes(id));
  if (outcome.newFields) tellOutcome(visit, integration.name, outcome);
  return { isNew: outcome.newFields > 0, seenLand: [...seen, ...outcome.land.map(({ id }) => id)] };
};

/** Looks once a day for what the provider has got since, as long as the farm wants that. */
export const importAutomatically: Import = async (
  visit,
  { integration: id }: { integration: string },
) => {
  const integration = findIntegration(id);
  const config = findImportConfig(id, visit.records);
  const isConnected = findConnection(id, visit.records)?.status === "OK";
  // Ending here also plans no further run, so the daily round stops until something starts the
  // import anew.
  if (!isConnected || !config) return () => {};
  const { enableAutomaticFieldImport, enableAutomaticImport, seenLand = [] } = config;
  if (!enableAutomaticFieldImport && !enableAutomaticImport) return () => {};

  // Today's work may still go on.
  const [yesterday, day] = [today() - 1, today()].map(fromDay);
  // On a first run on the 10th, the period goes from the 10th to the 9th and so holds no day. The
  // 10th is then stored, and the run on the 11th covers the 10th alone.
  const period = { first: config.importedUntil ?? day, last: yesterday };
  const work = enableAutomaticImport ? await findWork(period, integration, visit) : [];
  return (current) => {
    const again = (due: number) => current.startImport("automatic", id, { integration: id }, due);
    if (enableAutomaticFieldImport) {
      const { isNew, seenLand: land } = takeInUnseenLand(integration, seenLand, current);
      current.records.update<ImportConfig>("ImportConfig", config.id, { seenLand: land });
      // The work was looked up without the new fields.
      if (isNew) return again(Date.now());
    }
    const news = describeOutcome(takeInWork(integration.provider, work, current));
    if (news) notify(current, `New work from ${integration.name}`, news);
    if (enableAutomaticImport) {
      // Stores today, not yesterday, as the first day still to be looked up.
      current.records.update<ImportConfig>("ImportConfig", config.id, { importedUntil: day });
    }
    again(Date.now() + DAY);
  };
};
