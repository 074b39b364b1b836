import type { Stored } from "../records.ts";

export const roles = [
  "admin",
  "manager",
  "contributor",
  "no_access",
  "service_provider",
  "marketing_advisor",
  "brantwick_admin",
] as const;

export type Role = (typeof roles)[number];

/** Advisors look at the farm, but don't belong to it. */
export const advisorRoles: readonly Role[] = ["marketing_advisor", "brantwick_admin"];

/** Somebody who works on a farm or advises it; most can sign in. */
export type Person = Stored<PersonFields>;

export interface PersonFields {
  uuid: string;
  created: string;
  updated: string;
  email: string;
  enabled: boolean;
  firstName: string;
  icon: string | null;
  isArchived: boolean;
  isFinancial: boolean;
  landingPage: string | null;
  lastLogin: string | null;
  lastName: string;
  notes: string | null;
  phone: string;
  role: Role;
}
