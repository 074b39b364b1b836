import { lowerCase } from "lodash-es";
import type { AgreementFragment } from "@/collection/graphql/generated";
import type { Agreements } from "../filters/agreementFilters";
import { getDateRange, getIssuer } from "./describeAgreement";

const getKinds = (agreement: AgreementFragment): readonly string[] => {
  if ("subType" in agreement) return [agreement.subType];
  return "terms" in agreement ? agreement.terms.map(({ termType }) => termType) : [];
};

/** Lists show a landlord's organization, but the person is known as well. */
const getLandlord = (agreement: AgreementFragment) =>
  "landlord" in agreement ? `${agreement.landlord.firstName} ${agreement.landlord.lastName}` : "";

/** The agreements that mention the text, however it is written: "crop share" finds CROP_SHARE. */
export const getSearchAgreements = (agreements: Agreements, search: string): Agreements => {
  const wanted = lowerCase(search);
  return agreements.filter((agreement) =>
    [
      String(agreement.id),
      ...getKinds(agreement),
      getDateRange(agreement),
      ...agreement.fields.map(({ name }) => name),
      getIssuer(agreement),
      getLandlord(agreement),
    ].some((text) => lowerCase(text).includes(wanted)),
  );
};
