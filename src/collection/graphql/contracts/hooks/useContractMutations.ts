/*
 * Prepares the create and edit mutations of cash, futures and options contracts once, when the
 * module loads, and hands them out through a hook. The hook holds no state and calls no other
 * hook: each call returns the same object, so its functions keep their identity between renders
 * and can stand in dependency lists. Each mutation is prepared with the names of the queries that
 * its kind of contract affects.
 */
import type {
  CashContractInput,
  FuturesContractInput,
  OptionsContractInput,
} from "@/collection/graphql/generated";
import { prepareMutation } from "../../prepareMutation";
import { CREATE_CASH_CONTRACT } from "../mutations/createCashContract";
import { CREATE_FUTURES_CONTRACT } from "../mutations/createFuturesContract";
import { CREATE_OPTIONS_CONTRACT } from "../mutations/createOptionsContract";
import { EDIT_CASH_CONTRACT } from "../mutations/editCashContract";
import { EDIT_FUTURES_CONTRACT } from "../mutations/editFuturesContract";
import { EDIT_OPTIONS_CONTRACT } from "../mutations/editOptionsContract";

// The list of the contract's kind, and the crop, whose progress changes with it.
const cash = ["CashContracts", "MarketedCrop"];
const futures = ["FuturesContracts", "MarketedCrop"];
const options = ["OptionsContracts", "MarketedCrop"];

const createCash = prepareMutation(CREATE_CASH_CONTRACT, cash);
const createFutures = prepareMutation(CREATE_FUTURES_CONTRACT, futures);
const createOptions = prepareMutation(CREATE_OPTIONS_CONTRACT, options);

/**
 * Creating takes the bare input and wraps it as the variable here, while editing takes the
 * variables whole, as { id, input }.
 */
const contractMutations = {
  createCashContract: (input: CashContractInput) => createCash({ input }),
  createFuturesContract: (input: FuturesContractInput) => createFutures({ input }),
  createOptionsContract: (input: OptionsContractInput) => createOptions({ input }),
  editCashContract: prepareMutation(EDIT_CASH_CONTRACT, cash),
  editFuturesContract: prepareMutation(EDIT_FUTURES_CONTRACT, futures),
  editOptionsContract: prepareMutation(EDIT_OPTIONS_CONTRACT, options),
};

/** Changes the contracts of marketed crops, and keeps every screen that shows them current. */
export const useContractMutations = () => contractMutations;
