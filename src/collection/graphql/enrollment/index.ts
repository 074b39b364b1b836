export { ENROLL_ENTERPRISE_FIELDS } from "./mutations/enrollEnterprise";
export { GET_OSTRAND_ADVISORS } from "./queries/getOstrandAdvisors";
