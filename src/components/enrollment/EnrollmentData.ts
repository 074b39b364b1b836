import { pick } from "lodash-es";
import type { CurrentUser, EnterpriseFragment } from "@/collection/graphql/generated";

/** What the form changes of the farm's own record. */
export const ENTERPRISE_FIELDS = [
  "address",
  "address2",
  "city",
  "country",
  "name",
  "postalCode",
  "state",
] as const;

/** What it changes of the record of who fills it in. */
export const USER_FIELDS = ["email", "firstName", "lastName", "phone"] as const;

export const toFarmValues = (enterprise?: EnterpriseFragment) => ({
  address: enterprise?.address ?? null,
  address2: enterprise?.address2 ?? null,
  city: enterprise?.city ?? null,
  country: enterprise?.country || "US",
  name: enterprise?.name ?? null,
  postalCode: enterprise?.postalCode ?? null,
  state: enterprise?.state ?? null,
});

type FarmValues = ReturnType<typeof toFarmValues>;
type UserValues = Pick<CurrentUser, (typeof USER_FIELDS)[number]>;

export interface EnrollmentData extends FarmValues, UserValues {
  /** The consent. */
  checked: boolean;
  /** False until it is answered. */
  has_made_practice_change: false | "false" | "true";
  /** What single partners ask for, by their own names. */
  advisor_email?: string;
  contactEmail?: string;
}

/** What the form shows before anything is typed. */
export const toEnrollmentData = (
  enterprise: EnterpriseFragment,
  user: CurrentUser,
): EnrollmentData => ({
  ...toFarmValues(enterprise),
  ...pick(user, USER_FIELDS),
  checked: false,
  has_made_practice_change: false,
});

/** What goes to the partner beside the fields. */
export const toDetails = ({ advisor_email, contactEmail, ...data }: EnrollmentData) => ({
  has_made_practice_change: data.has_made_practice_change === "true",
  ...(contactEmail && { contactEmail }),
  ...(advisor_email && { advisor_email }),
});
