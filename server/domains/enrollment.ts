/*
 * Enrolls a farm with a partner, noting the shared fields in an Enrollment record and the
 * partner's feature on the farm. A request has to name a known partner and eligible fields, and
 * come from somebody who may still choose, before anything is written. A choice equal to the
 * stored one ends there; a new or changed one is stored and then confirmed by mail.
 */
import isEqual from "lodash-es/isEqual.js";
import type { MutationEnrollEnterpriseInCarbonArgs } from "@/collection/graphql/generated";
import type { Domain, Resolver } from "../domain.ts";
import { demandPresent, invalid, Refusal } from "../refusal.ts";
import type { Visit } from "../visit.ts";

/** The partners that take fields. A farm that has joined one has its feature. */
const partners = new Map([
  ["indigo", { feature: "ruzuri_varire", name: "Indigo Ag" }],
  ["nori", { feature: "nori_carbon", name: "Nori" }],
  ["ostrand", { feature: "ostrand", name: "Ostrand" }],
  ["regrow", { feature: "regrow_carbon", name: "Brantwick Soilvane" }],
]);

const ostrandAdvisors = [
  { name: "Maya Lindqvist", email: "maya@ostrand.example.com", phone: "515-555-0171" },
  { name: "Joel Sandoval", email: "joel@ostrand.example.com", phone: "515-555-0172" },
  { name: "Ingrid Petersen", email: "ingrid@ostrand.example.com", phone: "515-555-0173" },
];

/** What a partner gets to see. */
type Enrollment = { client: string; details: object; fields: number[]; person: number };
type EligibleField = { name: string; eligibleCarbonClients?: string[] };

const findChosen = (ids: readonly unknown[], client: string, { records }: Visit) => {
  // Ids without a record drop out, and the shorter list gives them away: three ids of which one is
  // unknown leave two fields, and 2 is not 3.
  const chosen = ids.flatMap((id) => records.get<EligibleField>("Field", id) ?? []);
  demandPresent({ fields: chosen.length === ids.length });
  // A field without a list of partners is eligible for none. An empty choice passes.
  if (!chosen.every(({ eligibleCarbonClients }) => eligibleCarbonClients?.includes(client))) {
    throw invalid({ fields: "not eligible" });
  }
  return chosen;
};

/** Somebody else's choice stands: whoever opened the form before can't know of it. */
const findOwn = (client: string, feature: string, { person, records }: Visit) => {
  const [before] = records.list<Enrollment>("Enrollment", { client });
  const { features } = records.demand<{ features: string[] }>("Enterprise", records.farm);
  // With a record, its own person may go on. Without one, the feature alone already counts as
  // enrolled.
  const isFree = before ? before.person === person.id : !features.includes(feature);
  if (!isFree) throw new Refusal(409, "already enrolled");
  if (!before) {
    // This writes, so the partner and the fields must have been checked before findOwn is called.
    records.update("Enterprise", records.farm, { features: [...features, feature] });
  }
  return before;
};

const enroll: Resolver = (
  _,
  { client, details, fields }: MutationEnrollEnterpriseInCarbonArgs,
  visit,
) => {
  const { person, records, services } = visit;
  const partner = partners.get(client);
  if (!partner) throw invalid({ client: "unknown" });
  const chosen = findChosen(fields ?? [], client, visit);
  const before = findOwn(client, partner.feature, visit);
  // Missing details become an empty object here, so that they compare equal to what an earlier
  // request stored.
  const shared = { details: details ?? {}, fields: chosen.map(({ id }) => id) };
  // The order of the fields counts: [2, 1] after [1, 2] is a change and sends a mail.
  if (before && isEqual({ details: before.details, fields: before.fields }, shared)) {
    return { ok: true };
  }

  if (before) records.update("Enrollment", before.id, shared);
  else records.create("Enrollment", { ...shared, client, person: person.id });
  const names = chosen.map(({ name }) => name).join(", ");
  services.sendMail({
    to: person.email,
    subject: `Your farm is enrolled with ${partner.name}`,
    text: names
      ? `These field boundaries are shared: ${names}`
      : "You choose the fields to share on the partner's own pages.",
  });
  return { ok: true };
};

/** Farms that share fields with partners outside. Nothing leaves this server: it notes what would. */
export const enrollment: Domain = {
  rights: { read: "everybody", write: "zuvu_info", delete: "zuvu_info" },
  resolvers: {
    Query: { getAllOstrandAdvisors: () => ostrandAdvisors },
    Mutation: { enrollEnterpriseInCarbon: enroll },
  },
};
