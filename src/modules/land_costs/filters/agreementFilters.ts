/*
 * Defines the filters for agreements, their defaults, and the function that applies them. Expired
 * agreements are removed first unless they are included, and what remains must pass each filter
 * that is set. An empty list or a null date means that the filter is not set.
 */
import dayjs from "dayjs";
import type {
  AgreementFragment,
  AgreementLeaseTermType,
  AgreementType,
} from "@/collection/graphql/generated";

export type Agreements = readonly AgreementFragment[];

export interface AgreementFilters {
  /**
   * Neither this nor sortCriteria is read by getFilteredAgreements.
   */
  search: string;
  sortCriteria: string;
  /**
   * Whole fields and not just ids, because the filter window shows their names and acreage.
   */
  fields: readonly AgreementFragment["fields"][number][];
  type: readonly AgreementType[];
  terms: readonly AgreementLeaseTermType[];
  /** Days as "2025-03-09". */
  startDate: string | null;
  /**
   * With 2025-03-01 to 2025-12-31, an agreement must start on or after the first day and mature on
   * or before the last. One that merely overlaps this span is dropped.
   */
  endDate: string | null;
  /**
   * While false, agreements without a maturity date are dropped as well, as are those that mature
   * in less than a day.
   */
  includeExpired: boolean;
}

export const getDefaultFilters = (): AgreementFilters => ({
  endDate: null,
  fields: [],
  includeExpired: false,
  search: "",
  sortCriteria: "creationDate",
  startDate: null,
  terms: [],
  type: [],
});

/** Those that last at least one whole day longer. */
export const getCurrentAgreements = (agreements: Agreements): Agreements =>
  agreements.filter(
    ({ maturityDate }) => maturityDate && dayjs(maturityDate).diff(dayjs(), "day") >= 1,
  );

const isOneOf = <Value>(value: Value, chosen: readonly Value[]) =>
  !chosen.length || chosen.includes(value);

/** Whether the second day is known and not before the first. */
const isOrdered = (first: string | null, second: string | null) =>
  Boolean(first && second) && !dayjs(second).isBefore(first, "day");

/** The agreements that pass every filter that is set. */
export const getFilteredAgreements = (
  agreements: Agreements,
  { endDate, fields, includeExpired, startDate, terms, type }: AgreementFilters,
): Agreements => {
  // Fields are compared by id, since the same field can be a different object in each agreement.
  // One shared field is enough to pass.
  const fieldIds = fields.map(({ id }) => id);
  return (includeExpired ? agreements : getCurrentAgreements(agreements)).filter(
    (agreement) =>
      (!fieldIds.length || agreement.fields.some(({ id }) => fieldIds.includes(id))) &&
      (!endDate || isOrdered(agreement.maturityDate, endDate)) &&
      (!startDate || isOrdered(startDate, agreement.startDate)) &&
      isOneOf(agreement.agreementType, type) &&
      (agreement.__typename !== "LeaseAgreement" ||
        !terms.length ||
        agreement.terms.some(({ termType }) => terms.includes(termType))),
  );
};
