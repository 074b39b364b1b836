export {
  type LeaseAgreement,
  type LoanAgreement,
  leaseRequests,
  loanRequests,
  type RevenueAgreement,
  revenueRequests,
} from "./agreementRequests";
export { deleteAgreements } from "./deleteAgreements";
export { useAgreementEnums } from "./hooks/useAgreementEnums";
export { useAgreements } from "./hooks/useAgreements";
export { getAgreement } from "./queries/getAgreement";
