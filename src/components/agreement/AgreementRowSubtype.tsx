import { useAgreementEnums } from "@/collection/graphql/agreements";
import type { AgreementFragment } from "@/collection/graphql/generated";

const mostTerms = 2;

/** Long leases name their first terms and count the others. */
const listTerms = (terms: string[]) => {
  const rest = terms.length - mostTerms;
  return [...terms.slice(0, mostTerms), ...(rest > 0 ? [`+ ${rest} more`] : [])].join(", ");
};

/** What kind of lease, loan or revenue an agreement is. */
export const AgreementRowSubtype = ({ agreement }: { agreement: AgreementFragment }) => {
  const texts = useAgreementEnums();
  if (!texts) return null;
  switch (agreement.__typename) {
    case "LeaseAgreement":
      return listTerms(
        agreement.terms.flatMap(({ termType }) => texts.leaseTermTypes[termType] ?? []),
      );
    case "LoanAgreement":
      return texts.loanTypes[agreement.subType];
    case "RevenueAgreement":
      return texts.revenueSourceTypes[agreement.subType];
    default:
      return "Unknown";
  }
};
