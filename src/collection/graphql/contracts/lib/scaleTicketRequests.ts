import { uniqBy } from "lodash-es";
import { marketingClient } from "@/collection/graphql/clients";
import type { ScaleTicketFragment, ScaleTicketInput } from "@/collection/graphql/generated";
import type { RecordRequests } from "@/lib/saving";
import { deleteRecords } from "../../deleteRecords";
import { prepareMutation } from "../../prepareMutation";
import { readCurrent } from "../../readCurrent";
import { CREATE_SCALE_TICKET } from "../mutations/createScaleTicket";
import { DELETE_SCALE_TICKET } from "../mutations/deleteScaleTicket";
import { EDIT_SCALE_TICKET } from "../mutations/editScaleTicket";
import { CASH_CONTRACT } from "../queries/getCashContract";
import { getScaleTicket } from "../queries/getScaleTicket";

/** Their contract tells what was delivered. */
const refetchQueries = ["getCashContract"];
const create = prepareMutation(CREATE_SCALE_TICKET, refetchQueries);
const edit = prepareMutation(EDIT_SCALE_TICKET, refetchQueries);

/** What the answer tells is shown at the contract, also when that can't be read anew. */
const showTicket = (contractId: number, ticket: ScaleTicketFragment) =>
  marketingClient.cache.updateQuery(
    { query: CASH_CONTRACT, variables: { id: contractId } },
    (shown) => {
      if (shown?.contract?.__typename !== "CashContract") return;
      const scaleTickets = uniqBy([...shown.contract.scaleTickets, ticket], ({ id }) => id);
      return { contract: { ...shown.contract, scaleTickets } };
    },
  );

/** For the form of a scale ticket of the contract. */
export const createScaleTicketRequests = (
  contractId: number,
): RecordRequests<Omit<ScaleTicketInput, "contractId" | "id">, ScaleTicketFragment> => ({
  type: "ScaleTicket",
  create: async (ticket, change) => {
    const { data } = await create({ input: { ...ticket, contractId } }, change);
    const created = data?.createScaleTicket?.scaleTicket;
    if (created) showTicket(contractId, created);
    return created;
  },
  read: async (id) => (await readCurrent(getScaleTicket, { id })).scaleTicket,
  update: async (id, ticket, change) => {
    const { data } = await edit({ input: { ...ticket, id } }, change);
    return data?.editScaleTicket?.scaleTicket;
  },
});

export const deleteScaleTicket = ({ id }: { id: number }) =>
  deleteRecords({
    __typename: "ScaleTicket",
    ids: [id],
    mutation: DELETE_SCALE_TICKET,
    refetchQueries,
    toVariables: ([id]) => ({ id }),
  });
