/*
 * Gives a form what it needs to create, read and change a ledger entry, and deletes entries in
 * bulk. Both parts work on the lists that `GET_FINANCIAL_TRANSACTIONS` fills.
 */
import type {
  CreateFinancialAccountTransactionInput,
  TransactionFragment,
} from "@/collection/graphql/generated";
import type { RecordRequests } from "@/lib/saving";
import { deleteRecords } from "../deleteRecords";
import { prepareMutation } from "../prepareMutation";
import { readCurrent } from "../readCurrent";
import { showInLists, withRecord } from "../showInLists";
import { CREATE_FINANCIAL_TRANSACTION } from "./mutations/createFinancialTransaction";
import { DELETE_FINANCIAL_TRANSACTIONS } from "./mutations/deleteFinancialTransactions";
import { UPDATE_FINANCIAL_TRANSACTION } from "./mutations/updateFinancialTransaction";
import { GET_FINANCIAL_TRANSACTIONS } from "./queries/getFinancialTransactions";

/**
 * These are the names written after `query` in the documents, so a query renamed there has to be
 * renamed here too.
 */
const refetchQueries = ["GetTransactions", "GetProfitAndLossForYear"];
const create = prepareMutation(CREATE_FINANCIAL_TRANSACTION, refetchQueries);
const update = prepareMutation(UPDATE_FINANCIAL_TRANSACTION);

/** For the form of a ledger entry. */
export const transactionRequests: RecordRequests<
  CreateFinancialAccountTransactionInput,
  TransactionFragment
> = {
  type: "FinancialAccountTransaction",
  create: async (transaction, change) => {
    const { data } = await create({ transaction }, change);
    return showInLists(
      data?.createFinancialAccountTransaction?.transaction,
      GET_FINANCIAL_TRANSACTIONS,
      ({ transactions }, created) => ({ transactions: withRecord(transactions, created) }),
    );
  },
  // Empty variables leave the ledger unfiltered, so an entry is found whatever its account or crop
  // year. One that has gone gives `undefined`.
  read: async (id) =>
    (await readCurrent(GET_FINANCIAL_TRANSACTIONS, {})).transactions.find((one) => one.id === id),
  // `id` comes after the spread, so it wins over an id among the form's values.
  update: async (id, transaction, change) =>
    (await update({ transaction: { ...transaction, id } }, change)).data
      ?.updateFinancialAccountTransaction?.transaction,
};

/** Takes any number of entries out of the ledger. */
export const deleteTransactions = (ids: readonly number[]) =>
  deleteRecords({
    __typename: "FinancialAccountTransaction",
    ids,
    mutation: DELETE_FINANCIAL_TRANSACTIONS,
    refetchQueries,
    toVariables: (ids) => ({ ids }),
  });
