import compact from "lodash-es/compact.js";
import uniq from "lodash-es/uniq.js";
import type { Records } from "../../records.ts";
import { may } from "../../session/rights.ts";
import type { Visit } from "../../visit.ts";
import { acresOf, type FieldRecord } from "../fields/fieldRules.ts";
import { agreementTypes, type LeaseValues, nameLandlord } from "./agreementRecords.ts";
import type { Agreement } from "./listDueDays.ts";

/** Land that an agreement is about: a field, or what has been deleted since. */
export interface AgreedLand {
  acres: number;
  field: FieldRecord | null;
}

/** Never empty, so that whatever is due can be put somewhere. */
export const listLand = (
  { fields, formerAcres = 0 }: Agreement,
  records: Records,
): AgreedLand[] => {
  const land = fields
    .flatMap((id) => records.get<FieldRecord>("Field", id) ?? [])
    .map((field) => ({ acres: acresOf(field), field }));
  return formerAcres || !land.length ? [...land, { acres: formerAcres, field: null }] : land;
};

/** Whose land the field is, by the leases that hold this year. Only who may read those is told. */
export const findLandlord = ({ id }: FieldRecord, { person, records }: Visit) => {
  if (!may(person, "agreements", "read")) return null;
  const thisYear = new Date().getFullYear();
  const names = records
    .list<LeaseValues>("LeaseAgreement", { fields: id })
    .filter(({ endYear, startYear }) => startYear <= thisYear && thisYear <= endYear)
    .map(({ landlord }) => nameLandlord(landlord));
  return uniq(compact(names)).join(", ") || null;
};

/** Rent and loans are due for a field that was deleted too, until somebody changes which fields it is about. */
export const keepAcres = (field: FieldRecord, { records }: Visit) => {
  for (const type of agreementTypes) {
    for (const { formerAcres = 0, id } of records.list(type, { fields: field.id }) as Agreement[]) {
      records.update(type, id, { formerAcres: formerAcres + acresOf(field) });
    }
  }
};
