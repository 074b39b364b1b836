/*
 * Renders the page on which a scale ticket is logged, edited or deleted. The ticket's presence
 * decides between logging and editing throughout: in the heading, the breadcrumbs, the form's hook
 * and the delete button. Saving, closing and deleting all end in the same step, which goes to the
 * crop's page.
 */
import type { CashContractFragment, ScaleTicketFragment } from "@/collection/graphql/generated";
import { askToDeleteTicket, ScaleTicketRows, useScaleTicketForm } from "@/components/contract";
import { BreadCrumbHeader, Container } from "@/components/ro-ru/page";
import { FormButtons, RecordForm } from "@/components/ro-ru/record-form";
import { ContractUnit } from "@/components/units";
import { usePermissions } from "@/hooks";
import { addressOf } from "@/lib/addressOf";
import { History } from "@/lib/history";
import { contractEnums } from "@/lib/marketing-format";
import { getBreadCrumbLinks } from "../../getBreadCrumbLinks";
import { EditorFooter } from "../EditorFooter";

interface ScaleTicketFormProps {
  contract: CashContractFragment;
  crop: NonNullable<CashContractFragment["marketedCrop"]>;
  /** Without one the page logs a new ticket. */
  scaleTicket?: ScaleTicketFragment;
  year: number;
}

/** Logs what was weighed of a contract's grain, or changes or deletes the given ticket. */
export const ScaleTicketForm = ({ contract, crop, scaleTicket, year }: ScaleTicketFormProps) => {
  const { canDelete } = usePermissions();
  // Either permission is enough. The button also needs an existing ticket, so a new one can't be
  // deleted whatever the user may do.
  const mayDelete = canDelete("contracts") || canDelete("scale_tickets");
  const leave = () => History.navigate(addressOf.marketedCrop(year, crop.id), { trigger: true });
  const form = useScaleTicketForm({ contractId: contract.id, onSaved: leave, scaleTicket });
  // Leaves the page once the promise resolves. A rejection is swallowed by the empty handler, so
  // the user stays on the form and no unhandled rejection is raised.
  const askToDelete = ({ id }: ScaleTicketFragment) => askToDeleteTicket(id).then(leave, () => {});
  // Uses || rather than ??, so that an empty crop name also gives way to the commodity's. The
  // ticket goes by its ticketId, else by its record id, and a new one by 0.
  const links = getBreadCrumbLinks({
    action: scaleTicket ? contractEnums.EDIT_SCALE_TICKET : contractEnums.ADD_SCALE_TICKET,
    commodityName: crop.name || crop.commodity.name,
    contentType: "contracts",
    contractId: contract.id,
    contractType: "cash",
    cropId: crop.id,
    scaleTicketId: scaleTicket?.ticketId || scaleTicket?.id || 0,
    year,
  });
  // The unit needs just the crop and the quantity unit, so it gets these two instead of the whole
  // contract.
  const measured = { marketedCrop: crop, quantityUnit: contract.quantityUnit };
  return (
    <Container>
      <BreadCrumbHeader links={links} />
      <h2>
        {scaleTicket ? "Edit" : "Log"} scale ticket for contract #{contract.id}
      </h2>
      <RecordForm form={form} layout="flow-horizontal">
        <ScaleTicketRows unit={<ContractUnit contract={measured} />} />
      </RecordForm>
      <EditorFooter>
        <FormButtons
          deleteText="Delete ticket"
          disabledUntilValid
          form={form}
          onClose={leave}
          onDelete={scaleTicket && mayDelete ? () => askToDelete(scaleTicket) : undefined}
        />
      </EditorFooter>
    </Container>
  );
};
