/*
 * Joins the record form for options contracts to the shared editor page and fields. Watched values
 * feed the summary directly and steer two details of the fields: the sign shown before the fees,
 * and the revenue impact that appears once the contract is closed. Saving leaves the page through
 * the form's callback, while cancelling and deleting are left to the editor.
 */
import { optionsContractRequests } from "@/collection/graphql/contracts";
import type {
  EditableOptionsContractFragment,
  OptionsContractFragment,
} from "@/collection/graphql/generated";
import { useRecordForm } from "@/components/ro-ru/record-form";
import { ContractUnit } from "@/components/units";
import { ContractEditor } from "./ContractEditor";
import { AmountField, ExchangeFields, NotesField } from "./contractFields";
import type { ContractCrop } from "./contractKinds";
import { OptionsContractSchema } from "./contractSchemas";
import { leaveContract } from "./leaveContract";
import { readContract } from "./readContract";
import { OptionsSummary } from "./summary/OptionsSummary";

interface OptionsContractFormProps {
  contract?: EditableOptionsContractFragment;
  crop: ContractCrop;
  year: number;
}

type StoredContract = EditableOptionsContractFragment | OptionsContractFragment;

/** Adds an options contract, or changes or deletes the given one. */
export const OptionsContractForm = ({ contract, crop, year }: OptionsContractFormProps) => {
  const form = useRecordForm({
    // Runs after a save. Cancelling and deleting leave by the same function inside ContractEditor,
    // so all three ways out agree on where they lead.
    onSaved: () => leaveContract({ crop, isEdited: Boolean(contract), kind: "options", year }),
    record: contract,
    requests: optionsContractRequests,
    schema: OptionsContractSchema,
    toValues: (stored?: StoredContract) => readContract(crop, stored),
  });
  // Watching all values renders this component on each change. Without it the summary, the prefix
  // and the closing field would keep showing the state from opening.
  const values = form.watch();
  const measured = { marketedCrop: crop, quantityUnit: contract?.quantityUnit };
  const unit = <ContractUnit contract={measured} />;
  const perUnit = <ContractUnit contract={measured} per="unit" />;
  // Changes only the prefix. An amount of 2.50 on a short option is shown after "-$", while the
  // field still takes no number below zero and the form holds 2.50. Before a type is chosen the
  // prefix is "$".
  const isShort = values.contractSubtype?.startsWith("SHORT");
  return (
    <ContractEditor
      crop={crop}
      form={form}
      id={contract?.id}
      kind="options"
      summary={<OptionsSummary contract={values} unit={unit} />}
      year={year}
    >
      <ExchangeFields contractType="OptionsContract" crop={crop} unit={unit} />
      <AmountField label="Strike price" name="strikePrice" suffix={perUnit} />
      <AmountField
        label="Fees and Adjustments"
        name="premium"
        prefix={isShort ? "-$" : "$"}
        suffix={perUnit}
      />
      {values.contractStatus === "CLOSED" && (
        <AmountField isSigned label="Revenue impact" name="revenueImpact" />
      )}
      <NotesField />
    </ContractEditor>
  );
};
