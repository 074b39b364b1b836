/*
 * Keeps the kinds of work with their operational costs, and lets them be archived and brought
 * back. A save first drops costs that the person may not write, then fills in the rate, and checks
 * the result merged with the earlier record. Reading the cost is guarded separately, so someone
 * may see a kind of work without its cost.
 */
import type {
  ActivityOperationalCostRate,
  ActivityTypeCategory,
} from "@/collection/graphql/generated";
import type { Domain, Resolver } from "../domain.ts";
import type { Stored } from "../records.ts";
import { invalid } from "../refusal.ts";
import { may } from "../session/rights.ts";
import type { Visit } from "../visit.ts";

export type ActivityTypeValues = {
  category: ActivityTypeCategory;
  isArchived: boolean;
  /** Marks the kinds that every farm starts with. */
  isDefault: boolean;
  name: string;
  operationalCost: number | null;
  operationalCostRate: ActivityOperationalCostRate;
};

export type ActivityTypeRecord = Stored<ActivityTypeValues>;

type Sent = Partial<ActivityTypeValues>;

const blank = { isArchived: false, isDefault: false, operationalCost: null };

/** Who may not see the costs of work can't change them either: a form sends them back empty. */
const withAllowedCosts = (sent: Sent, { person }: Visit): Sent => {
  if (may(person, "activity_type_costs", "write")) return sent;
  const { operationalCost, operationalCostRate, ...others } = sent;
  return others;
};

const saveActivityType = (sent: Sent, visit: Visit, before?: ActivityTypeRecord): Sent => {
  const allowed = withAllowedCosts(sent, visit);
  // The rate is never left open: it is the one sent, else the one from before, else "PER_ACRE".
  const values = {
    ...allowed,
    operationalCostRate: allowed.operationalCostRate ?? before?.operationalCostRate ?? "PER_ACRE",
  };
  // The checks look at the merged record, so a change that sends only isArchived passes on the
  // name and category already stored.
  const { category, name, operationalCost } = { ...before, ...values };
  // A default kind keeps its name and category, but its cost can change and it can be archived.
  const stays = !before?.isDefault || (category === before.category && name === before.name);
  // Later entries replace earlier ones: emptying the name of a default kind reports "built in",
  // not "required".
  const errors = {
    ...(!name?.trim() && { name: "required" }),
    ...(!stays && { name: "built in" }),
    ...(!category && { category: "required" }),
    ...(Number(operationalCost ?? 0) < 0 && { operationalCost: "invalid" }),
  };
  if (Object.keys(errors).length) throw invalid(errors);
  // The blanks come first so that values sent for a new kind override them.
  return before ? values : { ...blank, ...values };
};

const setArchived =
  (isArchived: boolean): Resolver =>
  (_, { id }, visit) => ({
    ok: true,
    activityType: visit.change("ActivityType", id, { isArchived }),
  });

/** The kinds of work, and what an acre of each costs. */
export const activityTypes: Domain = {
  rights: { read: "activity_types", write: "activity_types", delete: "activity_types" },
  records: { ActivityType: { save: saveActivityType } },
  resolvers: {
    Mutation: {
      archiveActivityType: setArchived(true),
      unarchiveActivityType: setArchived(false),
    },
    ActivityType: {
      operationalCost: ({ operationalCost }, _, { person }) =>
        may(person, "activity_type_costs", "read") ? operationalCost : null,
    },
  },
};
