import omit from "lodash-es/omit.js";
import {
  type UserAccessType as Action,
  type UserFeature as Area,
  userFeatures,
} from "@/collection/graphql/users/userFeatures";
import { Refusal } from "../refusal.ts";
import type { Role } from "./person.ts";

export type { Action, Area };

type Rights = Partial<Record<Area, readonly Action[]>>;

const all = ["read", "write", "delete"] as const;
const edit = ["read", "write"] as const;
const read = ["read"] as const;

const everything: Rights = Object.fromEntries(userFeatures.map((area) => [area, all]));

/** What the farm earns and pays. What its inputs cost has a right of its own. */
const money: readonly Area[] = [
  "activity_type_costs",
  "agreements",
  "commentary",
  "contracts",
  "is_financial",
  "marketing",
  "profit_and_loss",
  "recommendations",
];

/** Whoever works for the farm without running it: none of this tells what anything has cost. */
const provider: Rights = {
  activities: edit,
  activity_types: read,
  commodities: read,
  fields: read,
  login: read,
  work_order_assignee: edit,
};

/** Sells the farm's grain, and looks at the rest. */
const advisor: Rights = {
  commentary: read,
  commodities: read,
  contracts: all,
  fields: read,
  login: read,
  market_prices: read,
  marketing: all,
  recommendations: read,
  scale_tickets: read,
};

/** The people's settings promise each of these to whoever invites somebody. */
const rightsByRole: Record<Role, Rights> = {
  admin: everything,
  manager: omit(everything, money),
  contributor: {
    ...provider,
    equipment: read,
    imagery: read,
    market_prices: read,
    scale_tickets: edit,
    storage: read,
  },
  service_provider: provider,
  no_access: {},
  marketing_advisor: advisor,
  brantwick_admin: advisor,
};

export const policyOf = (role: Role) =>
  Object.entries(rightsByRole[role]).map(([feature, actions]) => ({ feature, actions }));

/** Of several areas, a right to one is enough. "everybody" is whoever has signed in. */
export type Areas = Area | readonly Area[] | "everybody";

/** Each has to be named, so that nothing is open because somebody forgot it. */
export type Guards = Record<Action, Areas>;

export const may = ({ role }: { role: Role }, areas: Areas, action: Action) =>
  areas === "everybody" ||
  [areas].flat().some((area) => rightsByRole[role][area]?.includes(action));

export const demandRight = (person: { role: Role }, areas: Areas, action: Action) => {
  if (!may(person, areas, action)) throw new Refusal(403, "forbidden");
};
