/*
 * Deletes one contract by its id through deleteRecords, and takes it for a cash contract unless
 * the caller names another kind.
 */
import { deleteRecords } from "../../deleteRecords";
import { deleteContract as deletion } from "../mutations/deleteContract";

type ContractKind = "CashContract" | "FuturesContract" | "OptionsContract";

export const deleteContract = (id: number, __typename: ContractKind = "CashContract") =>
  deleteRecords({
    __typename,
    ids: [id],
    mutation: deletion,
    toVariables: ([id]) => ({ id }),
  });
