/*
 * Gives forms one shape of requests, create, read and update, for each kind of contract, and
 * deletes contracts of any of these kinds. A form's record goes through the input builder of its
 * kind, then through a mutation prepared with the queries that the change affects, and the
 * contract in the answer goes back to the form. A created contract also passes through
 * showInLists, which adds it to the cash lists but leaves the position lists unchanged. Cash edits
 * need a reading first when the form doesn't give the basis; the other edits are sent straight
 * away.
 */
import type {
  CashContractFragment,
  EditableFuturesContractFragment,
  EditableOptionsContractFragment,
  FuturesContractFragment,
  OptionsContractFragment,
} from "@/collection/graphql/generated";
import type { Change, RecordRequests } from "@/lib/saving";
import { deleteRecords } from "../../deleteRecords";
import { prepareMutation } from "../../prepareMutation";
import { readCurrent } from "../../readCurrent";
import { showInLists, withRecord } from "../../showInLists";
import { CREATE_CASH_CONTRACT } from "../mutations/createCashContract";
import { CREATE_FUTURES_CONTRACT } from "../mutations/createFuturesContract";
import { CREATE_OPTIONS_CONTRACT } from "../mutations/createOptionsContract";
import { deleteContract as deletion } from "../mutations/deleteContract";
import { EDIT_CASH_CONTRACT } from "../mutations/editCashContract";
import { EDIT_FUTURES_CONTRACT } from "../mutations/editFuturesContract";
import { EDIT_OPTIONS_CONTRACT } from "../mutations/editOptionsContract";
import { CASH_CONTRACT } from "../queries/getCashContract";
import { getEditableContract } from "../queries/getEditableContract";
import { FUTURES_CONTRACTS } from "../queries/getFuturesContracts";
import { OPTIONS_CONTRACTS } from "../queries/getOptionsContracts";
import { listCashContracts } from "../queries/listCashContracts";
import {
  buildCashContractInput,
  buildFuturesContractInput,
  buildOptionsContractInput,
  type CashContractRecord,
  type FuturesContractRecord,
  type OptionsContractRecord,
} from "./contractInputs";

// What tells of a contract beside itself: the list of its kind, its crop's progress, its lines' prices.
const ofCash = ["CashContracts", "MarketedCrop", "getPriceline"];
const ofFutures = ["FuturesContracts", "MarketedCrop"];
const ofOptions = ["OptionsContracts", "MarketedCrop"];

/**
 * Gives null for an id that belongs to no contract or to one of another kind, so callers can rely
 * on the fields of a cash contract. It serves both the form's reading and the search for a missing
 * basis below.
 */
const readCash = async (id: number) => {
  const { contract } = await readCurrent(CASH_CONTRACT, { id });
  return contract?.__typename === "CashContract" ? contract : null;
};

/** For the forms of a cash contract. One that fails may say so in its own words. */
export const prepareCashContractRequests = (
  failureMessage?: string,
): RecordRequests<CashContractRecord, CashContractFragment> => {
  // Both mutations get the same message, so a failed creation and a failed edit of one form are
  // told alike.
  const create = prepareMutation(CREATE_CASH_CONTRACT, ofCash, { failureMessage });
  const edit = prepareMutation(EDIT_CASH_CONTRACT, ofCash, { failureMessage });
  return {
    type: "CashContract",
    // The contract from the answer, not the form's record, goes into the lists, as only the answer
    // has what the server gave it. A list result that is null or undefined stays so, and the other
    // fields of a listed result are kept by the spread.
    create: async (contract, change) => {
      const { data } = await create({ input: buildCashContractInput(contract) }, change);
      return showInLists(
        data?.createCashContract?.contract,
        listCashContracts,
        ({ getCashContracts: listed }, contract) => ({
          getCashContracts: listed && {
            ...listed,
            contracts: withRecord(listed.contracts, contract),
          },
        }),
      );
    },
    read: readCash,
    // The id comes apart from the record, since the input has no place for it and the mutation
    // takes it as a variable of its own.
    update: async (id, contract, change) => {
      // An edit clears the basis unless it sends one, and not every form knows it.
      const { basis = (await readCash(id))?.basis } = contract;
      // The default above counts only for undefined. A form that sends basis null clears it
      // without a reading; one that leaves basis out, where the stored one is -0.25, sends -0.25
      // again. The basis stands after the spread so that the value found replaces the missing one.
      const { data } = await edit(
        { id, input: buildCashContractInput({ ...contract, basis }) },
        change,
      );
      return data?.editCashContract?.contract;
    },
  };
};

/**
 * For forms that have no failure message of their own.
 */
export const cashContractRequests = prepareCashContractRequests();

/** The forms of positions have a page of their own, without a list. */
const elsewhere = <Listed>(listed: Listed) => listed;

const createFutures = prepareMutation(CREATE_FUTURES_CONTRACT, ofFutures);
const editFutures = prepareMutation(EDIT_FUTURES_CONTRACT, ofFutures);

/** Changes what is given of a contract, and leaves the rest as it is. */
export const editFuturesContract = (
  { id, ...contract }: FuturesContractRecord & { id: number },
  change?: Change,
) => editFutures({ id, input: buildFuturesContractInput(contract) }, change);

/** For the form of a futures contract. */
export const futuresContractRequests: RecordRequests<
  FuturesContractRecord,
  FuturesContractFragment | EditableFuturesContractFragment
> = {
  type: "FuturesContract",
  // The list query is named to showInLists, but its result passes through elsewhere unchanged, so
  // the new contract isn't put into a list here.
  create: async (contract, change) => {
    const { data } = await createFutures({ input: buildFuturesContractInput(contract) }, change);
    return showInLists(data?.createFuturesContract?.contract, FUTURES_CONTRACTS, elsewhere);
  },
  // The query can answer with any kind of contract. One that isn't a futures contract is given as
  // null, so the form never fills itself from the wrong kind.
  read: async (id) => {
    const { contract } = await readCurrent(getEditableContract, { id });
    return contract?.__typename === "FuturesContract" ? contract : null;
  },
  // The id stands after the spread, so the one asked for wins over an id that the record may
  // carry.
  update: async (id, contract, change) => {
    const { data } = await editFuturesContract({ ...contract, id }, change);
    return data?.editFuturesContract?.contract;
  },
};

const createOptions = prepareMutation(CREATE_OPTIONS_CONTRACT, ofOptions);
const editOptions = prepareMutation(EDIT_OPTIONS_CONTRACT, ofOptions);

/** Changes what is given of a contract, and leaves the rest as it is. */
export const editOptionsContract = (
  { id, ...contract }: OptionsContractRecord & { id: number },
  change?: Change,
) => editOptions({ id, input: buildOptionsContractInput(contract) }, change);

/** For the form of an options contract. */
export const optionsContractRequests: RecordRequests<
  OptionsContractRecord,
  OptionsContractFragment | EditableOptionsContractFragment
> = {
  type: "OptionsContract",
  // Same path as for futures: the record becomes an input, and the list's cached result is left as
  // it is.
  create: async (contract, change) => {
    const { data } = await createOptions({ input: buildOptionsContractInput(contract) }, change);
    return showInLists(data?.createOptionsContract?.contract, OPTIONS_CONTRACTS, elsewhere);
  },
  // Shares its query with the futures form, and tells the kinds apart by __typename: a futures
  // contract's id gives null here.
  read: async (id) => {
    const { contract } = await readCurrent(getEditableContract, { id });
    return contract?.__typename === "OptionsContract" ? contract : null;
  },
  // Goes through the exported edit, so the form and other callers build the input in the same way.
  update: async (id, contract, change) => {
    const { data } = await editOptionsContract({ ...contract, id }, change);
    return data?.editOptionsContract?.contract;
  },
};

type ContractKind = "CashContract" | "FuturesContract" | "OptionsContract";

/**
 * The mutation knows a contract by its id alone; the kind only tells deleteRecords which type of
 * record went. Whoever deletes a futures or options contract has to name its kind, or it is taken
 * for a cash contract.
 */
export const deleteContract = (id: number, __typename: ContractKind = "CashContract") =>
  deleteRecords({
    __typename,
    ids: [id],
    mutation: deletion,
    // Unwraps the list again: deleting contract 7 gives ids [7] and the variables { id: 7 }.
    toVariables: ([id]) => ({ id }),
  });
