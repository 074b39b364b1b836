import type {
  CashContractFragment,
  CreatePricelineInput,
  EditableFuturesContractFragment,
  EditableOptionsContractFragment,
  FuturesContractFragment,
  OptionsContractFragment,
  PricelineFragment,
  ScaleTicketFragment,
  ScaleTicketInput,
} from "@/collection/graphql/generated";
import { pause } from "@/lib/ajax";
import type { Change, RecordRequests } from "@/lib/saving";
import { describeChange } from "../../describeChange";
import { listShown } from "../../listShown";
import { prepareMutation } from "../../prepareMutation";
import { readCurrent } from "../../readCurrent";
import { CREATE_FUTURES_CONTRACT } from "../mutations/createFuturesContract";
import { CREATE_OPTIONS_CONTRACT } from "../mutations/createOptionsContract";
import { createPriceline } from "../mutations/createPriceline";
import { CREATE_SCALE_TICKET } from "../mutations/createScaleTicket";
import { EDIT_SCALE_TICKET } from "../mutations/editScaleTicket";
import { updatePriceline } from "../mutations/updatePriceline";
import { CASH_CONTRACT } from "../queries/getCashContract";
import { getCashContractDetails } from "../queries/getCashContractDetails";
import { getEditableContract } from "../queries/getEditableContract";
import { getPricelines } from "../queries/getPricelines";
import { getScaleTicket } from "../queries/getScaleTicket";
import {
  createCashContract,
  editCashContract,
  editFuturesContract,
  editOptionsContract,
} from "./contractChanges";
import {
  buildFuturesContractInput,
  buildOptionsContractInput,
  type CashContractRecord,
  type FuturesContractRecord,
  type OptionsContractRecord,
} from "./contractInputs";

/** What the contract settles, its lines are priced by. */
const ofCash = ["getPriceline"];

/** For the forms of a cash contract. One that fails may say so in its own words. */
export const prepareCashContractRequests = (
  failureMessage?: string,
): RecordRequests<CashContractRecord, CashContractFragment> => {
  const describe = (change: Change) => ({ failureMessage, ...describeChange(change) });
  return {
    type: "CashContract",
    create: async (values, change) => {
      const { data } = await createCashContract(values, { context: describe(change) });
      return data?.createCashContract?.contract;
    },
    read: async (id) => {
      const { contract } = await readCurrent(CASH_CONTRACT, { id });
      return contract?.__typename === "CashContract" ? contract : null;
    },
    update: async (id, values, change) => {
      const options = { context: describe(change), refetchQueries: () => listShown(ofCash) };
      const { data } = await editCashContract({ ...values, id }, options);
      return data?.editCashContract?.contract;
    },
  };
};

export const cashContractRequests = prepareCashContractRequests();

const readContract = async (id: number) =>
  (await readCurrent(getEditableContract, { id })).contract;

const ofFutures = ["FuturesContracts", "MarketedCrop"];
const createFutures = prepareMutation(CREATE_FUTURES_CONTRACT, ofFutures);

/** For the form of a futures contract. */
export const futuresContractRequests: RecordRequests<
  FuturesContractRecord,
  FuturesContractFragment | EditableFuturesContractFragment
> = {
  type: "FuturesContract",
  create: async (values, change) => {
    const { data } = await createFutures({ input: buildFuturesContractInput(values) }, change);
    return data?.createFuturesContract?.contract;
  },
  read: async (id) => {
    const contract = await readContract(id);
    return contract?.__typename === "FuturesContract" ? contract : null;
  },
  update: async (id, values, change) => {
    const options = { context: describeChange(change), refetchQueries: () => listShown(ofFutures) };
    const { data } = await editFuturesContract({ ...values, id }, options);
    return data?.editFuturesContract?.contract;
  },
};

const ofOptions = ["OptionsContracts", "MarketedCrop"];
const createOptions = prepareMutation(CREATE_OPTIONS_CONTRACT, ofOptions);

/** For the form of an options contract. */
export const optionsContractRequests: RecordRequests<
  OptionsContractRecord,
  OptionsContractFragment | EditableOptionsContractFragment
> = {
  type: "OptionsContract",
  create: async (values, change) => {
    const { data } = await createOptions({ input: buildOptionsContractInput(values) }, change);
    return data?.createOptionsContract?.contract;
  },
  read: async (id) => {
    const contract = await readContract(id);
    return contract?.__typename === "OptionsContract" ? contract : null;
  },
  update: async (id, values, change) => {
    const options = { context: describeChange(change), refetchQueries: () => listShown(ofOptions) };
    const { data } = await editOptionsContract({ ...values, id }, options);
    return data?.editOptionsContract?.contract;
  },
};

/**
 * What follows from a changed line. The change has succeeded also when this can't be read, and nobody
 * waits long for it.
 */
const readFollowing = async (id: number) => {
  const readings = [
    readCurrent(getPricelines, { id }),
    readCurrent(getCashContractDetails, { id }),
  ];
  await Promise.race([Promise.allSettled(readings), pause(3000)]);
};

const createLine = prepareMutation(createPriceline, [], {
  failureMessage: "An error with creating the priceline occurred.",
});
const updateLine = prepareMutation(updatePriceline, [], {
  failureMessage: "An error with editing the priceline occurred.",
});

type PricelineValues = Omit<CreatePricelineInput, "contractId">;

/** For the form of a contract's pricing and delivery line. */
export const createPricelineRequests = (
  contractId: number,
): RecordRequests<PricelineValues, PricelineFragment> => ({
  type: "Priceline",
  create: async (line, change) => {
    const { data } = await createLine({ input: { ...line, contractId } }, change);
    await readFollowing(contractId);
    return data?.createPriceline?.priceline;
  },
  read: async (id) => {
    const { getPricelines: lines } = await readCurrent(getPricelines, { id: contractId });
    return lines.find((line) => line.id === id);
  },
  update: async (id, line, change) => {
    const { data } = await updateLine({ input: { ...line, id } }, change);
    await readFollowing(contractId);
    return data?.updatePriceline?.priceline;
  },
});

const ofTickets = ["getCashContract"];
const createTicket = prepareMutation(CREATE_SCALE_TICKET, ofTickets);
const editTicket = prepareMutation(EDIT_SCALE_TICKET, ofTickets);

/** For the form of a scale ticket of the contract. */
export const createScaleTicketRequests = (
  contractId: number,
): RecordRequests<Omit<ScaleTicketInput, "contractId" | "id">, ScaleTicketFragment> => ({
  type: "ScaleTicket",
  create: async (ticket, change) => {
    const { data } = await createTicket({ input: { ...ticket, contractId } }, change);
    return data?.createScaleTicket?.scaleTicket;
  },
  read: async (id) => (await readCurrent(getScaleTicket, { id })).scaleTicket,
  update: async (id, ticket, change) => {
    const { data } = await editTicket({ input: { ...ticket, id } }, change);
    return data?.editScaleTicket?.scaleTicket;
  },
});
