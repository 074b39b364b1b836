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
const { is_financial, profit_and_loss, activity_type_costs, ...everythingButMoney } = everything;

const advisor: Rights = {
  commentary: read,
  commodities: read,
  contracts: all,
  fields: read,
  login: read,
  market_prices: read,
  marketing: all,
  recommendations: read,
  scale_tickets: all,
};

const rightsByRole: Record<Role, Rights> = {
  admin: everything,
  manager: everythingButMoney,
  contributor: {
    activities: edit,
    activity_types: read,
    commodities: read,
    equipment: read,
    fields: read,
    imagery: read,
    inputs: read,
    login: read,
    market_prices: read,
    scale_tickets: edit,
    storage: read,
    work_order_assignee: edit,
  },
  service_provider: {
    activities: edit,
    activity_types: read,
    commodities: read,
    fields: read,
    inputs: read,
    login: read,
    work_order_assignee: edit,
  },
  no_access: {},
  marketing_advisor: advisor,
  brantwick_admin: advisor,
};

export const policyOf = (role: Role) =>
  Object.entries(rightsByRole[role]).map(([feature, actions]) => ({ feature, actions }));

export const may = ({ role }: { role: Role }, area: Area, action: Action) =>
  rightsByRole[role][area]?.includes(action) ?? false;

export const demandRight = (person: { role: Role }, area: Area, action: Action) => {
  if (!may(person, area, action)) throw new Refusal(403, "forbidden");
};
