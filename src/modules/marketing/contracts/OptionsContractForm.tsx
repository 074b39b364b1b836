import { optionsContractRequests } from "@/collection/graphql/contracts";
import type {
  EditableOptionsContractFragment,
  OptionsContractFragment,
} from "@/collection/graphql/generated";
import { useRecordForm } from "@/components/ro-ru/record-form";
import { ContractUnit } from "@/components/units";
import { toLocalDay } from "@/lib/toLocalDay";
import { ContractEditor } from "./ContractEditor";
import {
  AmountField,
  DayField,
  NotesField,
  QuantityField,
  StatusField,
  TypeFields,
} from "./contractFields";
import type { ContractCrop } from "./contractKinds";
import { OptionsContractSchema } from "./contractSchemas";
import { leaveContract } from "./leaveContract";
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
    onSaved: () => leaveContract({ crop, isEdited: Boolean(contract), kind: "options", year }),
    record: contract,
    requests: optionsContractRequests,
    schema: OptionsContractSchema,
    toValues: (stored?: StoredContract) => ({
      contractDate: stored?.contractDate ?? toLocalDay(new Date()),
      contractStatus: stored?.contractStatus ?? "OPEN",
      contractSubtype: stored?.contractSubtype ?? null,
      enabled: stored?.enabled,
      expirationDate: stored?.expirationDate ?? null,
      marketedCropId: crop.id,
      notes: stored?.notes ?? "",
      premium: stored?.premium ?? null,
      quantity: stored?.quantity ?? null,
      revenueImpact: stored?.revenueImpact ?? null,
      strikePrice: stored?.strikePrice ?? null,
      underlying: stored?.underlying ? { symbol: stored.underlying.symbol } : null,
    }),
  });
  const values = form.watch();
  const measured = { marketedCrop: crop, quantityUnit: contract?.quantityUnit };
  const perUnit = <ContractUnit contract={measured} per="unit" />;
  const isShort = values.contractSubtype?.startsWith("SHORT");
  return (
    <ContractEditor
      crop={crop}
      form={form}
      id={contract?.id}
      kind="options"
      summary={<OptionsSummary contract={values} unit={<ContractUnit contract={measured} />} />}
      year={year}
    >
      <TypeFields
        contractType="OptionsContract"
        crop={crop}
        readDays={({ optionsExpirationDate }) => ({ expirationDate: optionsExpirationDate })}
      />
      <StatusField />
      <DayField label="Expiration date" name="expirationDate" />
      <DayField label="Booked date" name="contractDate" />
      <QuantityField isWhole suffix={<ContractUnit contract={measured} />} />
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
