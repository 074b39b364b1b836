import { createScaleTicketRequests, deleteScaleTicket } from "@/collection/graphql/contracts";
import type { CashContractFragment, ScaleTicketFragment } from "@/collection/graphql/generated";
import { formStyles } from "@/components/marketing";
import { DatePicker } from "@/components/ra-di";
import { ControlledFormGroup } from "@/components/ro-ru/form";
import { Input, NumericInput, type NumericInputProps } from "@/components/ro-ru/input";
import { BreadCrumbHeader, Container } from "@/components/ro-ru/page";
import { FormButtons, RecordForm, useRecordForm } from "@/components/ro-ru/record-form";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { ContractUnit } from "@/components/units";
import { usePermissions } from "@/hooks";
import { notify } from "@/lib/channel";
import { History } from "@/lib/history";
import { contractEnums } from "@/lib/marketing-format";
import { confirm } from "@/ui/dialogs";
import { getBreadCrumbLinks } from "../../getBreadCrumbLinks";
import { EditorFooter } from "../EditorFooter";
import { scaleTicketSchema } from "./scaleTicketSchema";

interface ScaleTicketFormProps {
  contract: CashContractFragment;
  crop: NonNullable<CashContractFragment["marketedCrop"]>;
  /** Without one the page logs a new ticket. */
  scaleTicket?: ScaleTicketFragment;
  year: number;
}

const toValues = (ticket?: ScaleTicketFragment) => ({
  date: ticket?.date ?? null,
  dockAmount: ticket?.dockAmount ?? null,
  grossAmount: ticket?.grossAmount ?? null,
  moisturePercentage: ticket?.moisturePercentage ?? null,
  netAmount: ticket?.netAmount ?? null,
  netWeight: ticket?.netWeight ?? null,
  ticketId: ticket?.ticketId ?? "",
});

interface AmountProps extends Pick<NumericInputProps, "max" | "suffix" | "type"> {
  isRequired?: boolean;
  label: string;
  name: string;
}

const Label = ({ isRequired, text }: { isRequired?: boolean; text: string }) => (
  <>
    {/* biome-ignore lint/a11y/noLabelWithoutControl: the row binds it to its control */}
    <label>{text}</label>
    {isRequired && <span className={kitStyleSheet.css(formStyles.required)}>(required)</span>}
  </>
);

const Amount = ({ isRequired, label, max, name, ...input }: AmountProps) => (
  <ControlledFormGroup
    label={<Label isRequired={isRequired} text={label} />}
    name={name}
    optional={false}
    render={({ field }) => (
      <NumericInput
        {...field}
        {...input}
        maxPrecision={2}
        min={0}
        onChange={(event) => {
          if (max === undefined || !(Number(event.target.value) > max)) field.onChange(event);
        }}
        placeholder="0"
        size="large"
        value={field.value || ""}
      />
    )}
  />
);

const isTicketId = (text: string) => /^[A-Za-z0-9]{0,50}$/.test(text);

/** Logs what was weighed of a contract's grain, or changes or deletes the given ticket. */
export const ScaleTicketForm = ({ contract, crop, scaleTicket, year }: ScaleTicketFormProps) => {
  const { canDelete } = usePermissions();
  const leave = () => History.navigate(`marketing/${year}/${crop.id}`, { trigger: true });
  const form = useRecordForm({
    onSaved: leave,
    record: scaleTicket,
    requests: createScaleTicketRequests(contract.id),
    schema: scaleTicketSchema,
    toValues,
  });

  const askToDelete = ({ id }: ScaleTicketFragment) =>
    confirm({
      title: "Are you sure you want to delete the ticket?",
      message: "This will delete this ticket and all of its associated data.",
      confirm: "Delete",
      action: () => deleteScaleTicket({ id }),
    }).then(leave, () => {});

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
  const measured = { marketedCrop: crop, quantityUnit: contract.quantityUnit };
  const unit = <ContractUnit contract={measured} />;
  return (
    <Container>
      <BreadCrumbHeader links={links} />
      <h2>
        {scaleTicket ? "Edit" : "Log"} scale ticket for contract #{contract.id}
      </h2>
      <RecordForm form={form} layout="flow-horizontal">
        <ControlledFormGroup
          label={<Label isRequired text="Date" />}
          name="date"
          optional={false}
          render={({ field }) => <DatePicker {...field} />}
        />
        <Amount label="Gross amount" name="grossAmount" suffix={unit} />
        <ControlledFormGroup
          label="Ticket ID"
          name="ticketId"
          optional={false}
          render={({ field }) => (
            <Input
              {...field}
              controlled
              onChange={(event) => {
                if (isTicketId(event.target.value)) field.onChange(event);
                else notify("Ticket ID: alphanumeric, max 50 characters");
              }}
              placeholder="0"
              prefix="#"
              size="large"
            />
          )}
        />
        <Amount label="Dock amount" name="dockAmount" suffix={unit} />
        <Amount label="Moisture" max={100} name="moisturePercentage" suffix="%" />
        <Amount isRequired label="Net amount" name="netAmount" suffix={unit} />
        <Amount label="Net weight" name="netWeight" suffix="lbs" type="integer" />
      </RecordForm>
      <EditorFooter>
        <FormButtons
          deleteText="Delete ticket"
          disabledUntilValid
          form={form}
          onClose={leave}
          onDelete={
            scaleTicket && canDelete("scale_tickets") ? () => askToDelete(scaleTicket) : undefined
          }
        />
      </EditorFooter>
    </Container>
  );
};
