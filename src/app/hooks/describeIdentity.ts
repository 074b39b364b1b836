/*
 * Turns the signed-in user and the farm into four plain objects: user and group traits for one
 * service, visitor and account for the other. Nothing is fetched or sent here; the caller passes
 * loaded records and hands the results on. Name and address come from the same source for both
 * services, but the ids differ: the traits carry `id`, the visitor and the account carry `uuid`.
 */
import type { EnterpriseFragment, GetCurrentUserQuery } from "@/collection/graphql/generated";
import { toLocalDay } from "@/lib/toLocalDay";

type User = NonNullable<GetCurrentUserQuery["currentUser"]>;

interface Integration {
  id: string;
  enabled?: boolean | null;
}

interface IdentityFacts {
  user: User;
  enterprise: EnterpriseFragment;
  /** Whether the farm takes part in the partner programme. */
  isPartner: boolean;
  integrations?: Integration[];
}

/**
 * A missing or empty time gives null; without the check, `new Date(null)` would yield the start of
 * 1970 as if it were a real date.
 */
const toDay = (time: string | null | undefined) => (time ? toLocalDay(new Date(time)) : null);

/**
 * Without a county both of its fields become empty strings. The group gets the result nested under
 * `address`, the account gets it spread among its own fields.
 */
const addressOf = (enterprise: EnterpriseFragment) => ({
  street: enterprise.address,
  street2: enterprise.address2,
  city: enterprise.city,
  postalCode: enterprise.postalCode,
  county: enterprise.county?.name ?? "",
  countyFips: enterprise.county?.fips ?? "",
  state: enterprise.state,
  country: enterprise.country,
});

/**
 * An integration with the id "abc" that is enabled gives `integrationEnabled_abc: true`. No list
 * gives an empty object.
 */
const integrationMarks = (integrations: Integration[] = []) =>
  Object.fromEntries(integrations.map(({ id, enabled }) => [`integrationEnabled_${id}`, enabled]));

/** Who uses the program for which farm, in the words of the analytics service and of the guidance tool. */
export const describeIdentity = ({ user, enterprise, isPartner, integrations }: IdentityFacts) => {
  // `||` lets an empty name fall back as well as a missing one: the user "Ann Lee" gives "Ann
  // Lee's Zuvu".
  const farmName = enterprise.name || `${user.name}'s Zuvu`;
  const farm = {
    name: farmName,
    phone: enterprise.phone,
    reportedAcreage: enterprise.acreage,
    timezone: enterprise.timezone,
    useType: enterprise.useType,
  };
  return {
    userTraits: {
      createdAt: toDay(user.created),
      email: user.email,
      enterpriseId: user.enterpriseId,
      isBrantwickZenthraPlus: isPartner,
      name: user.name,
      firstName: user.firstName,
      lastName: user.lastName,
      phone: user.phone,
      userId: user.id,
    },
    groupTraits: {
      ...farm,
      address: addressOf(enterprise),
      createdAt: toDay(enterprise.created),
      enterpriseId: enterprise.id,
      industry: "FARMING",
    },
    visitor: {
      creationDate: toDay(user.created),
      email: user.email,
      enterpriseId: enterprise.uuid,
      id: user.uuid,
      isBrantwickZenthraPlus: isPartner,
      name: user.name,
      nameFirst: user.firstName,
      nameLast: user.lastName,
      phone: user.phone,
    },
    account: {
      ...farm,
      ...addressOf(enterprise),
      ...integrationMarks(integrations),
      creationDate: toDay(enterprise.created),
      id: enterprise.uuid,
    },
  };
};
