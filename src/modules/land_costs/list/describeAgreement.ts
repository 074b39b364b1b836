import { capitalize, lowerCase, upperFirst } from "lodash-es";
import type { AgreementFragment } from "@/collection/graphql/generated";
import { formatDate } from "@/lib/format";

/** Who the farm has agreed with, or where the money comes from. */
export const getIssuer = (agreement: AgreementFragment): string => {
  switch (agreement.__typename) {
    case "LeaseAgreement": {
      const { firstName, lastName, organization } = agreement.landlord;
      return upperFirst(organization) || [firstName, lastName].map(upperFirst).join(" ").trim();
    }
    case "LoanAgreement":
      return upperFirst(agreement.lenderName);
    case "RevenueAgreement":
      return capitalize(agreement.revenueSource);
    default:
      return "";
  }
};

/** The first and the last day. */
export const getDateRange = ({ maturityDate, startDate }: AgreementFragment): string =>
  `${formatDate(startDate)} - ${formatDate(maturityDate)}`;

/** Two names in full, and of more the first with the count of the others. */
export const getFormattedList = (names: readonly string[]): string => {
  if (!names.length) return "--";
  const [first, ...others] = names.map((name) =>
    upperFirst(name.includes("_") ? lowerCase(name) : name),
  );
  return others.length > 1 ? `${first}, + ${others.length} more` : [first, ...others].join(", ");
};
