/*
 * Creates, reads, updates and deletes the scale tickets of a cash contract. Changes are prepared
 * with the contract's query by name, as its delivered amount depends on the tickets. A new ticket
 * is also put into the cached contract from the mutation's own answer.
 */
import { uniqBy } from "lodash-es";
import type { ScaleTicketFragment, ScaleTicketInput } from "@/collection/graphql/generated";
import type { RecordRequests } from "@/lib/saving";
import { deleteRecords } from "../../deleteRecords";
import { prepareMutation } from "../../prepareMutation";
import { readCurrent } from "../../readCurrent";
import { showInLists } from "../../showInLists";
import { CREATE_SCALE_TICKET } from "../mutations/createScaleTicket";
import { DELETE_SCALE_TICKET } from "../mutations/deleteScaleTicket";
import { EDIT_SCALE_TICKET } from "../mutations/editScaleTicket";
import { CASH_CONTRACT } from "../queries/getCashContract";
import { getScaleTicket } from "../queries/getScaleTicket";

/** Their contract tells what was delivered. */
const refetchQueries = ["getCashContract"];
const create = prepareMutation(CREATE_SCALE_TICKET, refetchQueries);
const edit = prepareMutation(EDIT_SCALE_TICKET, refetchQueries);

/** For the form of a scale ticket of the contract. */
export const createScaleTicketRequests = (
  contractId: number,
): RecordRequests<Omit<ScaleTicketInput, "contractId" | "id">, ScaleTicketFragment> => ({
  type: "ScaleTicket",
  // The contract's id is added here, after the spread, since the form's values leave it out by
  // their type.
  create: async (ticket, change) => {
    const { data } = await create({ input: { ...ticket, contractId } }, change);
    return showInLists(
      data?.createScaleTicket?.scaleTicket,
      CASH_CONTRACT,
      ({ contract }, ticket) => {
        // The cached result may be of another contract, or of none. It is given back as it was, so
        // the ticket lands only in the contract it was made for.
        if (contract?.__typename !== "CashContract" || contract.id !== contractId)
          return { contract };
        // A ticket that the contract holds already isn't listed twice: 4 and 5 with another 5 stay
        // 4 and 5, and the earlier copy is the one kept.
        const scaleTickets = uniqBy([...contract.scaleTickets, ticket], "id");
        return { contract: { ...contract, scaleTickets } };
      },
    );
  },
  read: async (id) => (await readCurrent(getScaleTicket, { id })).scaleTicket,
  // The ticket's id travels inside the input, unlike that of a contract, which is a variable
  // beside it.
  update: async (id, ticket, change) => {
    const { data } = await edit({ input: { ...ticket, id } }, change);
    return data?.editScaleTicket?.scaleTicket;
  },
});

/**
 * Names the contract's query as the other changes do, because a ticket less changes what was
 * delivered too.
 */
export const deleteScaleTicket = ({ id }: { id: number }) =>
  deleteRecords({
    __typename: "ScaleTicket",
    ids: [id],
    mutation: DELETE_SCALE_TICKET,
    refetchQueries,
    toVariables: ([id]) => ({ id }),
  });
