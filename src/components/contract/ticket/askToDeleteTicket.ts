import { deleteScaleTicket } from "@/collection/graphql/contracts";
import { confirm } from "@/ui/dialogs";

/** Settles once the ticket has gone, and fails when the user keeps it. */
export const askToDeleteTicket = (id: number) =>
  confirm({
    title: "Are you sure you want to delete the ticket?",
    message: "This will delete this ticket and all of its associated data.",
    confirm: "Delete",
    action: () => deleteScaleTicket({ id }),
  });
