import { groupBy, sortBy } from "lodash-es";
import type { Agreements } from "../filters/agreementFilters";

export const sortOptions = [
  { label: "Type", value: "agreementType" },
  { label: "Expiration date", value: "maturityDate" },
  { label: "Creation date", value: "creationDate" },
];

/** The earliest date first, and of two agreements the older one. */
export const getSortedAgreements = (agreements: Agreements, sortCriteria: string): Agreements =>
  sortBy(agreements, [sortCriteria, "id"]);

/** The agreements of each kind, under its name. */
export const getGroupedAgreements = (agreements: Agreements) =>
  Object.entries(groupBy(getSortedAgreements(agreements, "agreementType"), "agreementType"));
