import { deleteRecords } from "../../deleteRecords";
import { hideAtOnce } from "../../hideAtOnce";
import { deleteContract as deletion } from "../mutations/deleteContract";

type ContractKind = "CashContract" | "FuturesContract" | "OptionsContract";

/** Deletes a contract. It leaves every list at once, and comes back when the server refuses. */
export const deleteContract = (id: number, __typename: ContractKind = "CashContract") =>
  hideAtOnce({ __typename, id }, () =>
    deleteRecords({
      __typename,
      ids: [id],
      mutation: deletion,
      toVariables: ([id]) => ({ id }),
    }),
  );
