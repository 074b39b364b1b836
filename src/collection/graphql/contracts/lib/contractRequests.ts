import type {
  CashContractFragment,
  CreatePricelineInput,
  PricelineFragment,
} from "@/collection/graphql/generated";
import type { RecordRequests } from "@/lib/saving";
import { describeChange } from "../../describeChange";
import { CASH_CONTRACT } from "../../marketing/queries/getCashContract";
import { prepareMutation } from "../../prepareMutation";
import { readCurrent } from "../../readCurrent";
import { createPriceline } from "../mutations/createPriceline";
import { updatePriceline } from "../mutations/updatePriceline";
import { getPricelines } from "../queries/getPricelines";
import { createCashContract, editCashContract } from "./contractChanges";
import type { CashContractRecord } from "./contractInputs";

/** For the form of a cash contract. */
export const cashContractRequests: RecordRequests<CashContractRecord, CashContractFragment> = {
  type: "CashContract",
  create: async (values, change) => {
    const { data } = await createCashContract(values, { context: describeChange(change) });
    return data?.createCashContract?.contract;
  },
  read: async (id) => {
    const { contract } = await readCurrent(CASH_CONTRACT, { id });
    return contract?.__typename === "CashContract" ? contract : null;
  },
  update: async (id, values, change) => {
    const options = { context: describeChange(change) };
    const { data } = await editCashContract({ ...values, id }, options);
    return data?.editCashContract?.contract;
  },
};

/** What follows from a contract's lines. */
const ofLines = ["getCashContractDetails", "getPriceline"];
const create = prepareMutation(createPriceline, ofLines);
const update = prepareMutation(updatePriceline, ofLines);

type PricelineValues = Omit<CreatePricelineInput, "contractId">;

/** For the form of a contract's pricing and delivery line. */
export const createPricelineRequests = (
  contractId: number,
): RecordRequests<PricelineValues, PricelineFragment> => ({
  type: "Priceline",
  create: async (line, change) => {
    const { data } = await create({ input: { ...line, contractId } }, change);
    return data?.createPriceline?.priceline;
  },
  read: async (id) => {
    const { getPricelines: lines } = await readCurrent(getPricelines, { id: contractId });
    return lines.find((line) => line.id === id);
  },
  update: async (id, line, change) => {
    const { data } = await update({ input: { ...line, id } }, change);
    return data?.updatePriceline?.priceline;
  },
});
