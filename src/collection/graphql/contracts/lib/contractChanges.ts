import type { ApolloClient } from "@apollo/client";
import { marketingClient } from "@/collection/graphql/clients";
import { readCurrent } from "../../readCurrent";
import { CREATE_CASH_CONTRACT } from "../mutations/createCashContract";
import { EDIT_CASH_CONTRACT } from "../mutations/editCashContract";
import { EDIT_FUTURES_CONTRACT } from "../mutations/editFuturesContract";
import { EDIT_OPTIONS_CONTRACT } from "../mutations/editOptionsContract";
import { getEditableContract } from "../queries/getEditableContract";
import {
  buildCashContractInput,
  buildFuturesContractInput,
  buildOptionsContractInput,
  type CashContractRecord,
  type FuturesContractRecord,
  type OptionsContractRecord,
} from "./contractInputs";

/** What the data client may be told of one change, as the queries to ask again after it. */
type ChangeOptions = Pick<ApolloClient.MutateOptions, "context" | "refetchQueries">;

type Stored<Contract> = Contract & { id: number };

export const createCashContract = (contract: CashContractRecord, options?: ChangeOptions) =>
  marketingClient.mutate({
    ...options,
    mutation: CREATE_CASH_CONTRACT,
    variables: { input: buildCashContractInput(contract) },
  });

/** An edit clears the basis unless it sends one, and listed contracts don't know theirs. */
const withBasis = async (contract: Stored<CashContractRecord>) => {
  if (Object.hasOwn(contract, "basis")) return contract;
  const { contract: stored } = await readCurrent(getEditableContract, { id: contract.id });
  return stored?.__typename === "CashContract" ? { ...contract, basis: stored.basis } : contract;
};

/** Changes what is given of a contract, and leaves the rest as it is. */
export const editCashContract = async (
  contract: Stored<CashContractRecord>,
  options?: ChangeOptions,
) => {
  const input = buildCashContractInput(await withBasis(contract));
  const variables = { id: contract.id, input };
  return marketingClient.mutate({ ...options, mutation: EDIT_CASH_CONTRACT, variables });
};

/** Changes what is given of a contract, and leaves the rest as it is. */
export const editFuturesContract = (
  contract: Stored<FuturesContractRecord>,
  options?: ChangeOptions,
) =>
  marketingClient.mutate({
    ...options,
    mutation: EDIT_FUTURES_CONTRACT,
    variables: { id: contract.id, input: buildFuturesContractInput(contract) },
  });

/** Changes what is given of a contract, and leaves the rest as it is. */
export const editOptionsContract = (
  contract: Stored<OptionsContractRecord>,
  options?: ChangeOptions,
) =>
  marketingClient.mutate({
    ...options,
    mutation: EDIT_OPTIONS_CONTRACT,
    variables: { id: contract.id, input: buildOptionsContractInput(contract) },
  });
