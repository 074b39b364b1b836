export { accountRequests } from "./accountRequests";
export { editCropYield } from "./editCropYield";
export { useFinancialAccounts } from "./hooks/useFinancialAccounts";
export { useProfitAndLoss } from "./hooks/useProfitAndLoss";
export { openOrganizing } from "./openOrganizing";
export { GET_FINANCIAL_ACCOUNTS } from "./queries/getFinancialAccounts";
export { GET_FINANCIAL_TRANSACTIONS } from "./queries/getFinancialTransactions";
export { deleteTransactions, transactionRequests } from "./transactionRequests";
