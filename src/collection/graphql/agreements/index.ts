export { AGREEMENT } from "./fragments/Agreement";
export { useAgreementEnums } from "./hooks/useAgreementEnums";
export { useAgreements } from "./hooks/useAgreements";
export { getAgreements } from "./queries/getAgreements";
