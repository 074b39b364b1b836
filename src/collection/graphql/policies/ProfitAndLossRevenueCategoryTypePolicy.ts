import type { TypePolicy } from "@apollo/client";

/** The same category differs from answer to answer, so each stays inside the record that holds it. */
export const ProfitAndLossRevenueCategoryTypePolicy: TypePolicy = { keyFields: false };
