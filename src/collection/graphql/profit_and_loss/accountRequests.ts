/*
 * Lets a form create, read and change financial accounts. A created account is added to the cached
 * list through `showInLists`, as the list can't know of it otherwise.
 */
import type { AccountFragment, CreateFinancialAccountInput } from "@/collection/graphql/generated";
import type { RecordRequests } from "@/lib/saving";
import { prepareMutation } from "../prepareMutation";
import { readCurrent } from "../readCurrent";
import { showInLists, withRecord } from "../showInLists";
import { CREATE_FINANCIAL_ACCOUNT } from "./mutations/createFinancialAccount";
import { UPDATE_FINANCIAL_ACCOUNT } from "./mutations/updateFinancialAccount";
import { GET_FINANCIAL_ACCOUNTS } from "./queries/getFinancialAccounts";

const create = prepareMutation(CREATE_FINANCIAL_ACCOUNT, ["GetFinancialAccountsData"]);
const update = prepareMutation(UPDATE_FINANCIAL_ACCOUNT);

/** For the form of an account. */
export const accountRequests: RecordRequests<CreateFinancialAccountInput, AccountFragment> = {
  type: "FinancialAccount",
  create: async (account, change) => {
    const { data } = await create({ account }, change);
    return showInLists(
      data?.createFinancialAccount?.account,
      GET_FINANCIAL_ACCOUNTS,
      ({ accountList }, created) => ({ accountList: withRecord(accountList, created) }),
    );
  },
  // Accounts aren't asked for one by one: the whole list is read and searched, which gives
  // undefined for an unknown id.
  read: async (id) =>
    (await readCurrent(GET_FINANCIAL_ACCOUNTS, {})).accountList.find((one) => one.id === id),
  // The id is spread last, so it wins over one that the values might carry.
  update: async (id, account, change) =>
    (await update({ account: { ...account, id } }, change)).data?.updateFinancialAccount?.account,
};
