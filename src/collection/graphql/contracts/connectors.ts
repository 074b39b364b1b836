/*
 * Offers the contract mutations in two forms: wrappers built with connect, which inject them as
 * props, and hooks, which return them. Two of the mutations are prepared here, and the others come
 * from the request modules.
 */
import type { CashContractInput } from "@/collection/graphql/generated";
import { connect } from "@/hooks/connect";
import { prepareMutation } from "../prepareMutation";
import { deleteContract, editFuturesContract, editOptionsContract } from "./lib/contractRequests";
import { deleteScaleTicket } from "./lib/scaleTicketRequests";
import { CREATE_CASH_CONTRACT } from "./mutations/createCashContract";
import { EDIT_FUTURES_CONTRACT } from "./mutations/editFuturesContract";

const createCashContract = prepareMutation(CREATE_CASH_CONTRACT, ["CashContracts", "MarketedCrop"]);
const editFutures = prepareMutation(EDIT_FUTURES_CONTRACT, ["FuturesContracts", "MarketedCrop"]);

/**
 * Callers pass the bare input, which is wrapped into the variables of the mutation here.
 */
export const withCreateCashContract = connect(() => ({
  createCashContract: (input: CashContractInput) => createCashContract({ input }),
}));

/**
 * Injected as prepared, so callers pass the mutation's own variables, id and input.
 */
export const withEditFuturesContract = connect(() => ({ editFuturesContract: editFutures }));

export const withDeleteScaleTicket = connect(() => ({ deleteScaleTicket }));

// The same functions that screens import, by hooks.
export const useDeleteContract = () => deleteContract;
/**
 * The returned function is a constant of its module, so it can stand in dependency lists without
 * causing new runs.
 */
export const useEditFuturesContract = () => editFuturesContract;
export const useEditOptionsContract = () => editOptionsContract;
