import { deleteRecords } from "../../deleteRecords";
import { prepareMutation } from "../../prepareMutation";
import { CREATE_SCALE_TICKET } from "../mutations/createScaleTicket";
import { DELETE_SCALE_TICKET } from "../mutations/deleteScaleTicket";
import { EDIT_SCALE_TICKET } from "../mutations/editScaleTicket";

/** Their contract tells what was delivered. */
const refetchQueries = ["getCashContract"];

const deleteScaleTicket = ({ id }: { id: number }) =>
  deleteRecords({
    __typename: "ScaleTicket",
    ids: [id],
    mutation: DELETE_SCALE_TICKET,
    refetchQueries,
    toVariables: ([id]) => ({ id }),
  });

const scaleTicketMutations = {
  createScaleTicket: prepareMutation(CREATE_SCALE_TICKET, refetchQueries),
  deleteScaleTicket,
  editScaleTicket: prepareMutation(EDIT_SCALE_TICKET, refetchQueries),
};

/** Changes the scale tickets of cash contracts, and keeps every screen that shows them current. */
export const useScaleTicketMutations = () => scaleTicketMutations;
